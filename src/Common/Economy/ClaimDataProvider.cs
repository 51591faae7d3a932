using System.Globalization;

namespace Common.Economy;

/// <summary>When a gift was last taken, and from when on there is another. All times are those of the player's clock.</summary>
/// <param name="key">The beginning of its names in the player's data.</param>
/// <param name="next">Until then it is locked after a claim.</param>
/// <param name="shortWait">The seconds for which developers wait instead, if they want to.</param>
public sealed class ClaimRecord(string key, Func<DateTime, DateTime> next, int shortWait)
{
    const string Format = "MM/dd/yyyy HH:mm:ss";

    /// <summary>
    /// To the second. The earliest date there is, if none was stored or it can't be read. After the clock was turned back it is now: nobody
    /// waits longer than after a claim.
    /// </summary>
    public DateTime LastClaimDateTime
    {
        get
        {
            if (!DateTime.TryParse(Preferences.GetString(key + "_LAST_CLAIM_DATE"), CultureInfo.InvariantCulture, out var date))
                return DateTime.MinValue;
            if (date > WallClock.Now) LastClaimDateTime = date = WallClock.Now;
            return date;
        }
        set => Preferences.SetString(key + "_LAST_CLAIM_DATE", value.ToString(Format, CultureInfo.InvariantCulture));
    }

    public DateTime NextClaimDateTime =>
        ClaimDataProvider.AreWaitsShort ? LastClaimDateTime.AddSeconds(shortWait) : next(LastClaimDateTime);

    /// <summary>Of gifts that are counted; 0 before the first.</summary>
    public int LastClaimedDay
    {
        get => Math.Max(0, Preferences.GetInt(key + "_LAST_CLAIM_DAY"));
        set => Preferences.SetInt(key + "_LAST_CLAIM_DAY", value);
    }

    public bool IsReady => WallClock.Now > NextClaimDateTime;

    /// <summary>What is left to wait as hours, minutes and seconds; whole days are not told.</summary>
    public string TimeLeft
    {
        get
        {
            var left = NextClaimDateTime - WallClock.Now;
            return left < TimeSpan.Zero ? "" : left.ToString(@"hh\:mm\:ss", CultureInfo.InvariantCulture);
        }
    }
}

/// <summary>
/// The two gifts for those who come back: the free one, a day after the last, and the calendar's, from the next midnight on.
/// </summary>
public static class ClaimDataProvider
{
    static ClaimDataProvider() => World.RunEnded += () => AreWaitsShort = false;

    public static ClaimRecord DefaultClaimDataProvider { get; } = new("DefaultDataProvider", last => last.AddHours(24), shortWait: 30);
    public static ClaimRecord SubscribeClaimDataProvider { get; } = new("SubscribeDataProvider",
        last => last.Date.AddDays(1), shortWait: 5);

    /// <summary>A developer sees a month of presents in minutes.</summary>
    public static bool AreWaitsShort { get; set; }

    public static bool IsRewardReady => SubscribeClaimDataProvider.IsReady || DefaultClaimDataProvider.IsReady;
}
