using Walks;

namespace Tests.Game;

public class WalkThroughTests
{
    public static TheoryData<string> Games => [.. WalkThrough.Names];

    /// <summary>The child plays from the floor to the reward and back, by the mouse alone, on a screen that is a little narrower.</summary>
    [Theory, MemberData(nameof(Games))]
    public void A_child_plays_it_to_the_end(string game)
    {
        var walk = WalkThrough.Of(game);
        var report = walk.Run(walk.Begin(height: 800));
        Assert.True(report.IsGood, report.ToString());
    }

    /// <summary>On a slow computer a child carries its doll just as far, and isn't led past the place again and again.</summary>
    [Theory, InlineData("accessories"), InlineData("classic")]
    public void A_child_plays_it_to_the_end_with_few_pictures_a_second(string game)
    {
        var walk = WalkThrough.Of(game);
        var child = walk.Begin();
        child.Host.FrameSeconds = 1 / 12f;
        var report = walk.Run(child);
        Assert.True(report.IsGood, report.ToString());
    }

    /// <summary>What comes naturally is done otherwise than the hand shows it, and has to lead on, too.</summary>
    [Theory, InlineData("egg-painting", Habit.Pulls, 1)]
    public void A_child_with_a_habit_plays_it_to_the_end(string game, Habit habit, int seed)
    {
        var walk = WalkThrough.Of(game);
        var child = walk.Begin(seed, habit: habit);
        Player.DressDolls(seed);
        var report = walk.RunRound(child);
        Assert.True(report.IsGood, report.ToString());
    }

    /// <summary>Wild play must harm neither the game nor the next one. The child plays in Russian.</summary>
    [Theory, MemberData(nameof(Games))]
    public void A_tireless_child_spoils_nothing(string game)
    {
        var walk = WalkThrough.Of(game);
        var child = walk.Begin();
        Player.Speaks(child.Host, Languages.Language.Russian);
        var report = walk.RunTireless(child, minutes: 5);
        Assert.True(report.IsGood, report.ToString());
    }

    /// <summary>Small children tap everything twice. In these games the second tap would hit what the first one has brought.</summary>
    [Theory]
    [InlineData("first-play", 0.16f), InlineData("customize", 0.08f), InlineData("visitor", 0.25f), InlineData("nails", 0.12f)]
    [InlineData("cauldron", 0.4f), InlineData("halloween-drink", 0.16f), InlineData("pumpkin", 0.25f)]
    [InlineData("collections", 0.12f), InlineData("massage", 0.25f)]
    public void A_double_tap_is_one_tap(string game, float pause)
    {
        var walk = WalkThrough.Of(game);
        var (child, wasDown) = (walk.Begin(), false);
        child.Host.Stepped += () =>
        {
            if (wasDown && !Pointer.IsDown) TapAgain();
            wasDown = Pointer.IsDown;
        };
        var report = walk.Run(child);
        Assert.True(report.IsGood, report.ToString());

        void TapAgain()
        {
            Pass(pause);
            Pointer.Press(Pointer.Position);
            Pass(0.1f);
            Pointer.Release(Pointer.Position);
            Pass(0.05f);
        }

        static void Pass(float seconds)
        {
            for (var end = Time.RealNow + seconds; Time.RealNow < end;) World.Step(1 / 60f);
        }
    }

    /// <summary>
    /// Whoever copies the hand gets to the end, without a choice of its own. So does a later child at the same computer, where the games
    /// with a lesson have taught somebody already.
    /// </summary>
    [Theory]
    [InlineData("accessories"), InlineData("barber", 2), InlineData("bonsai"), InlineData("clothes", 2), InlineData("coffee")]
    [InlineData("cosmetics"), InlineData("halloween-drink"), InlineData("make-up", 2), InlineData("nails", 2), InlineData("perfume")]
    [InlineData("popcorn"), InlineData("rock-garden"), InlineData("soda"), InlineData("sweets")]
    public void The_hand_leads_to_the_end(string game, int visits = 1)
    {
        var walk = WalkThrough.Of(game);
        for (var child = walk.Begin(); visits > 0; visits--)
        {
            var report = walk.RunAfterHand(child);
            Assert.True(report.IsGood, report.ToString());
        }
    }
}
