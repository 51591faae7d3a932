using System.Text.Json;

namespace Spares.Framework;

/// <summary>
/// The record of this game in a phone's store. The store's newest answer is kept for two days; before the first one, the record that comes
/// with the game is used. A desktop has neither store nor record.
/// </summary>
public sealed record ApplicationInfo
{
    const string fileName = "AppStoreInfo.json", updateTimeStampPref = "AppStoreInfoUpdateTime";
    const int DaysToKeep = 2;

    static ApplicationInfo? current;
    static ApplicationInfoLoader? loader;

    public string artworkUrl100 { get; init; } = "";
    public string[] ipadScreenshotUrls { get; init; } = [];
    public string trackName { get; init; } = "";
    public string description { get; init; } = "";
    public string trackId { get; init; } = "";
    public string artistId { get; init; } = "";
    public string version { get; init; } = "";
    public string bundleId { get; init; } = "";
    public bool updateDisabled { get; init; }

    public static ApplicationInfo? GetCurrent()
    {
        if (current != null) return current;
        current = SafeFile.Read(fileName, bytes => JsonSerializer.Deserialize<ApplicationInfo>(bytes)).Value;
        return current ??= Phone.IsOn ? GetCurrentFromResources(StorePlatform.Android) : null;
    }

    public static ApplicationInfo? GetCurrentFromResources(StorePlatform platform)
    {
        if (Assets.Find($"data/phone/{platform}AppStoreInfo.json") is not { } file) return null;
        ApplicationInfo? read = null;
        Utils.Try(() => read = JsonSerializer.Deserialize<ApplicationInfo>(File.ReadAllBytes(file)), "Read AppStore Info from Resources");
        return current = read ?? current;
    }

    /// <summary>
    /// Asks the store for the record. While the last answer is fresh, it calls back at once; several calls at the same time get one answer.
    /// </summary>
    public static void UpdateCurrent(Action<ApplicationInfo?> result, bool force = false)
    {
        if (loader == null && (!Phone.IsOn || (!force && !Utils.HasTimePassed(updateTimeStampPref, DaysToKeep))))
        {
            result(GetCurrent());
            return;
        }
        if (loader != null)
        {
            loader.OnLoaded += result;
            return;
        }
        loader = new(StorePlatform.Android);
        loader.OnLoaded += result;
        loader.OnLoaded += OnCurrentInfoUpdated;
        loader.LoadAppInfo(ApplicationInfoLoader.GetAndroidAppInfoURL(ConstSettings.GetApplicationAlias(), Languages.Language.English));
    }

    static void OnCurrentInfoUpdated(ApplicationInfo? info)
    {
        loader = null;
        if (info == null) return;
        current = info with { bundleId = ConstSettings.GetApplicationAlias() };
        Utils.SetCurrentTimeToPref(updateTimeStampPref);
        Utils.Try(() => SafeFile.Write(fileName, JsonSerializer.SerializeToUtf8Bytes(current)), "Save Curren Application info to cache");
    }
}
