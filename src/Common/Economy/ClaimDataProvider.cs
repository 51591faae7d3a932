using System.Globalization;

namespace Common.Economy;

/// <summary>Stores when a gift was last taken, and tells when there is another. All times are those of the player's clock.</summary>
/// <param name="key">The beginning of the record's keys in the preferences.</param>
/// <param name="next">Returns the time at which the next gift is ready, for the time of the last claim.</param>
/// <param name="shortWait">
/// The seconds that replace the wait while <see cref="ClaimDataProvider.AreWaitsShort"/> is on, for developers.
/// </param>
public sealed class ClaimRecord(string key, Func<DateTime, DateTime> next, int shortWait)
{
    const string Format = "MM/dd/yyyy HH:mm:ss";

    /// <summary>
    /// The time of the last claim, to the second; <see cref="DateTime.MinValue"/> if none is stored or readable. A time in the future
    /// counts as now, so that nobody waits longer than after a claim when the clock was turned back.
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

    /// <summary>The number of the last day's gift, for gifts that are counted; 0 before the first.</summary>
    public int LastClaimedDay
    {
        get => Math.Max(0, Preferences.GetInt(key + "_LAST_CLAIM_DAY"));
        set => Preferences.SetInt(key + "_LAST_CLAIM_DAY", value);
    }

    public bool IsReady => WallClock.Now > NextClaimDateTime;

    /// <summary>The remaining wait as hours, minutes and seconds, without whole days.</summary>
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
/// The two gifts for players who come back: the free one, a day after the last, and the calendar's, from the next midnight on.
/// </summary>
public static class ClaimDataProvider
{
    public static ClaimRecord DefaultClaimDataProvider { get; } = new("DefaultDataProvider", last => last.AddHours(24), shortWait: 30);
    public static ClaimRecord SubscribeClaimDataProvider { get; } = new("SubscribeDataProvider",
        last => last.Date.AddDays(1), shortWait: 5);

    /// <summary>Shortens all waits, so that developers see a month of presents in minutes.</summary>
    public static bool AreWaitsShort { get; set; }

    public static bool IsRewardReady => SubscribeClaimDataProvider.IsReady || DefaultClaimDataProvider.IsReady;
}
