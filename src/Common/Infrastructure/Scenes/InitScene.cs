namespace Common.Infrastructure;

/// <summary>Where the program begins. It goes on by itself after the first frame.</summary>
[SceneName(SceneLoaderBase.zero_scene)]
public sealed class InitScene : Scene
{
    protected override bool IsSeen => false;

    protected override void Build() => Root.Add("Camera").Add(new Camera { Background = Color.Black });
}
