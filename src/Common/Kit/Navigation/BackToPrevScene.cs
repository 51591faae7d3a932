namespace Common.Kit.Navigation;

/// <summary>A button that leads back to the scene before this one.</summary>
public sealed class BackToPrevScene : PointerClickBase
{
    /// <summary>The scene to load when there was none before.</summary>
    public Scenes ReserveScene { get; init; } = Scenes.MainMenu;

    /// <summary>Whether an empty scene is loaded in between, so that this scene's memory is free before the other one loads.</summary>
    public bool ViaEmptyScene { get; init; }

    public void GoToPrevScene()
    {
        var previous = SceneLoaderBase.GetPreviousSceneName();
        var target = previous == SceneLoaderBase.none_scene ? ReserveScene.ToString() : previous;
        if (ViaEmptyScene) SceneLoaderBase.SwitchViaEmpty(target);
        else SceneLoaderBase.SwitchToScene(target);
    }

    protected override void Click(PointerEvent e) => GoToPrevScene();
}
