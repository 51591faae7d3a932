using System.Reflection;

namespace Ovra;

/// <summary>Services that have to live before any scene needs them: their start-up steps run once in each run of the game.</summary>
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

    /// <summary>The game's own projects, in which marked classes are looked for.</summary>
    public static IReadOnlyList<Assembly> Programs { get; private set; } = [];

    /// <summary>The settings can switch off every step that asks with <see cref="Done"/>.</summary>
    public static bool enabled => OvraSettings.settings.static_awake_initialization;

    /// <summary>From now on, every run of the game begins with these steps. The game's own come after the framework's.</summary>
    public static void Install(IReadOnlyList<Assembly> programs, IEnumerable<Action> before, IEnumerable<Action> after)
    {
        if (Programs.Count > 0) return;
        Programs = programs;
        beforeFirstScene.AddRange(before);
        afterFirstScene.AddRange(after);
        World.RunBegun += Begin;
    }

    /// <summary>The first line of a step: ends it when start-up is switched off.</summary>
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
