/*
 * Plays the water aerobics game headlessly and checks its stages, bubbles, clock and payment. The
 * constructor starts the scene and finds the process, the gesture system and the stage clock, so
 * each test has a fresh game. Bubbles appear after a while, hence many tests first run until one
 * exists or is ready; others call Produce to get one at a known place. Taps are counted through
 * OnInteraction, where only the Click action adds to the sum. The two tests of stage data need no
 * bubbles and work on the providers directly.
 */
using Game.MiniGames.Pool.Aerobics;

namespace Tests.Game.MiniGames;

public class WaterAerobicsTests
{
    readonly HeadlessHost host = new();
    readonly GameProcess process;
    readonly GestureSystem gestures;
    readonly StageClock clock;

    public WaterAerobicsTests()
    {
        host.Start("WaterAerobics");
        process = host.Scene.Root.Get<GameProcess>()!;
        gestures = host.Find("Gestures").Require<GestureSystem>();
        clock = host.Scene.Root.Get<StageClock>()!;
    }

    static int Diamonds => ResourceSystem.GetResource(ResourceType.Diamonds).Count;

    /// <summary>
    /// The samples lie on both sides of the border between Default and Timer, 0.69 and 0.71. A
    /// share of 1, the upper end, must still give Fun.
    /// </summary>
    [Theory]
    [InlineData(0.69f, "Default")]
    [InlineData(0.71f, "Timer")]
    [InlineData(0.85f, "Wrong")]
    [InlineData(1f, "Fun")]
    public void The_last_kind_takes_what_the_others_leave(float share, string kind) =>
        Assert.Equal(kind, GameStageDataProvider.Usual.GetStageData(0).KindFor(share).ToString());

    [Fact]
    public void The_game_to_try_out_has_a_hundred_stages()
    {
        var (stages, isOver) = (new GameStagesSwitcher(GameStageDataProvider.Debug), false);
        // This event alone ends the loop below, so it has to be subscribed before the first
        // switch.
        stages.OnAllStagesCompleted += () => isOver = true;
        while (!isOver) stages.SwitchStage();
        Assert.Equal(100, stages.StagesCompleted);
    }

    [Fact]
    public void Who_taps_a_bubble_that_still_grows_has_tapped_it()
    {
        // A tenth of a second after it appears the bubble is still growing, which the check of
        // IsReady below confirms.
        host.RunUntil(() => gestures.Gestures.Any(), 20).Run(0.1f);
        var (bubble, taps) = (gestures.Gestures.First(), 0);
        gestures.OnInteraction += info => taps += info.InteractionAction == InteractionAction.Click ? 1 : 0;
        // Both taps come too early and count 0 for now. Half a second later they have become a
        // single click: the tap is remembered, and the second adds nothing.
        for (var i = 0; i < 2; i++) host.Tap(HeadlessHost.PlaceOf(bubble.Node));
        Assert.Equal((false, 0), (bubble.IsReady, taps));
        host.Run(0.5f);
        Assert.Equal(1, taps);
    }

    [Fact]
    public void A_finger_that_strokes_over_a_bubble_pops_it_and_a_mouse_that_only_points_does_not()
    {
        host.RunUntil(() => gestures.Gestures.Any(bubble => bubble.IsReady), 20);
        var (place, taps) = (HeadlessHost.PlaceOf(gestures.Gestures.First(bubble => bubble.IsReady).Node), 0);
        gestures.OnInteraction += info => taps += info.InteractionAction == InteractionAction.Click ? 1 : 0;
        var beside = place + new Vector2(0, 250);
        // Moves without a press, as a mouse does, so crossing the bubble must not count. The next
        // stroke takes the same way with the finger down and gives one click.
        host.Move(place).Move(beside);
        Assert.Equal(0, taps);
        host.Press(beside).Move(place).Release(place);
        Assert.Equal(1, taps);
    }

