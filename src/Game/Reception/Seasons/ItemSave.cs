using System.Globalization;

namespace Game.Reception.Seasons;

/// <summary>Stores which of a feast's things were found today. Tomorrow all of them are there again.</summary>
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

    /// <summary>True for a thing that can still be found today.</summary>
    public static bool Check(string id)
    {
        ForgetYesterday();
        return !Preferences.GetString(ItemKey).Split(Separator).Contains(id);
    }

    /// <summary>Clears the list when its stored day is another one than today, or can't be read.</summary>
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
