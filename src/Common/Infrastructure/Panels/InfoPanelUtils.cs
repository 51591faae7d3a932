using System.Globalization;

namespace Common.Infrastructure;

/// <summary>News are shown at most once a day, counted from when the player closed them.</summary>
public static class InfoPanelUtils
{
    public const string PREFS_DATE_TIME_KEY = "Info_Panel_Showed_Time";
    const string Format = "MM/dd/yyyy HH:mm:ss";
    static readonly TimeSpan DelayToShow = TimeSpan.FromDays(1);

    /// <summary>Also when the stored time makes no sense.</summary>
    public static bool IsCanShowed() =>
        !DateTime.TryParseExact(Preferences.GetString(PREFS_DATE_TIME_KEY), Format, CultureInfo.InvariantCulture,
            DateTimeStyles.None, out var closed)
        || WallClock.Now - closed >= DelayToShow;

    public static void RegisterAsViewed()
    {
        Preferences.SetString(PREFS_DATE_TIME_KEY, WallClock.Now.ToString(Format, CultureInfo.InvariantCulture));
        Preferences.Save();
    }
}
