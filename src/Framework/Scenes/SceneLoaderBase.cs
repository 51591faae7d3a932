namespace Ovra;

/// <summary>
/// Changes scenes, one change at a time: it covers the screen, asks the offers between scenes, loads all content, and opens the next scene.
/// </summary>
public partial class SceneLoaderBase
{
    public const string zero_scene = "InitScene";
    public const string none_scene = "None";
    public const string transition_simulation = "Simulation-Scene";

    static SafeEvent<Action>? screenObscured;
    static SafeEvent<Action<float>>? loadProgress;
    static TransitionHandler? transition_handler;
    static string previous_scene = none_scene;
    static string? suspended_scene;
    static float load_percent;

    protected SceneLoaderBase() { }

    /// <summary>Raised when the screen has become fully covered.</summary>
    public static event Action OnScreenObscured { add => screenObscured += value; remove => screenObscured -= value; }

    /// <summary>Raised with the progress, 0 to 1, while the next scene loads.</summary>
    public static event Action<float> OnLoadProgressChange { add => loadProgress += value; remove => loadProgress -= value; }

    public static string first_scene => OvraSettings.settings.first_scene_name;

    public static float transition_duration => OvraSettings.settings.transition_duration;

    /// <summary>
    /// Goes to a scene, or to the first scene if that doesn't exist. A negative duration stands for the usual one. While another change
    /// runs, nothing happens and that one is returned.
    /// </summary>
    public static TransitionHandler? SwitchToScene(string target_scene, float fade_duration = -1) =>
        ApplyTransition(new TransitionHandlerMain(target_scene, fade_duration, GetFadeType()));

    public static TransitionHandler? SwitchToScene(string target_scene, TransitionMethod transition_type, float fade_duration = -1)
    {
        if (transition_type == TransitionMethod.Default) transition_type = OvraSettings.settings.transition_method;
        return SwitchToScene(target_scene, transition_type == TransitionMethod.None ? 0 : fade_duration);
    }

    /// <summary>Goes to a scene, and ends the current one before the next one loads.</summary>
    public static TransitionHandler? SwitchViaEmpty(string target_scene) =>
        ApplyTransition(new TransitionViaEmpty(target_scene, GetFadeType()));

    public static TransitionHandler? SwithToFirstScene() => SwitchToScene(first_scene, transition_duration);

    /// <summary>Covers the screen, calls back, and uncovers it; the scene stays.</summary>
    public static TransitionHandler? SimulateTransition(Action? on_screen_obscured, Action? show_ads = null, float override_duration = -1)
    {
        var fade = show_ads != null && AdsInterop.isChildrenAudience ? FadeType.FillAmount : FadeType.Standard;
        return ApplyTransition(new SimulationTransitionHandler(on_screen_obscured, show_ads, override_duration, fade));
    }

    /// <summary>
    /// Covers and uncovers the screen like the overload above, and asks the offers between scenes, to which it passes this name.
    /// </summary>
    public static TransitionHandler? SimulateTransition(string name, Action? on_screen_obscured, float override_duration = -1) =>
        ApplyTransition(new SimulationTransitionOffersHandler(name, on_screen_obscured, override_duration, GetFadeType()));

    /// <summary>Starts a transition unless another one runs, and returns the one that runs then.</summary>
    public static TransitionHandler? ApplyTransition(TransitionHandler transition)
    {
        if (transition_handler != null)
        {
            OvraDebug.SceneLoader.Error("There is still a transition to the scene, so the next transition is impossible!");
        }
        else if (transition.IsValid())
        {
            (transition_handler, load_percent) = (transition, 0);
            ServiceFade.TakeTouches(); // a held button must not start another change
            OvraDebug.SceneLoader.Log($"Apply {transition.GetType().Name}: {transition.target_scene}");
        }
        return transition_handler;
    }

    public static bool IsLoadingLevel() => transition_handler != null;

    public static TransitionHandler? GetTransitionHandler() => transition_handler;

    public static string GetCurrentSceneName() => World.Scene?.Name ?? none_scene;

    /// <summary>The scene to which a running change leads, otherwise the current one.</summary>
    public static string GetTargetSceneName() => transition_handler?.target_scene ?? GetCurrentSceneName();

    /// <summary>The last scene that was left, except for scenes of offers; "None" before the first change.</summary>
    public static string GetPreviousSceneName() => previous_scene;

    /// <summary>The scene to which the player was going when an offer interrupted the change.</summary>
    public static string? GetSuspendedSceneName() => suspended_scene;

    public static bool IsSceneActive(string scene_name) =>
        string.Equals(GetCurrentSceneName(), scene_name, StringComparison.OrdinalIgnoreCase);

    /// <summary>Makes a running change lead to another scene.</summary>
    public static void SetTargetScene(string scene)
    {
        if (transition_handler != null) transition_handler.target_scene = scene;
        else OvraDebug.SceneLoader.Error("You can set the target scene only when switching the scene transition.");
    }

    internal static void ScreenObscured()
    {
        OvraDebug.SceneLoader.Log("Call Screen Obscured event");
        screenObscured.Invoke();
    }

    /// <summary>Reports the progress. It never goes back when the next thing begins to load.</summary>
    internal static void ChangeLoadProgress(float percent)
    {
        load_percent = Math.Max(load_percent, percent);
        loadProgress.Invoke(load_percent);
    }

    internal static void CompleteTransition()
    {
        if (transition_handler is { } done) OvraDebug.SceneLoader.Log($"Complete {done.GetType().Name}: {done.target_scene}");
        transition_handler = null;
    }

    /// <summary>Leaves the empty scene in which the program begins, without darkening it.</summary>
    internal static void StaticAwake()
    {
        AwakeStatic.Done(typeof(SceneLoaderBase));
        if (IsSceneActive(zero_scene) && !IsLoadingLevel())
            CoroutineHandler.Start(Wait.EndOfFrame, () => SwithToFirstScene()?.FadeInDuration(0), bindOnScene: false);
    }
}