    [Fact]
    public void A_bubble_that_comes_up_under_a_resting_finger_stays()
    {
        host.RunUntil(() => gestures.Gestures.Any(), 20);
        var (place, taps) = (new Vector2(9, -2.2f), 0);
        gestures.OnInteraction += info => taps += info.InteractionAction == InteractionAction.Click ? 1 : 0;
        // The finger goes down before the bubble exists and stays there for two seconds, so the
        // bubble grows ready beneath it without being entered by a stroke.
        host.Press(Camera.Main!.ToScreen(place)).Run(0.1f);
        gestures.Produce(place);
        host.Run(2);
        Assert.Equal(0, taps);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Bubbles_from_one_place_leave_each_other_uncovered(bool isFirstTapped)
    {
        for (var i = 0; i < 3; i++)
        {
            gestures.Produce(new(9, -2.2f)); // no others come so far to the side
            host.Run(1.6f);
            // Popping one after the second bubble frees a place before the third comes. Of three
            // bubbles two are then left, otherwise all three.
            if (i == 1 && isFirstTapped) host.Tap(HeadlessHost.PlaceOf(gestures.Gestures.First().Node)).Run(0.7f);
        }
        var places = gestures.Gestures.Select(one => one.Node.WorldPosition).Where(place => place.X > 8).ToArray();
        Assert.Equal(isFirstTapped ? 2 : 3, places.Length);
        // Each place is also compared with itself, which gives 0, so that distance is let through.
        // Between two bubbles 1.7 would fail and 1.8 passes.
        Assert.All(places, place => Assert.All(places, other => Assert.False(Vector2.Distance(place, other) is > 0 and < 1.8f)));
    }

    [Fact]
    public void The_ring_of_a_bubble_changes_its_color_and_sparks_run_back_along_it()
    {
        host.RunUntil(() => gestures.Gestures.Any(one => one.IsReady), 20);
        var bubble = gestures.Gestures.First(one => one.IsReady).Node;
        var (ring, sparks) = (bubble.Find("Ring")!.Require<Line>(), bubble.Find("Sparks")!);
        var color = ring.Tint;
        // Two moments of one run: after 1.25 seconds the color is unchanged and the sparks are on
        // the negative side; after 3.75 seconds the color is another and they are on the positive
        // side.
        host.Run(1.25f);
        Assert.Equal(color, ring.Tint);
        Assert.InRange(sparks.X, -1.07f, -0.5f);
        host.Run(2.5f);
        Assert.NotEqual(color, ring.Tint);
        Assert.InRange(sparks.X, 0.5f, 1.07f);
    }

    [Fact]
    public void A_full_bar_pays_five_and_after_the_dance_the_next_stage_has_its_whole_time()
    {
        host.Run(10);
        var before = Diamonds;
        clock.AddTime(); // the clock still runs when the stage ends
        host.Run(0.1f);
        // The bar goes from 0.95 to 1.05, beyond full, and is then set to 1 once more. Five
        // diamonds in total show that the stage is paid once.
        process.ProgressBar.CurrentProgress = 0.95f;
        process.ProgressBar.CurrentProgress += 0.1f;
        process.ProgressBar.CurrentProgress = 1;
        Assert.Equal(before + 5, Diamonds);
        host.Run(1);
        // An exact comparison: one second into the dance neither the countdown nor the bonus added
        // before may have changed the full time.
        Assert.Equal(StageClock.Seconds, process.Timer.CurrentTime);
        Assert.Empty(gestures.Gestures);
        host.RunUntil(() => process.Timer.IsActive, 10);
        Assert.Equal((0, 1), (process.ProgressBar.CurrentProgress, process.Stages.StagesCompleted));
    }

    [Fact]
    public void A_bonus_adds_five_seconds_within_half_a_second()
    {
        host.Run(10);
        var time = process.Timer.CurrentTime;
        clock.AddTime();
        host.Run(0.5f);
        // The clock stands still while the bonus is added. Had it run on for the half second, the
        // gain would be 4.5, outside the tolerance of 0.1.
        Assert.Equal(time + 5, process.Timer.CurrentTime, 0.1f);
        time = process.Timer.CurrentTime;
        clock.AddTime();
        host.Run(0.2f);
        // The second bonus comes 0.2 seconds after the first, while that one is still being added.
        // Neither may be lost, so the sum is 10.
        clock.AddTime();
        host.Run(0.5f);
        Assert.Equal(time + 10, process.Timer.CurrentTime, 0.1f);
    }

    [Fact]
    public void When_nobody_taps_the_time_runs_out_and_nothing_is_paid()
    {
        var before = Diamonds;
        host.RunUntil(() => host.Scene.Root.Find("OK") != null, 40);
        // Two more seconds with the panel open would reveal a late payment.
        host.Run(2);
        Assert.Equal(before, Diamonds);
        Assert.Equal(0, process.ProgressBar.CurrentProgress);
    }
}
