using System.Text.Json;

namespace Common.Services;

/// <summary>The settings of external companies' services, from <c>data/phone/services.json</c>, which contains no real keys.</summary>
public sealed class ServiceSettings
{
    static ServiceSettings? current;

    /// <summary>The settings; the defaults in a player's game, which lacks the file.</summary>
    public static ServiceSettings Current => current ??= Assets.Find("data/phone/services.json") is { } file
        ? JsonSerializer.Deserialize<ServiceSettings>(File.ReadAllText(file), JsonSerializerOptions.Web)!
        : new();

    public string AppMetricsKey { get; init; } = "";
    public AdsSettings Ads { get; init; } = new();
    public AttributionSettings? Attribution { get; init; }
}

/// <summary>The settings of the adverts' company. Those with a setter may change while the game runs.</summary>
public sealed class AdsSettings
{
    /// <summary>The company's identifiers. The second one is for special adverts between scenes.</summary>
    public string[] ManagerIds { get; init; } = [];
    public AdTypeFlags AllowedFormats { get; init; } = AdTypeFlags.Small | AdTypeFlags.Interstitial | AdTypeFlags.Rewarded;
    public bool IsForChildren { get; init; } = true;
    public string Consent { get; init; } = "Denied";
    public int BannerRefresh { get; init; } = 30;

    /// <summary>The memory, in megabytes, below which a device gets lighter adverts.</summary>
    public int LowerRamLimit { get; init; } = 2048;

    public float InterstitialInterval { get; set; } = 30;
    public bool IsDebugged { get; set; }
    public bool IsMuted { get; set; }
    public bool IsLight { get; set; }
    public bool AllowsInterstitialsForCheapFilms { get; set; }
    public bool ReturnsWithAdvert { get; set; }
    public Dictionary<string, string> Extras { get; } = [];

    /// <summary>The real time of the last advert between scenes. The next one comes an interval later at the earliest.</summary>
    public double LastInterstitial { get; private set; } = double.NegativeInfinity;

    public void RestartInterval() => LastInterstitial = Time.RealNow;
}

/// <summary>The settings of the company that finds out where players come from.</summary>
public sealed class AttributionSettings
{
    public string AndroidKey { get; init; } = "";
    public string iOSKey { get; init; } = "";
    public string AppStoreType { get; init; } = "";
    public bool ChildrenTargetAudience { get; set; } = true;

    /// <summary>Whether the company is told what adverts earn.</summary>
    public bool IsIrldEnabled { get; init; } = true;
    public bool SendAttributionInfo { get; init; } = true;

    // The following settings are for the company's own library, which isn't part of this project.
    public bool IsFirstNetworkIrldEnabled { get; init; }
    public bool IsSecondNetworkIrldEnabled { get; init; }
    public bool SendIOSValidationIapInfo { get; init; }
    public bool IsSkadEnabled { get; init; }
    public bool SendInstallerName { get; init; }
    public bool IsConsentRequired { get; init; }
}
