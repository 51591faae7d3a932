using System.Globalization;

namespace Spares.Infrastructure;

/// <summary>Stores the date of the player's last reward.</summary>
public static class TimeUtils
{
    const string LastRewardDate = "LastRewardDate";

    static readonly DateTime defaultDate = new(2020, 1, 30);

    public static DateTime GetCurrentDate() => WallClock.Now;

    /// <summary>The stored date, or one long past if there is none or it can't be read.</summary>
    public static DateTime GetSavedDate() => Read(LastRewardDate) ?? defaultDate;

    public static void SaveDate(DateTime date) => Write(LastRewardDate, date, "d");

    public static void SaveCurrentDay() => Write(LastRewardDate, WallClock.Now.Date.AddHours(12));

    /// <summary>The whole days between two dates; negative when the first date is the earlier one.</summary>
    public static int GetDaysSince(DateTime date1, DateTime date2) => (date1 - date2).Days;

    public static double GetMinutesSince(DateTime date1, DateTime date2) => (date1 - date2).TotalMinutes;

    internal static DateTime? Read(string key) =>
        DateTime.TryParse(Preferences.GetString(key), CultureInfo.CurrentCulture, out var date) ? date : null;

    /// <summary>Stores a date in the format of the program's culture.</summary>
    internal static void Write(string key, DateTime date, string format = "G")
    {
        Preferences.SetString(key, date.ToString(format, CultureInfo.CurrentCulture));
        Preferences.Save();
    }
}
