using Tests.Engine;

namespace Tests.Common.Kit;

/// <summary>Tests of the shared pieces of games of skill.</summary>
public class ScoreTests
{
    readonly HeadlessHost host = Stage.Start();
    readonly Node canvas;

    public ScoreTests()
    {
        host.Scene.Root.Add("Camera").Add<Camera>();
        canvas = host.Scene.Root.AddCanvas().Node;
    }

    [Theory]
    [InlineData(1, 0.5f, "3 2 1", 4)]
    [InlineData(0, 0, "3 2 1 0", 4)]
    public void The_countdown_shows_each_number_for_a_second(int last, float fade, string expected, float seconds)
    {
        var countdown = StartCountdown.AddTo(canvas, new() { Last = last, FadeTime = fade });
        var (shown, end, start) = (new List<string>(), 0.0, Time.Now);
        countdown.OnComplete += () => end = Time.Now - start;
        countdown.Run(countdown.Play);
        var label = countdown.Node.GetBelow<Label>()!;
        host.RunUntil(() =>
        {
            if (label.Text != "" && label.Text != shown.LastOrDefault()) shown.Add(label.Text);
            return end > 0;
        }, 6);
        Assert.Equal(expected, string.Join(' ', shown));
        Assert.InRange(end, seconds, seconds + 0.15);
        Assert.False(countdown.IsRunning);
    }

    [Fact]
    public void A_hold_button_works_by_finger_and_key_until_it_may_not()
    {
        var button = HoldButton.AddTo(canvas, "ui/symbols/play", default, At.Center, "Down", Key.Down);
        var heard = "";
        button.Pressed += () => heard += "+";
        button.Released += () => heard += "-";
        var place = HeadlessHost.PlaceOf(button.Node);
        host.Press(place);
        Assert.Equal("+", heard);
        host.Release(place).Hold(Key.Down);
        Assert.Equal("+-+", heard);
        button.Interactable = false;
        Assert.Equal("+-+-", heard);
        host.LetGo(Key.Down).Press(place).Release(place).Press(Key.Down);
        Assert.Equal("+-+-", heard);
    }

    [Fact]
    public void A_press_anywhere_leaves_buttons_alone()
    {
        var home = canvas.AddButton("ui/buttons/round-neutral", name: "Home");
        var screen = host.Scene.Root.Add(new PressAnywhere(Key.Space));
        host.Press(HeadlessHost.PlaceOf(home.Node));
        Assert.False(screen.IsHeld);
        host.Release(Pointer.Position).Press(new Vector2(100, 100));
        Assert.True(screen.IsHeld);
        host.Release(Pointer.Position);
        Assert.False(screen.IsHeld);
        host.Hold(Key.Space);
        Assert.True(screen.IsHeld);
        host.LetGo(Key.Space);
        Assert.False(screen.IsHeld);
    }

    [Fact]
    public void A_spark_brings_the_points_home()
    {
        var score = ScoreDisplay.AddTo(canvas, "ui/win/star", new(0, -90), At.Top);
        var effects = canvas.Add<ScoreEffects>();
        effects.Float("+5", new(2, 1));
        effects.Fly(new(2, 1), score.Icon, 0.5f, () => score.Value += 5);
        host.Run(0.4f);
        Assert.Equal(0, score.Value);
        host.Run(1.6f);
        Assert.Equal(5, score.Value);
        Assert.DoesNotContain(canvas.Children, node => node is { Name: "Points", Active: true });
    }
}
