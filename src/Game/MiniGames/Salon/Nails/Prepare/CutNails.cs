using Game.MiniGames.Salon.Nails.Hand;

namespace Game.MiniGames.Salon.Nails.Prepare;

/// <summary>Lets the child cut nail after nail, by tapping it or by bringing the nippers there.</summary>
sealed class CutNails(PrepareTable table) : PrepareStage(table, PrepareProcess.CUTTING, lesson: 0)
{
    const float CutSeconds = 1.22f;

    static readonly ParticleEffect chips = Effects.Crumbs with { Colors = [Color.Hex("#FFF4EA"), Color.Hex("#FFD6DA")] };

    /// <summary>The next nail, which may be tapped while the nippers still work.</summary>
    Nail? tapped;

    /// <summary>The nail that waits to be cut; null while the nippers work.</summary>
    Nail? marked;

    protected override async Task Work()
    {
        var nippers = (await Bring(1)).Require<DragToZone>();
        var home = nippers.Node.WorldPosition;
        foreach (var nail in Table.Hand.listNails) nail.tapOn += Hear;
        foreach (var nail in Table.Hand.listNails)
        {
            await ChooseNail(nippers, nail);
            Lesson.StopTutorial();
            ShowProgress((nail.ID + 1) / 5f);
            await Cut(nippers.Node, nail);
            await nippers.Node.MoveTo(home, 0.2f);
        }
    }

    /// <summary>Takes note of a tap. A long nail whose turn hasn't come wags, and the marker shows which one is next.</summary>
    void Hear(Nail touched)
    {
        tapped = touched;
        if (marked == null || touched == marked || touched.CuttingFinished) return;
        AudioController.PlaySound("sfx_button_wrong");
        touched.Node.PunchRotation(10, 0.5f, 6);
        Table.Marker.PunchScale(0.4f, 0.6f, 4);
    }

    async Task ChooseNail(DragToZone nippers, Nail nail)
    {
        marked = nail;
        var isChosen = false;
        void Arrive(DragNDrop2DTarget _) => isChosen = true;
        var place = DragZoneObject.AddTo(nail.Node, default, new CircleCollider(3.6f));
        Mark(nail.Node);
        nippers.OnSuccessDrag += Arrive;
        nippers.AddAndShowTargetZone(place);
        nippers.Enable();
        Hints.StartTapHint(nail.Node.WorldPosition);
        await Delay.Until(() => isChosen || tapped == nail);
        marked = null;
        Hints.CancelHint();
        nippers.OnSuccessDrag -= Arrive;
        nippers.Disable();
        nippers.RemoveAndHideTargetZone(place);
        Unmark();
    }

    static async Task Cut(Node nippers, Nail nail)
    {
        var begun = Time.Now;
        nippers.TurnTo(nail.Node.WorldRotation, 0.2f);
        var edge = nail.Node.PointToWorld(new(0, 2.7f));
        await nippers.MoveTo(edge + new Vector2(0, -1.5f).Turned(nail.Node.WorldRotation), 0.2f);
        AudioController.PlayUnlessPlaying("sfx_cut_nails");
        foreach (var (half, side) in nippers.Children.Zip([1, -1]))
            half.TurnTo(0, 0.16f).OnDone(() => half.TurnTo(-9 * side, 0.25f));
        await Delay.Seconds(0.16f);
        Particles.Show(chips, edge);
        nail.SetGoodNail();
        await Delay.Seconds((float)(begun + CutSeconds - Time.Now));
        nippers.TurnTo(0, 0.2f);
    }

    public override Task Skip()
    {
        foreach (var nail in Table.Hand.listNails) nail.SetGoodNail();
        return Task.CompletedTask;
    }
}
