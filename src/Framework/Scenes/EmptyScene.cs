namespace Ovra;

/// <summary>Nothing at all: where the program begins, and what stands between two large scenes.</summary>
[SceneName(SceneLoaderBase.none_scene)]
public sealed class EmptyScene : Scene;
