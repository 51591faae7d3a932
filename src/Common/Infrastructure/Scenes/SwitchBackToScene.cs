namespace Common.Infrastructure;

/// <summary>Escape leads back to that scene.</summary>
public sealed class SwitchBackToScene : Component
{
    /// <summary>Wins over <see cref="target_scene"/> when it is not empty.</summary>
    public string sceneName { get; init; } = "";

    public Scenes target_scene { get; init; }

    protected override void OnEnable() => KeyListener.OnKeyPressed += GoBack;

    protected override void OnDisable() => KeyListener.OnKeyPressed -= GoBack;

    void GoBack(Key key)
    {
        if (key == Key.Escape) SceneLoaderBase.SwitchToScene(sceneName == "" ? target_scene.ToString() : sceneName);
    }
}
