namespace Game.Kit.Navigation;

/// <summary>Leads to the scene that was left last, whichever it was.</summary>
public sealed class BackToPrevScene : PointerClickBase
{
    /// <summary>Where to go when there was none.</summary>
    public Scenes ReserveScene { get; init; } = Scenes.MainMenu;

    public void GoToPrevScene()
    {
        var previous = SceneLoaderBase.GetPreviousSceneName();
        SceneLoaderBase.SwitchToScene(previous == SceneLoaderBase.none_scene ? ReserveScene.ToString() : previous);
    }

    protected override void Click(PointerEvent e) => GoToPrevScene();
}
