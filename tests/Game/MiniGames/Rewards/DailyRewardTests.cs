using Game.MiniGames.Rewards.Daily;

namespace Tests.Game.MiniGames.Rewards;

public class DailyRewardTests
{
    readonly HeadlessHost host = new(day: new(2027, 3, 1));

    static ClaimRecord Calendar => ClaimDataProvider.SubscribeClaimDataProvider;

    static int Diamonds => ResourceSystem.GetResource(ResourceType.Diamonds).Count;

    RewardPanel[] Panels => [.. host.Scene.Root.AllBelow<RewardPanel>()];

    Node Card(RewardType type) => host.Find(type + "Card");

    string CountOn(RewardType type) => Card(type).Find("Count")!.Require<Label>().Text;

    void Open(int lastDay)
    {
        if (lastDay > 0) (Calendar.LastClaimedDay, Calendar.LastClaimDateTime) = (lastDay, WallClock.Now.AddDays(-1));
        host.Start("DailyReward").Run(1.2f);
    }

    void Take(int place) => host.Tap(HeadlessHost.PlaceOf(Panels[place].Node.Find("Balloon")!));

    [Theory]
    [InlineData(0, 1, 0, 0)]
    [InlineData(1, 1, 0, 0)]
    [InlineData(5, 1, 1040, 4)]
    [InlineData(30, 31, 0, 0)]
    [InlineData(35, 31, 1040, 4)]
    public void The_way_is_full_up_to_the_last_day(int lastDay, int firstPanel, int ruby, int fullSlots)
    {
        Open(lastDay);
        Assert.Equal(Enumerable.Range(firstPanel, 30), Panels.Select(panel => panel.Day));
        Assert.Equal(ruby, host.Find("Ruby").X, 1f);
        Assert.Equal(fullSlots, host.Find("Way").Children.Count(slot => slot.Name.StartsWith("full") && slot.Active));
    }

    /// <summary>The page turns at once, but all rewards must fly from the place of the balloon.</summary>
    [Fact]
    public void The_thirtieth_day_brings_balls_one_kind_after_the_other_and_turns_the_page()
    {
        BannersStash.AddToStash(Rarity.Rare, 1);
        Open(29);
        Take(29);
        Assert.Equal((30, 31), (Calendar.LastClaimedDay, Panels[0].Day));
        host.Run(0.1f);
        Assert.Equal((true, "x0", false),
            (Card(RewardType.CommonBall).Active, CountOn(RewardType.CommonBall), Card(RewardType.RareBall).Active));
        host.Run(0.3f);
        Assert.Equal((true, "x1"), (Card(RewardType.RareBall).Active, CountOn(RewardType.RareBall)));
        host.Run(0.95f);
        Assert.Equal(("x2", "x1"), (CountOn(RewardType.CommonBall), CountOn(RewardType.RareBall)));
        host.Run(0.3f);
        Assert.Equal("x4", CountOn(RewardType.RareBall));
        Assert.False(Card(RewardType.UncommonBall).Active);
        host.Run(1.2f);
        Assert.False(Card(RewardType.CommonBall).Active || Card(RewardType.RareBall).Active);
        Take(0);
        Assert.Equal(30, Calendar.LastClaimedDay);
        Assert.InRange(HeadlessHost.PlaceOf(Panels[0].Node).X, 0, Screen.Width);
    }

    /// <summary>The player has the calendar open at midnight, and then while the clock is set back.</summary>
    [Fact]
    public void The_next_balloon_opens_at_midnight()
    {
        WallClock.GoTo(new(2027, 3, 1, 23, 59, 55));
        Open(0);
        Take(0);
        Take(1);
        Assert.Equal(1, Calendar.LastClaimedDay);
        host.Run(5);
        Take(1);
        Assert.Equal(2, Calendar.LastClaimedDay);
        WallClock.GoTo(new(1999, 1, 1));
        host.Run(0.1f);
        Take(2);
        WallClock.GoTo(new(1999, 1, 2, 0, 0, 1));
        host.Run(0.5f);
        Take(2);
        Assert.Equal(3, Calendar.LastClaimedDay);
    }

    [Fact]
    public void The_free_present_pays_once_a_day()
    {
        Open(0);
        var before = Diamonds;
        host.Tap("FreeReward").Tap("FreeReward").Run(0.2f).Tap("FreeReward");
        Assert.Equal(before + 10, Diamonds);
        Assert.StartsWith("23:59:5", host.Find("Present").Find("Timer")!.GetBelow<Label>()!.Text);
        WallClock.GoTo(WallClock.Now.AddHours(24));
        host.Run(0.1f).Drag("FreeReward", "Day5"); // pulled open
        Assert.Equal(before + 20, Diamonds);
    }

    /// <summary>The balloon of the day was scrolled out of sight.</summary>
    [Fact]
    public void The_hand_leads_to_the_balloon_then_to_the_present_and_on()
    {
        Open(4);
        host.Drag(new Vector2(1200, 60), new(300, 60)).Run(CommonIndents.HintAppearDelay + 1.5f);
        Assert.InRange(HeadlessHost.PlaceOf(Panels[4].Node).X, Screen.Width / 3, Screen.Width);
        var child = new Walks.Child(host, 1) { FollowsOnlyHand = true };
        child.PlayAlong(() => Calendar.LastClaimedDay == 5);
        Assert.True(ClaimDataProvider.IsRewardReady);
        child.PlayAlong(() => host.Scene.Name == "ReceptionFloor_1");
        Assert.False(ClaimDataProvider.IsRewardReady);
    }

    /// <summary>
    /// The calendar opens by itself only once in a run, never at the player's first start, and not again on a day whose present was taken.
    /// </summary>
    [Theory]
    [InlineData(false, false, "DailyReward")]
    [InlineData(false, true, "ReceptionFloor_1")]
    [InlineData(true, false, "ReceptionFloor_1")]
    public void The_presents_show_themselves_on_the_way_in(bool isFirstLaunch, bool isTaken, string first)
    {
        if (isTaken) ClaimDataProvider.SubscribeClaimDataProvider.LastClaimDateTime = WallClock.Now;
        CustomAnalyticsService.SetFirstApplicationLaunch(isFirstLaunch);
        void Play(string to) => host.Start("MainMenu").Run(5).Tap("Play").RunUntil(() => host.Scene.Name == to, 60, to).Run(1.5f);
        Play(first);
        if (first == "DailyReward") host.Tap("Home").RunUntil(() => host.Scene.Name == "ReceptionFloor_1", 60, "the floor");
        Play("ReceptionFloor_1");
    }

    [Fact]
    public void A_table_with_a_wrong_day_is_refused() =>
        Assert.Contains("Wrong data in array",
            Assert.Throws<InvalidDataException>(() => RewardData.Check([new(1, []), new(3, [])])).Message);
}
