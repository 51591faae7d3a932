namespace Common.Infrastructure;

/// <summary>Decides whether the film is shown, and loads the next scene at once.</summary>
public sealed class IntroVideoScene : Scene
{
    protected override bool IsSeen => false;

    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera { Background = Color.Black });
        Root.Add("Services").Add<InitExternalServices>();
        Root.Add("Configuration").Add<RemoteConfig>();
        Root.Add("Language").Add<ABLocalization>();
        Root.Add<IntroVideoController>();
    }
}
