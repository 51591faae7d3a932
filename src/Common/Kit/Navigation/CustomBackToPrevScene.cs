namespace Common.Kit.Navigation;

/// <summary>
/// Handles Escape and the home button. Escape first closes what is on top, see <see cref="ClosesOnBack"/>. With nothing open, it leads from
/// a game to the floor from which it was entered, from a floor to the main menu, and there asks whether to quit. Before the first menu it
/// does nothing, because the content that loads there would be left out. Both ask before the child leaves something half made. A scene with
/// a <see cref="SwitchBackToScene"/> decides for itself where it leads.
/// </summary>
public sealed class CustomBackToPrevScene : AgentObject<CustomBackToPrevScene>
{
    Scenes previousScene;

    LeaveQuestion Question => field ??= Node.Add<LeaveQuestion>();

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
        if (Question.IsOpen) Question.Close();
        else if (scene.AllBelow<ClosesOnBack>(inactiveToo: false).Where(panel => panel.IsLive)
            .MaxBy(panel => panel.Node.GetInParents<Canvas>()?.SortingOrder) is { } panel) panel.Close();
        else if (SceneLoader.GetCurrentScene() == Scenes.MainMenu) CustomQuitMenu.Instance?.ShowOrHideQuitDialogue();
        else GoToPrevScene();
    }

    public void GoToPrevScene()
    {
        var current = SceneLoader.GetCurrentScene();
        if (current == Scenes.MainMenu || previousScene == Scenes.None || Question.IsOpen) return;
        if (World.Scene!.Root.GetBelow<MiniGameController>() is { IsHalfMade: true }) Question.Ask(Leave);
        else Leave();
    }

    void Leave()
    {
        var current = SceneLoader.GetCurrentScene();
        var isAtHome = SceneFloors.All.Contains(current);
        if (isAtHome) MainGameController.Instance?.ResetVariables();
        SceneLoader.SwitchToScene(isAtHome ? Scenes.MainMenu : previousScene);
    }
}
