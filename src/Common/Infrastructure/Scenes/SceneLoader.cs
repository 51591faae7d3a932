namespace Common.Infrastructure;

/// <summary>Changes scenes by their number in <see cref="Scenes"/>. A negative duration is the usual fade.</summary>
public sealed class SceneLoader : SceneLoaderBase
{
    static Action<Scenes, Scenes>? sceneLoaded;
    static Scenes current;

    /// <summary>A scene has started. The arguments are the scene before it and the new one.</summary>
    public static event Action<Scenes, Scenes> OnSceneLoaded
    {
        add
        {
            if (sceneLoaded == null)
            {
                current = GetCurrentScene();
                World.SceneChanged += Changed;
            }
            sceneLoaded += value;
        }
        remove
        {
            sceneLoaded -= value;
            if (sceneLoaded == null) World.SceneChanged -= Changed;
        }
    }

    public static TransitionHandler? SwitchToScene(Scenes target_scene, float fade_duration = -1) =>
        SwitchToScene(target_scene.ToString(), fade_duration);

    public static TransitionHandler? SwitchToScene(Scenes target_scene, TransitionMethod transition_type, float fade_duration = -1) =>
        SwitchToScene(target_scene.ToString(), transition_type, fade_duration);

    /// <summary>Returns <see cref="Scenes.None"/> in a scene that the enumeration lacks.</summary>
    public static Scenes GetCurrentScene() => Enum.TryParse<Scenes>(GetCurrentSceneName(), out var scene) ? scene : Scenes.None;

    static void Changed(Scene scene)
    {
        var from = current;
        current = GetCurrentScene();
        sceneLoaded?.Invoke(from, current);
    }
}
