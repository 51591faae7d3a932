using static Game.MiniGames.Salon.Nails.Hand.HandAndNailController;

namespace Game.MiniGames.Salon.Nails.Prepare;

/// <summary>Gathers the cream in a fat blob, which splashes all over the hand at a tap.</summary>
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
        blob.Node.PunchScale(0.3f, 0.7f, 4);
        await Tap(touch);
        Lesson.StopTutorial();
        Particles.Show(splash, PrepareTable.Cream);
        AudioController.PlaySound("sfx_apply_cream");
        await blob.Node.ScaleTo(1.35f, 0.2f);
        blob.Node.Destroy();
        ShowProgress(1);
    }
}
