namespace Common.Services;

/// <summary>The types of adverts. The numbers are those that the companies use.</summary>
public enum AdType { Banner = 0, Interstitial = 1, Rewarded = 2 }

public enum AdPosition
{
    TopCenter, TopLeft, TopRight, BottomCenter, BottomLeft, BottomRight, MiddleCenter, MiddleLeft,
    MiddleRight, Undefined
}

public enum AdMoment { Loaded, FailedToLoad, Impression, FailedToShow, Clicked, Completed, Closed }

/// <summary>The network that has shown an advert, and what it earns: dollars for a thousand views.</summary>
public sealed record AdImpression(string Network, string Creative = "", double Cpm = 0);

/// <param name="Error">The error, if something has failed.</param>
public readonly record struct AdNews(AdType Type, AdMoment Moment, string Error = "", AdImpression? Impression = null)
{
    /// <summary>The error of a network that has no advert at present.</summary>
    public const string NoFill = "No fill";
}

/// <summary>A company's library that loads adverts of several networks and shows them.</summary>
public interface IMediationManager : IDisposable
{
    event Action<AdNews> Happened;

    bool IsReady(AdType type);

    /// <summary>Shows an advert that fills the screen. Its end or failure is reported by <see cref="Happened"/>.</summary>
    void Show(AdType type);

    void Enable(AdType type, bool isEnabled);

    AdPosition BannerPosition { get; set; }

    bool IsBannerVisible { get; set; }

    /// <summary>The banner's size in pixels of the screen.</summary>
    Vector2 BannerSize { get; }

    void TryOpenDebugger();
}
