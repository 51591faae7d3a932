namespace Common.Kit.Navigation;

/// <summary>
/// Escape leads from a game to the floor from which it was entered, from a floor to the main menu, and nowhere from there, nor on the way
/// to the first one: what the game loads there would be left out. An open panel is closed first, see <see cref="ClosesOnBack"/>. A scene
/// with a <see cref="SwitchBackToScene"/> says by itself where it leads.
/// </summary>
public sealed class CustomBackToPrevScene : AgentObject<CustomBackToPrevScene>
{
    Scenes previousScene;

    /// <summary>Creates the agent. It is called once, before the first scene.</summary>
    public static void Prepare() => CheckAgent();

    protected override void OnEnable()
    {
        SceneLoader.OnSceneLoaded += Remember;
        KeyListener.AddKey(Key.Escape, HandleKey);
    }

    protected override void OnDisable()
    {
        SceneLoader.OnSceneLoaded -= Remember;
        KeyListener.OnKeyPressed -= HandleKey;
    }

    void Remember(Scenes from, Scenes to)
    {
        if (to == Scenes.MainMenu || SceneFloors.All.Contains(to)) previousScene = to;
    }

    void HandleKey(Key key)
    {
        if (key != Key.Escape || World.Scene?.Root is not { } scene || scene.GetBelow<SwitchBackToScene>(inactiveToo: false) != null)
            return;
        if (scene.AllBelow<ClosesOnBack>(inactiveToo: false).MaxBy(panel => panel.Node.Get<Canvas>()?.SortingOrder) is { } panel)
            panel.Close();
        else GoToPrevScene();
    }

    public void GoToPrevScene()
    {
        var current = SceneLoader.GetCurrentScene();
        if (current == Scenes.MainMenu || previousScene == Scenes.None) return;
        var isAtHome = SceneFloors.All.Contains(current);
        if (isAtHome) MainGameController.Instance?.ResetVariables();
        SceneLoader.SwitchToScene(isAtHome ? Scenes.MainMenu : previousScene);
    }
}
