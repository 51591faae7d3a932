/*
 * Plays water volleyball headlessly, with a fresh scene for each test from the constructor. Two
 * flags mark the phases: the inputs become interactable before the ball is simulated, so movement
 * tests wait for the first and ball tests for the second. Ball.Spawn then puts the ball where a
 * case needs it, and a ball that is no longer simulated has ended its rally. The expected
 * positions of the doll are rounded, as she stops only roughly at a given X.
 */
using Game.MiniGames.Pool.Volleyball;
using Walks;

namespace Tests.Game.MiniGames;

public class WaterVolleyballTests
{
    readonly HeadlessHost host = new();
    readonly Node player;
    readonly Ball ball;
    readonly InputControls input;

    public WaterVolleyballTests()
    {
        host.Start("WaterVolleyball");
        (player, ball, input) = (host.Find("Player"), host.Find("Ball").Require<Ball>(), host.Find("Inputs").Require<InputControls>());
    }

    /// <summary>
    /// Reads the name of the animation now playing from the skeleton beside the state controller;
    /// null if none plays.
    /// </summary>
    string? Movement => player.AllBelow<AvatarSkeletalStateController>().First().Node.Require<Skeleton>().Playing()?.Animation;

    [Fact]
    public void Five_seconds_of_looking_and_four_of_counting_come_before_the_serve()
    {
        // Each wait stops 0.3 seconds short to show that nothing has happened yet, then allows one
        // second more: 4.7 of 5 seconds, then 3.7 of 4.
        host.Run(4.7f);
        Assert.False(input.Interactable);
        host.RunUntil(() => input.Interactable, 1);
        host.Run(3.7f);
        Assert.False(ball.IsSimulated);
        host.RunUntil(() => ball.IsSimulated, 1);
        Assert.Equal(host.Find("Enemy").Find("Hands")!.WorldPosition.Y + 2, ball.Node.Y, 0);
    }

    [Fact]
    public void A_hand_holds_an_arrow_until_the_child_does()
    {
        var place = player.X;
        // The simulated child follows only the hand until the doll has moved. The ball must still
        // be waiting then, so the hint comes before the serve.
        new Child(host, seed: 1) { FollowsOnlyHand = true }.PlayAlong(() => player.X != place);
        Assert.False(ball.IsSimulated);
    }

    [Fact]
    public void At_the_border_the_doll_stands_still_though_the_button_is_held()
    {
        host.RunUntil(() => input.Interactable, 8);
        host.Hold(Key.Left).Run(0.2f);
        Assert.Equal("pool_back", Movement);
        host.Run(2);
        Assert.Equal((-5.8f, "pool_idle"), (MathF.Round(player.X, 1), Movement));
        // Right goes down while left is still held, so there is no moment without a key. After
        // left is let go, right alone decides.
        host.Hold(Key.Right).Run(0.2f).LetGo(Key.Left).Run(0.2f);
        Assert.Equal("pool_forward", Movement);
        host.LetGo(Key.Right).Run(0.1f);
        Assert.Equal("pool_idle", Movement);
    }

    [Fact]
    public void The_doll_wades_after_a_finger_that_pulls_her_and_to_where_one_has_tapped()
    {
        host.RunUntil(() => input.Interactable, 8);
        host.Drag(At(player.X), At(-5), 0.3f).Run(1);
        Assert.Equal((-5, "pool_idle"), (MathF.Round(player.X), Movement));
        // Although the tap is at 4, she gets no farther than about -3 and already stands idle
        // there.
        host.Tap(At(4)).Run(2);
        Assert.Equal((-3, "pool_idle"), (MathF.Round(player.X), Movement));

        static Vector2 At(float x) => Camera.Main!.ToScreen(new(x, 0));
    }

    /// <summary>
    /// The reach is lopsided: 2.2 to the right is a hit and 2.6 a miss, while to the left -1.4 hits
    /// and -2.1 misses.
    /// </summary>
    [Theory]
    [InlineData(-1.4f, true)]
    [InlineData(2.2f, true)]
    [InlineData(2.6f, false)]
    [InlineData(-2.1f, false)]
    public void What_touches_hair_or_arms_is_hit(float aside, bool isHit)
    {
        host.RunUntil(() => ball.IsSimulated, 12);
        ball.Spawn(new(player.X + aside, 1));
        // Ends either with the ball out of play or with its target on the far side, X above 0.
        // Only in the second case is it still simulated, which means hit.
        host.RunUntil(() => !ball.IsSimulated || ball.Target.X > 0, 3);
        Assert.Equal(isHit, ball.IsSimulated);
    }

    [Fact]
    public void Whoever_never_moves_is_beaten()
    {
        var score = host.Scene.Root.Get<VictoryChecker>()!.Score;
        host.RunUntil(() => score.EnemyScore == 3, 200);
    }

    [Theory]
    [InlineData(-6.9f, 10)]
    [InlineData(0, 20)]
    public void The_third_ball_in_the_water_ends_it_and_pays_once(float x, int reward)
    {
        var (score, diamonds) = (host.Scene.Root.Get<VictoryChecker>()!.Score, ResourceSystem.GetResource(ResourceType.Diamonds));
        var before = diamonds.Count;
        for (var i = 1; i <= 3; i++)
        {
            host.RunUntil(() => ball.IsSimulated, 12);
            // Dropped just above the water, the ball ends the rally at once. X decides who gets
            // the point: three at -6.9 pay 10, three at 0 pay 20.
            ball.Spawn(new(x, -0.9f));
            host.RunUntil(() => !ball.IsSimulated, 2);
            Assert.Equal(i, score.PlayerScore + score.EnemyScore);
        }
        Assert.Equal(before + reward, diamonds.Count); // paid before the panel opens
        host.RunUntil(() => host.Scene.Root.Find("OK") != null, 5);
        // Time enough for a fourth serve or a second payment to show, if there were one.
        host.Run(2);
        Assert.False(ball.IsSimulated);
        Assert.Equal((before + reward, reward), (diamonds.Count, global::Common.Economy.LastReward.Count));
    }
}
