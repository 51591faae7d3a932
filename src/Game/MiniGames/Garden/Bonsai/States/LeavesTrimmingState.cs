using Game.MiniGames.Garden.Bonsai.Tools;
using Game.MiniGames.Garden.Bonsai.Tree;

namespace Game.MiniGames.Garden.Bonsai.States;

/// <summary>The child drops the scissors on one wild cluster after the other.</summary>
sealed class LeavesTrimmingState(BonsaiStage stage) : BonsaiState(stage)
{
    const float Reach = 1.35f;

    protected override async Task Play()
    {
        var tree = Stage.Tree!;
        UI!.ShowProgressBar(true);
        var scissors = await Take(BonsaiInstrumentType.ScissorsLeaves);
        Stage.Hints.SetPathHint(scissors,
            () => tree.Leaves.Where(cluster => !cluster.IsTrimmed).Select(cluster => cluster.Node.WorldPosition));
        while (!tree.IsAllLeavesTrimmed)
        {
            await Until(scissors.WaitForDrop());
            if (Under(scissors, tree) is { } cluster) await Trim(scissors, cluster);
            if (!tree.IsAllLeavesTrimmed) scissors.DragNDrop.ReturnToBackPosition();
        }
        Stage.Hints.CancelHint();
        UI.ShowProgressBar(false);
        Stage.Icons.SetInstrumentAsPassed(BonsaiInstrumentType.ScissorsLeaves);
        await Until(Stage.Tools.HideInstrument(scissors));
    }

    /// <summary>The nearest wild cluster that the blades touch.</summary>
    static BonsaiLeaves? Under(BonsaiInstrument scissors, BonsaiAnimator tree)
    {
        var tip = scissors.DragNDrop.Goal + scissors.Tip;
        float Distance(BonsaiLeaves cluster) => Vector2.Distance(cluster.Node.WorldPosition, tip);
        return tree.Leaves.Where(cluster => !cluster.IsTrimmed && Distance(cluster) < Reach).MinBy(Distance);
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
