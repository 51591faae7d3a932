namespace Common.Infrastructure;

/// <summary>Loads the given scene when Escape is pressed.</summary>
public sealed class SwitchBackToScene : Component
{
    /// <summary>The scene's name, which is used in place of <see cref="target_scene"/> if it isn't empty.</summary>
    public string sceneName { get; init; } = "";

    public Scenes target_scene { get; init; }

    protected override void OnEnable() => KeyListener.OnKeyPressed += GoBack;

    protected override void OnDisable() => KeyListener.OnKeyPressed -= GoBack;

    void GoBack(Key key)
    {
        if (key == Key.Escape) SceneLoaderBase.SwitchToScene(sceneName == "" ? target_scene.ToString() : sceneName);
    }
}
