namespace Spares.Infrastructure;

/// <summary>A tap leads to that scene: of a button, or of a thing in the world.</summary>
public sealed class GoToSceneButton : PointerClickBase
{
    public Scenes target { get; init; }

    /// <summary>Wins over <see cref="target"/> when it is not empty.</summary>
    public string safeTarget { get; init; } = "";

    /// <summary>All of this scene is gone before the next one loads: for large ones.</summary>
    public bool viaEmpty { get; init; }

    /// <summary>What follows no longer counts as part of a game that was chosen before.</summary>
    public bool resetGameMode { get; init; }

    protected override void Click(PointerEvent e) => SwitchToScene();

    public void SwitchToScene()
    {
        if (resetGameMode) AnalyticsManager.game_mode = 0;
        var scene = safeTarget == "" ? target.ToString() : safeTarget;
        if (viaEmpty) SceneLoaderBase.SwitchViaEmpty(scene);
        else SceneLoaderBase.SwitchToScene(scene);
    }
}
