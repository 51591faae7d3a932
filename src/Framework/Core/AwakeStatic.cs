using System.Reflection;

namespace Ovra;

/// <summary>Runs the start-up steps of all services that must exist before any scene needs them, once in each run of the game.</summary>
public static class AwakeStatic
{
    static readonly List<Action> beforeFirstScene =
    [
        NextFrameCall.Prepare, ApplicationEventAgent.Prepare, Phone.Prepare, LocalizationManager.Prepare, AudioControllerBase.Prepare,
        ButtonClickSound.Prepare, PauseManager.Prepare, QualitySettingsMenu.Prepare, AnalyticsManager.Prepare,
        AnalyticsLog.AnalyticsEngineLog.Subscrbe, InAppUpdate.Prepare,
    ];

    static readonly List<Action> afterFirstScene =
    [
        BundlesManager.Prepare, LocalizationBundles.Prepare, AnalyticsCloud.Subscribe, SplashMovie.Play, SceneLoaderBase.StaticAwake,
    ];

    /// <summary>The game's own assemblies, which are searched for marked classes.</summary>
    public static IReadOnlyList<Assembly> Programs { get; private set; } = [];

    /// <summary>Whether the settings allow the start-up steps. Each step checks this by <see cref="Done"/>.</summary>
    public static bool enabled => OvraSettings.settings.static_awake_initialization;

    /// <summary>
    /// Adds the game's own start-up steps after the framework's. From then on, every run of the game begins with all of them.
    /// </summary>
    public static void Install(IReadOnlyList<Assembly> programs, IEnumerable<Action> before, IEnumerable<Action> after)
    {
        if (Programs.Count > 0) return;
        Programs = programs;
        beforeFirstScene.AddRange(before);
        afterFirstScene.AddRange(after);
        World.RunBegun += Begin;
    }

    /// <summary>Skips the calling step if start-up is switched off. It is the first line of each step.</summary>
    public static void Done(Type target)
    {
        if (!enabled) throw new SkipAwakeStatic();
    }

    static void Begin()
    {
        Run(beforeFirstScene);
        World.SceneChanged += AfterFirstScene;
    }

    static void AfterFirstScene(Scene scene)
    {
        World.SceneChanged -= AfterFirstScene;
        Run(afterFirstScene);
    }

    static void Run(List<Action> steps)
    {
        foreach (var step in steps) Utils.Try(step, $"{step.Method.DeclaringType?.Name}.{step.Method.Name}");
    }

    public sealed class SkipAwakeStatic() : Exception("by Ovra Settings.");
}
