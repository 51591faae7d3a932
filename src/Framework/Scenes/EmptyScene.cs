namespace Ovra;

/// <summary>A scene without content. The program begins in it, and it stands between two large scenes.</summary>
[SceneName(SceneLoaderBase.none_scene)]
public sealed class EmptyScene : Scene;
