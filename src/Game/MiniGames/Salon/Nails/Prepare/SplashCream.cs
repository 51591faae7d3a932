using static Game.MiniGames.Salon.Nails.Hand.HandAndNailController;

namespace Game.MiniGames.Salon.Nails.Prepare;

/// <summary>Gathers the cream in a fat blob, which splashes all over the hand at a tap, or when it is rubbed.</summary>
sealed class SplashCream(PrepareTable table) : PrepareStage(table, PrepareProcess.CREMA, lesson: 3)
{
    static readonly ParticleEffect splash = Effects.Splash with { Colors = [Color.White], Size = (0.8f, 1.6f) };

    protected override async Task Work()
    {
        var root = Table.Hand.Node.Scene!.Root;
        Table.Camera.MoveByPreset(ActionCameraPreset.Around(PrepareTable.Cream, new(18, 13.6f)));
        root.Find("CremaLine")?.Destroy();
        var blob = Art.Put(root, "cream-blob", PrepareTable.Cream, order: 12);
        blob.Node.Name = "CremaSplash";
        blob.Node.Add(new CircleCollider(2.6f));
        var touch = blob.Node.Add<PointerEventsObserver>();
        blob.Node.Add(new Rubbed(touch));
        blob.Node.PunchScale(0.3f, 0.7f, 4);
        await Tap(touch);
        Lesson.StopTutorial();
        Particles.Show(splash, PrepareTable.Cream);
        AudioController.PlaySound("sfx_apply_cream");
        await blob.Node.ScaleTo(1.35f, 0.2f);
        ShowProgress(1);
    }

    /// <summary>Takes a stroke for a tap, because the steps before and after teach the finger to stay on the hand.</summary>
    sealed class Rubbed(PointerEventsObserver touch) : Component, IDrag, IPointerEnter
    {
        readonly double shownAt = Time.RealNow;
        bool isNewTouch; // the finger that has just drawn the line of cream would burst the blob before it is seen

        protected override void OnUpdate() => isNewTouch |= !Pointer.IsDown || Pointer.GoesOnTo(shownAt);

        public void OnDrag(PointerEvent e) => touch.OnPointerUp(e);

        public void OnPointerEnter(PointerEvent e)
        {
            if (isNewTouch && Pointer.IsDown && !Pointer.WentDown) touch.OnPointerUp(e);
        }
    }
}
