namespace Game.Infrastructure;

/// <summary>A tap leads to that scene.</summary>
public sealed class GoToSceneButton : PointerClickBase
{
    public Scenes target { get; init; }

    /// <summary>Wins over <see cref="target"/> when it is not empty.</summary>
    public string safeTarget { get; init; } = "";

    /// <summary>What follows no longer counts as part of a game that was chosen before.</summary>
    public bool resetGameMode { get; init; }

    protected override void Click(PointerEvent e)
    {
        if (resetGameMode) AnalyticsManager.game_mode = 0;
        SceneLoaderBase.SwitchToScene(safeTarget == "" ? target.ToString() : safeTarget);
    }
}
