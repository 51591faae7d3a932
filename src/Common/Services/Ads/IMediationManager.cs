namespace Common.Services;

/// <summary>The numbers are those of the companies.</summary>
public enum AdType { Banner = 0, Interstitial = 1, Rewarded = 2 }

public enum AdPosition
{
    TopCenter, TopLeft, TopRight, BottomCenter, BottomLeft, BottomRight, MiddleCenter, MiddleLeft,
    MiddleRight, Undefined
}

public enum AdMoment { Loaded, FailedToLoad, Impression, FailedToShow, Clicked, Completed, Closed }

/// <summary>Who has shown an advert, and what it brings: dollars for a thousand times.</summary>
public sealed record AdImpression(string Network, string Creative = "", double Cpm = 0);

/// <param name="Error">Of what failed.</param>
public readonly record struct AdNews(AdType Type, AdMoment Moment, string Error = "", AdImpression? Impression = null)
{
    /// <summary>The error of a company that has no advert at present.</summary>
    public const string NoFill = "No fill";
}

/// <summary>A company's program that loads adverts of several others and shows them.</summary>
public interface IMediationManager : IDisposable
{
    event Action<AdNews> Happened;

    bool IsReady(AdType type);

    /// <summary>A full-screen one. Its end, or its failure, is told.</summary>
    void Show(AdType type);

    void Enable(AdType type, bool isEnabled);

    AdPosition BannerPosition { get; set; }

    bool IsBannerVisible { get; set; }

    /// <summary>In pixels of the screen.</summary>
    Vector2 BannerSize { get; }

    void TryOpenDebugger();
}
