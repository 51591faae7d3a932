using System.Globalization;

namespace Game.Reception.Seasons;

/// <summary>What was found today. Tomorrow all of it is there again.</summary>
public static class ItemSave
{
    const string ItemKey = "CollectItemKeys", TimeKey = "ResetTimeKey";
    const char Separator = '|';

    public static void Save(string id)
    {
        ForgetYesterday();
        Preferences.SetString(ItemKey, Preferences.HasKey(ItemKey) ? Preferences.GetString(ItemKey) + Separator + id : id);
        Preferences.Save();
    }

    /// <summary>True for what can still be found.</summary>
    public static bool Check(string id)
    {
        ForgetYesterday();
        return !Preferences.GetString(ItemKey).Split(Separator).Contains(id);
    }

    /// <summary>A day that can't be read counts as another one.</summary>
    static void ForgetYesterday()
    {
        var isToday = DateTime.TryParse(Preferences.GetString(TimeKey), CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind,
            out var day) && day.Date == WallClock.Now.Date;
        if (!isToday) ResetDay();
    }

    public static void ResetDay()
    {
        DeletePrefsAfterEvent();
        Preferences.SetString(TimeKey, WallClock.Now.ToString("O", CultureInfo.InvariantCulture));
        Preferences.Save();
    }

    public static void DeletePrefsAfterEvent() => Preferences.DeleteKey(ItemKey);
}
