namespace Common.Infrastructure;

/// <summary>The cinema: it shows a film with a button to go on, and at the end one to see it again.</summary>
public sealed class VideoPlayerScene : Scene
{
    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera { Background = Color.Black });
        var canvas = Root.AddCanvas().Node;
        var screen = canvas.AddFrame("Film").Node.Add(new Image { Tint = Color.Black });
        var fade = canvas.AddCurtain(Color.Black.WithAlpha(0), "Fade");
        var restart = canvas.AddButton("ui/buttons/round-neutral", "ui/symbols/restart", position: new(-150, 0), name: "Restart");
        restart.Node.Scale = default;
        var skip = canvas.AddButton("ui/buttons/round-positive", "ui/symbols/next", position: new(-110, -110),
            at: At.TopRight, name: "Skip");
        canvas.Add("Player").Add(new VideoPlayback
        {
            Screen = screen, Fade = fade, SkipButton = skip, RestartButton = restart, FallbackScene = nameof(Scenes.AddressablesLoader),
        });
    }
}
