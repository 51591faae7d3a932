using System.Globalization;

namespace Common.Infrastructure;

/// <summary>Remembers when the player closed the news, which show at most once a day.</summary>
public static class InfoPanelUtils
{
    public const string PREFS_DATE_TIME_KEY = "Info_Panel_Showed_Time";
    const string Format = "MM/dd/yyyy HH:mm:ss";
    static readonly TimeSpan DelayToShow = TimeSpan.FromDays(1);

    /// <summary>Whether a day has passed since the news were closed, or the stored time can't be read.</summary>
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
