using System.Globalization;

namespace Spares.Infrastructure;

/// <summary>Remembers when the player was last rewarded.</summary>
public static class TimeUtils
{
    const string LastRewardDate = "LastRewardDate";

    static readonly DateTime defaultDate = new(2020, 1, 30);

    public static DateTime GetCurrentDate() => WallClock.Now;

    /// <summary>A day long past when none was saved, or none that makes sense.</summary>
    public static DateTime GetSavedDate() => Read(LastRewardDate) ?? defaultDate;

    public static void SaveDate(DateTime date) => Write(LastRewardDate, date, "d");

    public static void SaveCurrentDay() => Write(LastRewardDate, WallClock.Now.Date.AddHours(12));

    /// <summary>Whole days; negative when the first date is the earlier one.</summary>
    public static int GetDaysSince(DateTime date1, DateTime date2) => (date1 - date2).Days;

    public static double GetMinutesSince(DateTime date1, DateTime date2) => (date1 - date2).TotalMinutes;

    internal static DateTime? Read(string key) =>
        DateTime.TryParse(Preferences.GetString(key), CultureInfo.CurrentCulture, out var date) ? date : null;

    /// <summary>As the program's culture writes dates.</summary>
    internal static void Write(string key, DateTime date, string format = "G")
    {
        Preferences.SetString(key, date.ToString(format, CultureInfo.CurrentCulture));
        Preferences.Save();
    }
}
