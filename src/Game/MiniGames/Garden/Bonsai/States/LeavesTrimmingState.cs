using Game.MiniGames.Garden.Bonsai.Tools;
using Game.MiniGames.Garden.Bonsai.Tree;

namespace Game.MiniGames.Garden.Bonsai.States;

/// <summary>
/// Lets the child cut the wild clusters of leaves. Each is cut as soon as the scissors' blades touch it, or when they are dropped near it.
/// </summary>
sealed class LeavesTrimmingState(BonsaiStage stage) : BonsaiState(stage)
{
    /// <summary>
    /// The greatest distance from a cluster to the blades, in units: when the scissors are dropped on one of its twigs, and while they move.
    /// </summary>
    const float Reach = 2, Touch = 0.8f;

    /// <summary>The distance from their place at which dropped scissors are only put back.</summary>
    const float Home = 1;

    protected override async Task Play()
    {
        var tree = Stage.Tree!;
        UI!.ShowProgressBar(true);
        var scissors = await Take(BonsaiInstrumentType.ScissorsLeaves);
        scissors.Near = Reach;
        scissors.Targets = () => tree.Leaves.Where(cluster => !cluster.IsTrimmed).Select(cluster => cluster.Node.WorldPosition);
        Stage.Hints.SetPathHint(scissors);
        var home = scissors.Node.WorldPosition;
        while (!tree.IsAllLeavesTrimmed)
        {
            await Until(CutOnTheWay(scissors, tree));
            var isPutBack = Vector2.Distance(scissors.DragNDrop.Goal, home) < Home;
            if (!isPutBack && Under(scissors, tree, Reach) is { } cluster) await Trim(scissors, cluster);
            if (!tree.IsAllLeavesTrimmed) scissors.DragNDrop.ReturnToBackPosition();
        }
        Stage.Hints.CancelHint();
        UI.ShowProgressBar(false);
        Stage.Icons.SetInstrumentAsPassed(BonsaiInstrumentType.ScissorsLeaves);
        await Until(Stage.Tools.HideInstrument(scissors));
    }

    /// <summary>Cuts the clusters that the scissors touch, until the child lets go or nothing is left to cut.</summary>
    async Task CutOnTheWay(BonsaiInstrument scissors, BonsaiAnimator tree)
    {
        var drop = scissors.WaitForDrop();
        while (!drop.IsCompleted && !tree.IsAllLeavesTrimmed)
        {
            if (scissors.DragNDrop.IsDragged && Under(scissors, tree, Touch) is { } cluster) Cut(scissors, cluster);
            await Until(Delay.NextFrame());
        }
    }

    void Cut(BonsaiInstrument scissors, BonsaiLeaves cluster)
    {
        Stage.Sounds.Play("bonsai-scissors");
        cluster.SetTrimmed();
        UI!.UpdateProgressFill(Stage.Tree!.LeavesTrimmedPercent);
        scissors.Node.Require<LeavesScissorsAnimator>().Snip();
    }

    /// <summary>Returns the nearest wild cluster within the blades' reach.</summary>
    static BonsaiLeaves? Under(BonsaiInstrument scissors, BonsaiAnimator tree, float reach)
    {
        var tip = scissors.DragNDrop.Goal + scissors.Tip;
        float Distance(BonsaiLeaves cluster) => Vector2.Distance(cluster.Node.WorldPosition, tip);
        return tree.Leaves.Where(cluster => !cluster.IsTrimmed && Distance(cluster) < reach).MinBy(Distance);
    }

    async Task Trim(BonsaiInstrument scissors, BonsaiLeaves cluster)
    {
        var blades = scissors.Node.Require<LeavesScissorsAnimator>();
        scissors.DragNDrop.EnableDrag(false);
        await Until(blades.MoveAndRotate(cluster.CutPosition, cluster.CutRotation));
        Stage.Sounds.Play("bonsai-scissors");
        cluster.SetTrimmed();
        UI!.UpdateProgressFill(Stage.Tree!.LeavesTrimmedPercent);
        await Until(blades.AnimateInteraction(cluster.CutPosition));
    }
}
