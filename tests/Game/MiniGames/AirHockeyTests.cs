using Game.MiniGames.Arcade.AirHockey;

namespace Tests.Game.MiniGames;

public class AirHockeyTests
{
    readonly HeadlessHost host = new();
    readonly Node table, puck;
    readonly Counter counter;

    public AirHockeyTests()
    {
        host.Start("AirHockey");
        (table, puck) = (host.Find("Table"), host.Find("Puck"));
        counter = host.Scene.Root.Get<Counter>()!;
    }

    void Score(Command into)
    {
        host.RunUntil(() => puck.Active, 3);
        puck.Position = new(into == Command.You ? -7 : 7, 0);
        host.RunUntil(() => !puck.Active, 1);
    }

    [Theory]
    [InlineData(-900, 4000)]
    [InlineData(4000, -900)]
    public void The_mallet_stays_on_its_half_wherever_the_finger_goes(float x, float y)
    {
        var mallet = host.Find("Mallet");
        host.Press(new Vector2(400, 300));
        for (var i = 0; i < 60; i++)
        {
            host.Move(new(x, y));
            var place = mallet.Position / 3.8f;
            Assert.True(place.X is > -1.501f and < 0 && MathF.Abs(place.Y) < 0.601f, $"It is at {place}");
        }
        Assert.Equal(x < 0 ? -1.5f : -0.16f, mallet.X / 3.8f, 2);
    }

    [Theory]
    [InlineData(Command.You, -2.4f)]
    [InlineData(Command.Opponent, 2.4f)]
    public void A_second_after_a_goal_the_puck_is_back_where_it_was_let_in(object goal, float x)
    {
        Score((Command)goal);
        host.Run(0.9f);
        Assert.False(puck.Active);
        host.RunUntil(() => puck.Active, 0.2f);
        Assert.Equal(new(x, 0), puck.Position);
    }

    [Theory]
    [InlineData(2.4f, 0)]
    [InlineData(1.85f, 2)]
    [InlineData(0.1f, -2.4f)]
    public void The_rival_strikes_a_puck_that_lies_before_it(float x, float y)
    {
        Score(Command.Opponent);
        host.RunUntil(() => puck.Active, 2);
        puck.Position = new(x, y);
        var isStruck = false;
        puck.Require<HockeyPuck>().Struck += () => isStruck = true;
        host.RunUntil(() => isStruck, 1.2f);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(-0.7f)]
    public void A_child_whose_finger_never_leaves_the_puck_finishes_the_match(float aside)
    {
        host.Press(HeadlessHost.PlaceOf(host.Find("Mallet")));
        for (var end = Time.RealNow + 360; counter is { OpponentPoints: < 5, YouPoints: < 5 };)
        {
            Assert.True(Time.RealNow < end, $"It is {counter.OpponentPoints} : {counter.YouPoints}, with the puck at {puck.Position}");
            host.Move(Camera.Main!.ToScreen(table.PointToWorld(puck.Position + new Vector2(aside, -aside))));
        }
    }

    [Fact]
    public void The_fifth_goal_ends_it_once_and_no_puck_comes_back()
    {
        for (var i = 0; i < 4; i++) Score(Command.You);
        for (var i = 0; i < 5; i++) Score(Command.Opponent);
        host.RunUntil(() => host.Scene.Root.Find("OK") != null, 5);
        host.Run(2);
        Assert.False(puck.Active);
        Assert.Equal((4, 5, 20), (counter.YouPoints, counter.OpponentPoints, global::Common.Economy.LastReward.Count));
    }

    [Fact]
    public void The_arrow_keys_move_the_mallet()
    {
        var mallet = host.Find("Mallet");
        var start = mallet.Position;
        host.Hold(Key.Up).Run(0.2f).LetGo(Key.Up);
        Assert.True(mallet.Y > start.Y + 1, $"It went from {start} to {mallet.Position}");
    }
}
