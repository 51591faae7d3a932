namespace Game.Services;

/// <summary>What several events tell.</summary>
public static class AnalyticsBase
{
    public const string AVATAR_NAME_BUY_KEY = "avatar_name_buy";

    /// <summary>The doll that is sent into a cabinet.</summary>
    public static void SaveAvatarNameBuy(DollTypeBuy kind) => Preferences.SetString(AVATAR_NAME_BUY_KEY, kind.ToString());

    public static string GetAvatarNameBuy() => Preferences.GetString(AVATAR_NAME_BUY_KEY, "default");
}
