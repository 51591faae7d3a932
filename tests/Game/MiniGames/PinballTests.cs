using Game.MiniGames.Arcade.Pinball;

namespace Tests.Game.MiniGames;

public class PinballTests
{
    readonly HeadlessHost host = new();
    readonly Node ball;
    readonly PinballController game;

    public PinballTests()
    {
        host.Start("Pinball");
        (ball, game) = (host.Find("Ball"), host.Scene.Root.Get<PinballController>()!);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(12, 12)]
    [InlineData(73, 50)]
    public void A_lost_ball_pays_a_diamond_for_each_hit_up_to_fifty(int hits, int reward)
    {
        host.Tap(new Vector2(300, 200)).RunUntil(() => ball.Require<Ball>().IsInPlay, 5).Run(0.1f);
        var border = (ICollisionEnter)game.Borders[0];
        for (var i = game.Score; i < hits; i++) border.OnCollisionEnter(ball.Require<CircleCollider>());
        ball.Position = new(0, -5.5f);
        host.RunUntil(() => host.Scene.Root.Find("OK") != null, 5);
        host.Run(2);
        Assert.False(ball.Active);
        Assert.Equal((hits, reward, reward), (game.Score, game.WinDiamondCount, LastReward.Count));
    }

    [Fact]
    public void The_plunger_shoots_after_a_second_and_a_half()
    {
        var start = ball.Position;
        host.Run(1.45f);
        Assert.Equal(start, ball.Position);
        host.Run(0.2f);
        Assert.True(ball.Y > start.Y);
        host.RunUntil(() => ball.Require<Ball>().IsInPlay, 1).Run(0.1f);
        Assert.True(ball.Position is { X: < 1, Y: > 3.5f }, $"It is at {ball.Position}");
    }

    [Fact]
    public void The_hand_shows_where_to_press_and_lost_balls_come_back_until_the_first_press_ever()
    {
        Assert.False(host.Scene.Root.Get<PinballTutorial>()!.IsFinished);
        for (var i = 0; i < 2; i++)
        {
            host.RunUntil(() => game.Score > 0, 20);
            ball.Position = new(0, -5.5f);
            host.Run(0.1f);
            Assert.Equal((true, 0, "00:00"), (ball.Active, game.Score, game.Timer.TimeText.Text));
        }
        Assert.False(Preferences.HasKey("PinballTutorial"));
        host.Run(1).FrameSeconds = Time.PhysicsStep / 3;
        var at = new Vector2(300, 200);
        host.Move(at);
        Pointer.Press(at);
        Pointer.Release(at); // over before the next physics step
        host.Run(0.1f);
        Assert.Equal(-1, Preferences.GetInt("PinballTutorial"));
        host.Start("Pinball");
        Assert.True(host.Scene.Root.Get<PinballTutorial>()!.IsFinished);
    }

    [Theory]
    [InlineData(0, "00:00")]
    [InlineData(58.6f, "00:59")]
    [InlineData(60, "01:00")]
    [InlineData(754, "12:34")]
    public void The_clock_counts_minutes_of_sixty_seconds(float seconds, string text) =>
        Assert.Equal(text, global::Game.MiniGames.Arcade.Pinball.Timer.Write(seconds));

    [Fact]
    public void A_press_strikes_within_the_same_physics_step()
    {
        host.Run(0.5f);
        host.FrameSeconds = Time.PhysicsStep;
        var lever = host.Find("Lever");
        var rest = lever.Rotation;
        host.Hold(Key.Space);
        Assert.Equal(8, MathF.Abs(lever.Rotation - rest), 1);
        host.Run(0.08f);
        Assert.Equal(40, MathF.Abs(lever.Rotation - rest), 1);
    }
}
