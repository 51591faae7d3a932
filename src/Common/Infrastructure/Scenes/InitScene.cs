namespace Common.Infrastructure;

/// <summary>The program's first scene. It loads the next one by itself after the first frame.</summary>
[SceneName(SceneLoaderBase.zero_scene)]
public sealed class InitScene : Scene
{
    protected override bool IsSeen => false;

    protected override void Build() => Root.Add("Camera").Add(new Camera { Background = Color.Black });
}
