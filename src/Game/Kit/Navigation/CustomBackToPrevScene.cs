namespace Game.Kit.Navigation;

/// <summary>
/// Escape leads from a game to the floor from which it was entered, from a floor to the main menu, and nowhere from there. A scene with a
/// <see cref="SwitchBackToScene"/> says by itself where it leads.
/// </summary>
public sealed class CustomBackToPrevScene : AgentObject<CustomBackToPrevScene>
{
    Scenes previousScene;

    /// <summary>Once for the whole game, before its first scene.</summary>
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
        if (key == Key.Escape && World.Scene?.Root.GetBelow<SwitchBackToScene>(inactiveToo: false) == null) GoToPrevScene();
    }

    public void GoToPrevScene()
    {
        var current = SceneLoader.GetCurrentScene();
        if (current == Scenes.MainMenu) return;
        var isAtHome = SceneFloors.All.Contains(current) || previousScene == Scenes.None;
        if (isAtHome) MainGameController.Instance?.ResetVariables();
        SceneLoader.SwitchToScene(isAtHome ? Scenes.MainMenu : previousScene);
    }
}
