/*
 * Tests the lever, the balls and the end of the pachinko game. The constructor opens the scene,
 * lets it run for a while and finds the controller and the lever that the tests share. Pull turns
 * the lever but keeps it held, so balls go on being shot until the test releases the pointer
 * itself.
 */
using Game.MiniGames.Arcade.Pachinko;
using Spares.MiniGames.Arcade.Pachinko;
using Walks;

namespace Tests.Game.MiniGames;

public class PachinkoTests
{
    readonly HeadlessHost host = new();
    readonly PachinkoController game;
    readonly SwipeButton lever;

    public PachinkoTests()
    {
        host.Start("Pachinko").Run(5);
        game = host.Scene.Root.Get<PachinkoController>()!;
        lever = host.Find("Lever").Require<SwipeButton>();
    }

    void Pull(float degrees)
    {
        host.Press(Knob(0));
        for (var i = 1; i <= 10; i++) host.Move(Knob(degrees * i / 10));

        Vector2 Knob(float turned)
        {
            // An angle of 0 lies straight above the lever's centre and 90 to its right, so larger
            // angles turn the knob clockwise.
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(turned));
            return Camera.Main!.ToScreen(lever.Node.WorldPosition + new Vector2(sin, cos) * 1.2f);
        }
    }

    /// <summary>
    /// A degree is worth 0.01 of power up to a limit: 25 gives 0.25 and 60 gives 0.6, but 170 gives
    /// no more than that.
    /// </summary>
    [Theory]
    [InlineData(60, 0.6f)]
    [InlineData(25, 0.25f)]
    [InlineData(170, 0.6f)]
    public void The_power_is_as_large_as_the_turn(float degrees, float power)
    {
        Pull(degrees);
        Assert.Equal(power, lever.Power, 2);
        host.Release(Pointer.Position).Run(1.1f);
        Assert.Equal((0.1f, 0f), (lever.Power, MathF.Round(lever.Node.Rotation, 2)));
    }

    [Theory, InlineData(6), InlineData(15), InlineData(35), InlineData(60)]
    public void Every_pull_brings_balls_to_the_cat(float degrees)
    {
        Pull(degrees);
        host.RunUntil(() => game.PlayerCount >= 3, 30);
    }

    [Fact]
    public void Who_lets_go_too_soon_is_shown_how_to_shoot()
    {
        Pull(5);
        host.Release(Pointer.Position);
        var shots = 0;
        lever.OnShot += () => shots++;
        new Child(host, seed: 1) { FollowsOnlyHand = true }.PlayAlong(() => shots >= 3);
    }

    /// <summary>The child lets the lever go before the last balls have come down, and never pulls it again.</summary>
    [Fact]
    public void It_is_decided_once_when_the_last_ball_is_gone()
    {
        game.WinPlace.Node.Active = false; // no ball is caught
        Pull(10);
        // The lever is held until its last ball is shot. The panel must not be there yet, because
        // balls are still falling.
        host.RunUntil(() => lever.Count == 0, 60).Release(Pointer.Position);
        Assert.Null(host.Scene.Root.Find("OK"));
        host.RunUntil(() => host.Scene.Root.Find("OK") != null, 20).Run(2);
        Assert.Equal((false, 10), (lever.ActivateButton, LastReward.Count));
    }

    [Fact]
    public void Two_seconds_after_the_fifth_hit_the_game_is_won()
    {
        // Seven balls are dropped one after another, two more than needed, so the count must stop
        // at 5 and the lever switch off.
        var balls = game.Board.Node.AllBelow<Ball>().Where(ball => ball.Node.Tag == "Ball").Take(7).ToArray();
        foreach (var ball in balls)
        {
            ball.Appear(game.WinPlace.Node.WorldPosition + new Vector2(0, 0.5f));
            ball.Push(0);
            host.RunUntil(() => !ball.IsFlying, 3);
        }
        Assert.Equal((5, false), (game.PlayerCount, lever.ActivateButton));
        host.RunUntil(() => host.Scene.Root.Find("OK") != null, 3).Run(2);
        Assert.Equal(20, LastReward.Count);
    }

    [Fact]
    public void The_button_rolls_one_ball_for_each_tap()
    {
        var balls = Enumerable.Range(0, 2).Select(_ => Ball.AddTo(host.Scene.Root)).ToArray();
        var button = host.Scene.Root.Add("Button").Add(new PushButton(balls, new(0, 3)));
        Assert.Equal(balls[0], button.CurentBall);
        // The third tap finds no ball left and must do nothing.
        for (var taps = 0; taps < 3; taps++) ((IPointerDown)button).OnPointerDown(null!);
        Assert.True(balls[0].IsFlying && balls[1].IsFlying && button.CurentBall == null);
    }

    [Fact]
    public void The_space_bar_holds_the_lever()
    {
        var balls = lever.Count;
        host.Hold(Key.Space).Run(2);
        // Two seconds of holding shoot two balls, and the power settles at 0.42.
        Assert.Equal((0.42f, balls - 2), (lever.Power, lever.Count));
        host.LetGo(Key.Space).Run(2);
        Assert.Equal((0.1f, false), (lever.Power, lever.CanPush));
    }
}
