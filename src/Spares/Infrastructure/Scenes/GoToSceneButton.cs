namespace Spares.Infrastructure;

/// <summary>Goes to a scene when its node is tapped: a button, or a thing in the world.</summary>
public sealed class GoToSceneButton : PointerClickBase
{
    public Scenes target { get; init; }

    /// <summary>A scene name that is used instead of <see cref="target"/> when it isn't empty.</summary>
    public string safeTarget { get; init; } = "";

    /// <summary>Whether this scene ends before the next one loads, which large scenes need.</summary>
    public bool viaEmpty { get; init; }

    /// <summary>Whether the next scene no longer counts as part of a game that was chosen before.</summary>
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
