namespace Tests.Common.Services;

/// <summary>Adverts that a test ends as it likes.</summary>
sealed class FakeAds : IMediationManager
{
    public event Action<AdNews>? Happened;

    public HashSet<AdType> Ready { get; } = [AdType.Interstitial, AdType.Rewarded];
    public AdPosition BannerPosition { get; set; }
    public bool IsBannerVisible { get; set; }
    public Vector2 BannerSize => new(320, 50);

    public bool IsReady(AdType type) => Ready.Contains(type);

    public void Show(AdType type) { }

    public void Enable(AdType type, bool isEnabled) { }

    public void TryOpenDebugger() { }

    public void Dispose() { }

    public void Tell(AdType type, params AdMoment[] moments)
    {
        foreach (var moment in moments) Happened?.Invoke(new(type, moment, "by the test"));
    }

    /// <summary>Starts the game as on a phone, and waits for six seconds.</summary>
    public static FakeAds Begin(HeadlessHost host)
    {
        var ads = new FakeAds();
        AdsManager.Build = kinds => kinds == AdTypeFlags.Interstitial ? new FakeAds() : ads;
        Phone.SwitchOn(true);
        host.Run(6);
        return ads;
    }
}
