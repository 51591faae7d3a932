using System.Text.Json;

namespace Common.Services;

/// <summary>What companies want to know of the game, from <c>data/phone/services.json</c>. Their keys have no value there.</summary>
public sealed class ServiceSettings
{
    static ServiceSettings? current;

    static ServiceSettings() => World.RunEnded += () => current = null;

    /// <summary>A player's game lacks the file, and needs none of it.</summary>
    public static ServiceSettings Current => current ??= Assets.Find("data/phone/services.json") is { } file
        ? JsonSerializer.Deserialize<ServiceSettings>(File.ReadAllText(file), JsonSerializerOptions.Web)!
        : new();

    public string AppMetricsKey { get; init; } = "";
    public AdsSettings Ads { get; init; } = new();
    public AttributionSettings? Attribution { get; init; }
}

/// <summary>For the adverts' company. What can be set may change while the game runs.</summary>
public sealed class AdsSettings
{
    /// <summary>A second one is asked for special adverts between scenes.</summary>
    public string[] ManagerIds { get; init; } = [];
    public AdTypeFlags AllowedFormats { get; init; } = AdTypeFlags.Small | AdTypeFlags.Interstitial | AdTypeFlags.Rewarded;
    public bool IsForChildren { get; init; } = true;
    public string Consent { get; init; } = "Denied";
    public int BannerRefresh { get; init; } = 30;

    /// <summary>Computers with less memory, in megabytes, get adverts that cost less.</summary>
    public int LowerRamLimit { get; init; } = 2048;

    public float InterstitialInterval { get; set; } = 30;
    public bool IsDebugged { get; set; }
    public bool IsMuted { get; set; }
    public bool IsLight { get; set; }
    public bool AllowsInterstitialsForCheapFilms { get; set; }
    public bool ReturnsWithAdvert { get; set; }
    public Dictionary<string, string> Extras { get; } = [];

    /// <summary>In real time. The next advert between scenes comes an interval later.</summary>
    public double LastInterstitial { get; private set; } = double.NegativeInfinity;

    public void RestartInterval() => LastInterstitial = Time.RealNow;
}

/// <summary>For the company that finds out where players come from.</summary>
public sealed class AttributionSettings
{
    public string AndroidKey { get; init; } = "";
    public string iOSKey { get; init; } = "";
    public string AppStoreType { get; init; } = "";
    public bool ChildrenTargetAudience { get; set; } = true;

    /// <summary>The company learns what adverts bring.</summary>
    public bool IsIrldEnabled { get; init; } = true;
    public bool SendAttributionInfo { get; init; } = true;

    // What follows is for the company's own program, which nobody has here.
    public bool IsFirstNetworkIrldEnabled { get; init; }
    public bool IsSecondNetworkIrldEnabled { get; init; }
    public bool SendIOSValidationIapInfo { get; init; }
    public bool IsSkadEnabled { get; init; }
    public bool SendInstallerName { get; init; }
    public bool IsConsentRequired { get; init; }
}
