namespace Common.Services;

/// <summary>Values that several events report.</summary>
public static class AnalyticsBase
{
    public const string AVATAR_NAME_BUY_KEY = "avatar_name_buy";

    static readonly Dictionary<string, int> locationStartCount = [];

    /// <summary>Remembers the kind of the doll that is sent into a cabinet.</summary>
    public static void SaveAvatarNameBuy(DollTypeBuy kind) => Preferences.SetString(AVATAR_NAME_BUY_KEY, kind.ToString());

    public static string GetAvatarNameBuy() => Preferences.GetString(AVATAR_NAME_BUY_KEY, "default");

    /// <summary>Returns how often the place was entered in this run.</summary>
    public static int GetLocationCount(string location) => locationStartCount.GetValueOrDefault(location);

    public static int IncreaseLocationCount(string location) => locationStartCount[location] = GetLocationCount(location) + 1;
}
