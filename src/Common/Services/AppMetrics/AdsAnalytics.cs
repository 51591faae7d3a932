/*
 * Listens to two sources: AdsManager tells when an advert is to be shown, and the mediation
 * manager tells what became of it. Take keeps the counts and the loaded marks, and the Show
 * methods report from them. The manager exists only after its start, so Subscribe waits for that,
 * while OnDisable removes all the handlers, whether or not they were added.
 */
namespace Common.Services.AppMetrics;

/// <summary>Counts adverts: how many were loaded, seen and missing, and what they earned.</summary>
sealed class AdsAnalytics : Component
{
    /// <summary>
    /// Both arrays are indexed by the number of AdType, 0 to 2, so a further type needs longer
    /// ones.
    /// </summary>
    readonly int[] numbers = new int[3];
    readonly bool[] isLoaded = new bool[3];
    IMediationManager? _manager;
    bool _isShowBanner;

    protected override void OnEnable()
    {
        AdsManager.onCASManagerInitialized += Subscribe;
        FBRController.OnRemoteLoadingDone += BeginSession;
        Phone.OnEnded += Destroy;
    }

    protected override void OnDisable()
    {
        AdsManager.onCASManagerInitialized -= Subscribe;
        FBRController.OnRemoteLoadingDone -= BeginSession;
        Phone.OnEnded -= Destroy;
        AdsManager.OnBannerShown -= ShowBanner;
        AdsManager.OnInterstitialShown -= ShowInterstitial;
        AdsManager.OnRewardedShown -= ShowRewarded;
        _manager?.Happened -= Take;
    }

    void BeginSession()
    {
        // Removes itself, so that remote settings loaded again don't begin another session.
        FBRController.OnRemoteLoadingDone -= BeginSession;
        AnalyticsManager.ReportEvent("new_session");
    }

    void Subscribe(string? error)
    {
        AdsManager.onCASManagerInitialized -= Subscribe;
        if (AdsManager.current == null) return;
        _manager = AdsManager.current;
        _manager.Happened += Take;
        AdsManager.OnBannerShown += ShowBanner;
        AdsManager.OnInterstitialShown += ShowInterstitial;
        AdsManager.OnRewardedShown += ShowRewarded;
    }

    void Take(AdNews news)
    {
        var type = (int)news.Type;
        switch (news.Moment)
        {
            case AdMoment.Loaded:
                isLoaded[type] = true;
                numbers[type]++;
                if (news.Type != AdType.Banner) break;
                // A newly loaded banner counts as not yet reported. If the banner is on the screen
                // already, no new showing may follow, so it is reported here.
                _isShowBanner = false;
                if (AdsManager.GetBannerVisible()) ShowBanner();
                break;
            case AdMoment.FailedToLoad:
                // A banner loses its mark at any error, but a full-screen advert only if the
                // network has none.
                if (news.Type == AdType.Banner || news.Error == AdNews.NoFill) isLoaded[type] = false;
                if (news.Error == AdNews.NoFill) Report("no_fill", news.Type.ToString());
                break;
            case AdMoment.Closed when news.Type != AdType.Banner:
                Report(news.Type == AdType.Rewarded ? "after_reward" : "after_inter", numbers[type]);
                break;
            case AdMoment.Impression when news.Impression != null: AnalyticsManager.ReportAdRevenue(news.Type, news.Impression); break;
        }
    }

    void ShowBanner()
    {
        // Reports a loaded banner once, however often it is hidden and shown, until the next one
        // loads.
        if (!isLoaded[(int)AdType.Banner] || _isShowBanner) return;
        _isShowBanner = true;
        Report("show_banner", numbers[(int)AdType.Banner]);
    }

    void ShowInterstitial() => Report(isLoaded[(int)AdType.Interstitial] ? "before_inter" : "no_inter", numbers[(int)AdType.Interstitial]);

    void ShowRewarded() => Report(isLoaded[(int)AdType.Rewarded] ? "before_reward" : "no_reward", numbers[(int)AdType.Rewarded]);

    static void Report(string what, object value) => AnalyticsManager.ReportEvent("ads_counter", new() { [what] = value.ToString()! });
}
