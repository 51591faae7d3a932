using System.Reflection;

namespace Ovra;

public static class ConstSettings
{
    public const string FrameworkVersion = "7.11.0";

    /// <summary>The program's version as one number: 2.14.3 is 2143.</summary>
    public static uint GetVersionNumber() => GetVersionNumber(Assembly.GetEntryAssembly()?.GetName().Version?.ToString(3));

    public static uint GetVersionNumber(string? version) =>
        uint.TryParse(string.Concat((version ?? "").Where(char.IsAsciiDigit)), out var number) ? number : 1;

    /// <summary>The name of this game in a phone's store.</summary>
    public static string GetApplicationAlias() => Assembly.GetEntryAssembly()?.GetName().Name ?? "";

    /// <summary>The address of a game's page in the phone's store; empty on a desktop.</summary>
    public static string GetMarketURL(string app_alias)
    {
        if (app_alias.Length > 1) return Phone.IsOn ? "market://details?id=" + app_alias : "";
        Log.Error("ConstSettings: GetMarketURL( app_alias ) is empty");
        return "";
    }

    /// <summary>
    /// The address of a game's page in the phone's store, with parameters that tell the store from where the player comes.
    /// </summary>
    public static string GetUTMLink(string app_alias, string utm_source, string utm_medium = "", string utm_campaign = "")
    {
        var link = GetMarketURL(app_alias);
        if (link == "" || utm_source == "") return link;
        link += "&referrer=utm_source%3D" + utm_source;
        if (utm_medium != "") link += "%26utm_medium%3D" + utm_medium;
        return utm_campaign == "" ? link : link + "%26utm_campaign%3D" + utm_campaign;
    }

    public static string GetApplicationMarketURL() => GetUTMLink(GetApplicationAlias(), "OpenSelf", "ovra_referral");

    /// <summary>
    /// The address of another game's icon in our storage. The alias comes from outside, so only letters, digits and harmless signs are
    /// accepted.
    /// </summary>
    public static string? GetStorageIconPath(string? alias)
    {
        var name = string.Concat((alias ?? "").TakeWhile(c => c != '/').Where(c => char.IsAsciiLetterOrDigit(c) || c is '.' or '-'))
            .Trim('.');
        return name == "" ? null : DataFolder.PathOf($"OvraPromo/{name}.png");
    }
}
