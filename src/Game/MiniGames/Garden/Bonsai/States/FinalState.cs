namespace Game.MiniGames.Garden.Bonsai.States;

/// <summary>Shows the child what it has grown, and praises it. The reward is paid before.</summary>
sealed class FinalState(BonsaiStage stage) : BonsaiState(stage)
{
    const float LookSeconds = 1.2f;

    protected override Enum? AnalyticsStep => null;

    protected override Task Play()
    {
        Stage.ClearAway();
        if (Stage.Tree is { } tree)
        {
            var leaves = BonsaiEffects.Leaves(tree.Data) with { Burst = 40, Area = new(6, 3), Life = (1.6f, 2.6f) };
            Particles.Show(leaves, tree.Node.PointToWorld(new(0, 3.6f)));
        }
        Stage.Game.CompleteMiniGame<WellDoneState>(Stage.Game.RewardCount, celebration: BonsaiCameraService.Final.Duration + LookSeconds);
        return Stage.Camera.Show(BonsaiCameraService.Final);
    }
}
