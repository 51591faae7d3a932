/*
 * Runs one round per uncut nail: ChooseNail waits for a nail, Cut plays the cut on it, and the
 * nippers go back to their starting place. Taps arrive through a queue that fills independently of
 * the rounds, so a tap made during a cut counts in a later round, whereas drags are listened to
 * only while ChooseNail waits. Both set the same choice, and the first one wins.
 */
using Game.MiniGames.Salon.Nails.Hand;

namespace Game.MiniGames.Salon.Nails.Prepare;

/// <summary>Lets the child cut the nails in any order, by tapping them or by bringing the nippers there.</summary>
sealed class CutNails(PrepareTable table) : PrepareStage(table, PrepareProcess.CUTTING, lesson: 0)
{
    const float CutSeconds = 1.22f;

    static readonly ParticleEffect chips = Effects.Crumbs with { Colors = [Color.Hex("#FFF4EA"), Color.Hex("#FFD6DA")] };

    /// <summary>The nails that the child has tapped, also while the nippers still work.</summary>
    readonly Queue<Nail> tapped = [];

    protected override async Task Work()
    {
        var nippers = (await Bring(1)).Require<DragToZone>();
        var home = nippers.Node.WorldPosition;
        var nails = Table.Hand.listNails;
        foreach (var nail in nails) nail.tapOn += tapped.Enqueue;
        while (nails.Where(nail => !nail.CuttingFinished).ToArray() is { Length: > 0 } rest)
        {
            var nail = await ChooseNail(nippers, rest);
            Lesson.StopTutorial();
            // Counts the nail about to be cut: with five nails the first round shows (5 - 5 + 1) /
            // 5 = 0.2 and the last shows 1.
            ShowProgress((nails.Count - rest.Length + 1f) / nails.Count);
            await Cut(nippers.Node, nail);
            await nippers.Node.MoveTo(home, 0.2f);
        }
    }

    /// <summary>Waits for the child's choice. The first of the nails is marked, and the nippers need only touch it.</summary>
    async Task<Nail> ChooseNail(DragToZone nippers, Nail[] rest)
    {
        Nail? chosen = null;
        var next = rest[0];
        void Arrive(DragNDrop2DTarget _) => chosen ??= next;
        // Of the nails that the nippers' goal area overlaps, the nearest is taken. If it overlaps
        // none, MinBy gives null and the wait goes on.
        void Drop() => chosen ??= rest.Where(nail => nail.Node.Require<Collider>().Bounds.Overlaps(nippers.DragNDrop.GoalArea))
            .MinBy(nail => Vector2.Distance(nail.Node.WorldPosition, nippers.DragNDrop.Goal));
        var place = DragZoneObject.AddTo(next.Node, default, new CircleCollider(3.6f));
        Mark(next.Node);
        nippers.OnSuccessDrag += Arrive;
        nippers.OnDropped += Drop;
        nippers.AddAndShowTargetZone(place);
        nippers.Enable();
        Hints.StartTapHint(next.Node.WorldPosition);
        await Delay.Until(() =>
        {
            // Skips taps on nails that have been cut since, such as the second of a double tap.
            // Once a nail is chosen, later taps stay queued for the next rounds.
            while (chosen == null && tapped.TryDequeue(out var nail))
                if (!nail.CuttingFinished) chosen = nail;
            return chosen != null;
        });
        Hints.CancelHint();
        nippers.OnSuccessDrag -= Arrive;
        nippers.OnDropped -= Drop;
        nippers.Disable();
        nippers.RemoveAndHideTargetZone(place);
        Unmark();
        return chosen!;
    }

    static async Task Cut(Node nippers, Nail nail)
    {
        var begun = Time.Now;
        nippers.TurnTo(nail.Node.WorldRotation, 0.2f);
        var edge = nail.Node.PointToWorld(new(0, 2.7f));
        // Stops 1.5 units short of the nail's edge, measured along the nail's own direction, so it
        // also fits nails that are turned.
        await nippers.MoveTo(edge + new Vector2(0, -1.5f).Turned(nail.Node.WorldRotation), 0.2f);
        AudioController.PlayUnlessPlaying("sfx_cut_nails");
        foreach (var (half, side) in nippers.Children.Zip([1, -1]))
            half.TurnTo(0, 0.16f).OnDone(() => half.TurnTo(-9 * side, 0.25f));
        // Waits just as long as the halves take to close, so that the chips fly and the nail
        // changes when the blades meet.
        await Delay.Seconds(0.16f);
        Particles.Show(chips, edge);
        nail.SetGoodNail();
        // Waits out what is left of CutSeconds, counted from the start of the approach.
        await Delay.Seconds((float)(begun + CutSeconds - Time.Now));
        nippers.TurnTo(0, 0.2f);
    }

    public override Task Skip()
    {
        foreach (var nail in Table.Hand.listNails) nail.SetGoodNail();
        return Task.CompletedTask;
    }
}
