namespace Tests.Common.Economy;

public class ClaimTests
{
    static readonly DateTime evening = new(2026, 12, 18, 23, 0, 0);

    static ClaimRecord Free => ClaimDataProvider.DefaultClaimDataProvider;
    static ClaimRecord Calendar => ClaimDataProvider.SubscribeClaimDataProvider;

    /// <summary>Both presents are taken at eleven in the evening.</summary>
    public ClaimTests()
    {
        _ = new HeadlessHost(day: evening);
        WallClock.GoTo(evening);
        Assert.True(Free.IsReady && Calendar.IsReady);
        Free.LastClaimDateTime = Calendar.LastClaimDateTime = evening;
    }

    [Theory]
    [InlineData(0, false, "24:00:00", false, "01:00:00")]
    [InlineData(1, false, "23:59:59", false, "00:59:59")]
    [InlineData(3600, false, "23:00:00", false, "00:00:00")]
    [InlineData(3601, false, "22:59:59", true, "")]
    [InlineData(86401, true, "", true, "")]
    [InlineData(-2 * 86400, false, "00:00:00", false, "01:00:00")] // the clock was set back by two days; only the hours are shown
    public void Each_present_has_its_own_clock(int seconds, bool freeReady, string freeLeft, bool calendarReady, string calendarLeft)
    {
        WallClock.GoTo(evening.AddSeconds(seconds));
        Assert.Equal((freeReady, calendarReady, freeReady || calendarReady),
            (Free.IsReady, Calendar.IsReady, ClaimDataProvider.IsRewardReady));
        Assert.Equal((freeLeft.Replace("24:", "00:"), calendarLeft), (Free.TimeLeft, Calendar.TimeLeft));
    }

    [Fact]
    public void Developers_need_not_wait_long()
    {
        ClaimDataProvider.AreWaitsShort = true;
        WallClock.GoTo(evening.AddSeconds(6));
        Assert.Equal((false, true), (Free.IsReady, Calendar.IsReady));
        WallClock.GoTo(evening.AddSeconds(31));
        Assert.True(Free.IsReady);
    }

    /// <summary>A wrong date is stored if the clock was wrong when the present was taken, or if the player's data are damaged.</summary>
    [Theory]
    [InlineData(2)]
    [InlineData(10000)]
    public void No_date_locks_a_present_for_longer_than_a_day(int days)
    {
        WallClock.GoTo(evening.AddDays(-days));
        Assert.False(Free.IsReady || Calendar.IsReady);
        WallClock.GoTo(evening.AddDays(-days).AddHours(25));
        Assert.True(Free.IsReady && Calendar.IsReady);
        Preferences.SetString("SubscribeDataProvider_LAST_CLAIM_DATE", "yesterday");
        Assert.True(Calendar.IsReady);
    }
}
