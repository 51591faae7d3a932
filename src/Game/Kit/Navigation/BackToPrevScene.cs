namespace Game.Kit.Navigation;

/// <summary>A button that leads back to the scene before this one.</summary>
public sealed class BackToPrevScene : PointerClickBase
{
    /// <summary>The scene to load when there was none before.</summary>
    public Scenes ReserveScene { get; init; } = Scenes.MainMenu;

    public void GoToPrevScene()
    {
        var previous = SceneLoaderBase.GetPreviousSceneName();
        SceneLoaderBase.SwitchToScene(previous == SceneLoaderBase.none_scene ? ReserveScene.ToString() : previous);
    }

    protected override void Click(PointerEvent e) => GoToPrevScene();
}
