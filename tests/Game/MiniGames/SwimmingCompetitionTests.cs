/*
 * Plays the swimming race in a headless host and checks strokes, toys, progress and payment. xUnit
 * builds a new instance per test, so the constructor starts a race of its own for each and picks
 * up its controller and player. Tests about the running race first call Begin, which steps the
 * host until the power is active. After that they press the space key, tap, or set the doll's X
 * directly, then let time run and read speeds and places.
 */
using Game.MiniGames.Pool.Race;

namespace Tests.Game.MiniGames;

public class SwimmingCompetitionTests
{
    readonly HeadlessHost host = new();
    readonly SwimmingCompetitionController race;
    readonly Swimmer player;

    public SwimmingCompetitionTests()
    {
        host.Start("SwimmingCompetition");
        race = host.Scene.Root.Get<SwimmingCompetitionController>()!;
        player = race.Swimmers.Player;
    }

    void Begin() => host.RunUntil(() => race.Power.IsActive, 20);

    [Fact]
    public void Toys_and_taps_do_nothing_before_the_start()
    {
        // The key press and the popping of the toys come before Begin on purpose: the player must
        // still be at the start and the toys still active once the race runs.
        host.Run(1);
        host.Hold(Key.Space).Run(0.1f).LetGo(Key.Space);
        foreach (var toy in race.Obstacles.Obstacles) toy.Pop();
        Begin();
        Assert.Equal(SwimmingCompetitionScene.Start, player.Node.X, 2);
        Assert.All(race.Obstacles.Obstacles, toy => Assert.True(toy.Node.Active));
        Assert.All(race.Swimmers.Enemies, enemy => Assert.InRange(enemy.Body.Velocity.X, 0.5f, 0.7f));
    }

    [Fact]
    public void The_way_behind_the_finish_counts_on()
    {
        var way = 0f;
        // The event names its swimmer, so reports about opponents leave the last share of the
        // player as it was.
        host.Find("Progress").Require<RaceProgress>().OnProgressUpdate += (swimmer, share) => way = swimmer == player ? share : way;
        // This is Finish plus one more race length. With a start of 0 and a finish of 10 it would
        // be 20, a share of 2, so the share must not be capped at 1.
        player.Node.X = 2 * SwimmingCompetitionScene.Finish - SwimmingCompetitionScene.Start;
        host.Step();
        Assert.Equal(2, way, 2);
    }

    [Fact]
    public void A_press_is_one_stroke_and_holding_brings_nothing()
    {
        Begin();
        // The key is never let go here. The speed drops from about 0.9 to 0.6 or less in the next
        // 1.5 seconds, which it would not do if holding brought new strokes.
        host.Hold(Key.Space).Run(0.05f);
        Assert.InRange(player.Body.Velocity.X, 0.9f, 1);
        host.Run(1.5f);
        Assert.InRange(player.Body.Velocity.X, 0.1f, 0.6f);
    }

    [Fact]
    public void A_toy_ahead_stops_the_doll_until_it_is_gone_and_the_next_stroke_comes()
    {
        Begin();
        // Letting go matters, as only a fresh press counts as a stroke.
        void Stroke() => host.Hold(Key.Space).Run(0.1f).LetGo(Key.Space).Run(0.1f);
        var checker = player.Node.Find("Ahead")!.Get<ObstaclesChecker>()!;
        // The limit of 60 strokes, about 12 seconds, ends the loop even if no toy is met.
        for (var i = 0; i < 60 && !checker.IsObstaclesDetected; i++) Stroke();
        var place = player.Node.X;
        host.Run(1);
        Assert.Equal(place, player.Node.X, 3);
        Stroke(); // this one taps the toy
        host.Run(0.5f);
        Assert.Equal(place, player.Node.X, 3);
        Stroke();
        Assert.True(player.Node.X > place + 0.05f);
    }

    [Fact]
    public void A_hand_shows_the_toy_in_the_way_also_to_a_child_that_taps_on_without_a_pause()
    {
        Begin();
        var (checker, isShown) = (player.Node.Find("Ahead")!.Get<ObstaclesChecker>()!, false);
        // Looks after every step and keeps a hit, because the pressed finger may be visible only
        // briefly between two taps.
        host.Stepped += () =>
            isShown |= checker.IsObstaclesDetected && host.Scene.Root.GetBelow<Finger>(inactiveToo: false) is { IsPressed: true };
        for (var i = 0; i < 60 && !isShown; i++) host.Tap(new Vector2(200, 200)).Run(0.25f);
        Assert.True(isShown);
    }

    [Fact]
    public void Whoever_never_taps_is_beaten_and_paid_ten_at_once_and_still_swims_to_the_end()
    {
        var diamonds = ResourceSystem.GetResource(ResourceType.Diamonds);
        var before = diamonds.Count;
        Begin();
        host.RunUntil(() => diamonds.Count > before, 30);
        // The payment comes while she is still on her way. The last check compares with the same
        // ten, so arriving must not pay again.
        Assert.True(player.IsSwimming);
        host.RunUntil(() => host.Scene.Root.Find("OK") != null, 20);
        Assert.Equal((before + 10, true), (diamonds.Count, player.Node.X >= SwimmingCompetitionScene.Finish));
    }

    [Fact]
    public void Beaten_opponents_swim_to_the_end()
    {
        Begin();
        // Putting her at the finish makes her the winner while the opponents are still swimming.
        player.Node.X = SwimmingCompetitionScene.Finish;
        host.Run(0.5f);
        Assert.False(player.IsSwimming);
        host.RunUntil(() => race.Swimmers.Enemies.All(one => !one.IsSwimming), 30);
        Assert.All(race.Swimmers.Enemies, enemy => Assert.True(enemy.Node.X >= SwimmingCompetitionScene.Finish));
    }
}
