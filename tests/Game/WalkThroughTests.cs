using Walks;

namespace Tests.Game;

public class WalkThroughTests
{
    public static TheoryData<string> Games => [.. WalkThrough.Names];

    /// <summary>The child plays from the floor to the reward and back, by the mouse alone.</summary>
    [Theory, MemberData(nameof(Games))]
    public void A_child_plays_it_to_the_end(string game)
    {
        var walk = WalkThrough.Of(game);
        var report = walk.Run(walk.Begin());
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

    /// <summary>Whoever copies the hand gets to the end, without a choice of its own.</summary>
    [Theory]
    [InlineData("accessories"), InlineData("barber"), InlineData("bonsai"), InlineData("clothes"), InlineData("coffee")]
    [InlineData("cosmetics"), InlineData("halloween-drink"), InlineData("make-up"), InlineData("perfume"), InlineData("popcorn")]
    [InlineData("rock-garden"), InlineData("soda"), InlineData("sweets")]
    public void The_hand_leads_to_the_end(string game)
    {
        var walk = WalkThrough.Of(game);
        var report = walk.RunAfterHand(walk.Begin());
        Assert.True(report.IsGood, report.ToString());
    }
}
