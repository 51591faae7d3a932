namespace Common.Services;

/// <summary>
/// Shows adverts. A desktop has none: whatever an advert would pay for is given without it, in the next frame. In phone mode, adverts are
/// ready five seconds after the start. A request's callback is always called, and never before the request has returned.
/// </summary>
public static class AdsManager
{
    const float SecondsToCreation = 5;
    const string LastActiveNetwork = nameof(LastActiveNetwork);

    static SafeEvent<Action<string?>>? initialized;
    static SafeEvent<Action<bool>>? adsEnabled;
    static SafeEvent<Action>? bannerShown, bannerHidden, interstitialShown, interstitialClosed, rewardedShown,
        rewardedClosed, rewardedComplete;
    static readonly List<Action> onSuccess = [], onFail = [];
    static AdType visible;

    /// <summary>The source of adverts; null until it is ready.</summary>
    public static IMediationManager? current { get; private set; }

    /// <summary>The source of the adverts for <see cref="PremiumInterAdOffer"/>.</summary>
    public static IMediationManager? promo { get; private set; }

    public static BaseBannerLifecycle? bannerLifecycle { get; internal set; }

    /// <summary>Creates the company's source of adverts for one of its identifiers.</summary>
    public static Func<AdTypeFlags, IMediationManager>? Build { get; set; }

    static AdsSettings Settings => ServiceSettings.Current.Ads;

    /// <summary>The adverts are ready, or the argument tells the error. Late subscribers are called at once.</summary>
    public static event Action<string?> onCASManagerInitialized
    {
        add
        {
            if (current == null) initialized += value;
            else value(null);
        }
        remove => initialized -= value;
    }

    /// <summary>Tells whether there are more than the fewest adverts.</summary>
    public static event Action<bool> OnAdsEnabled { add => adsEnabled += value; remove => adsEnabled -= value; }
    public static event Action OnBannerShown { add => bannerShown += value; remove => bannerShown -= value; }
    public static event Action OnBannerHidden { add => bannerHidden += value; remove => bannerHidden -= value; }
    public static event Action OnInterstitialShown { add => interstitialShown += value; remove => interstitialShown -= value; }
    public static event Action OnInterstitialClosed { add => interstitialClosed += value; remove => interstitialClosed -= value; }
    public static event Action OnRewardedShown { add => rewardedShown += value; remove => rewardedShown -= value; }
    public static event Action OnRewardedComplete { add => rewardedComplete += value; remove => rewardedComplete -= value; }
    public static event Action OnRewardedClosed { add => rewardedClosed += value; remove => rewardedClosed -= value; }

    /// <summary>Prepares the adverts at start-up.</summary>
    internal static void AwakeManager()
    {
        Phone.OnBegan += () =>
        {
            OvraDebug.ADS.SetEnabled(Settings.IsDebugged);
            _ = new SmallBannerLifecycle();
            DelayedCallHandler.DelayedCallScaled(CreateManager, SecondsToCreation);
        };
        Phone.OnEnded += Stop;
    }

    /// <summary>Creates the sources of adverts. If that fails, there are no adverts.</summary>
    internal static void CreateManager()
    {
        if (current != null || !Phone.IsOn) return;
        if (OvraSettings.settings.interstitial_ad_startup_delay) Settings.RestartInterval();
        Settings.AllowsInterstitialsForCheapFilms = true;
        Settings.IsLight = GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20 < Settings.LowerRamLimit;
        (Settings.Extras["data_processing"], Settings.Extras["advertiser_tracking"]) = ("LDU", Settings.Consent == "Denied" ? "0" : "1");
        var supported = AdsInterop.InitAndGetAd(Settings.AllowedFormats, OvraSettings.settings.minimum_ads);
        try
        {
            current = MakeManager(supported & Settings.AllowedFormats);
        }
        catch (Exception exception)
        {
            OvraDebug.ADS.Exception("Initialization", exception);
            initialized.Invoke(exception.Message);
            return;
        }
        current.Happened += Take;
        AdsInterop.OnEnabledAdsChanged += CallEnabledAdsChanged;
        AdsInterop.OnMuteSoundsChanged += CallMuteSoundsChanged;
        AdsInterop.isChildrenAudience = Settings.IsForChildren;
        Settings.ReturnsWithAdvert = !Settings.IsForChildren;
        bannerLifecycle?.RestoreImpression();
        if (supported.HasFlag(AdTypeFlags.Interstitial) && Settings.ManagerIds.Length > 1) promo = MakeManager(AdTypeFlags.Interstitial);
        promo?.Happened += news =>
        {
            if (news.Moment is AdMoment.Closed or AdMoment.FailedToShow) Take(news);
        };
        initialized.Invoke(null);
        initialized = null;
    }

    static IMediationManager MakeManager(AdTypeFlags kinds) => Build?.Invoke(kinds) ?? new PlaceholderAds(Settings, kinds);

    static void Stop()
    {
        bannerLifecycle?.Hide();
        current?.Dispose();
        promo?.Dispose();
        (current, promo, AdsInterop.isChildrenAudience) = (null, null, false);
        AdsInterop.OnEnabledAdsChanged -= CallEnabledAdsChanged;
        AdsInterop.OnMuteSoundsChanged -= CallMuteSoundsChanged;
        if (AdsInterop.isFullscreenAdVisible) Take(new(visible, AdMoment.FailedToShow, "There are no adverts any more"));
    }

    /// <summary>Whether all these kinds of adverts are switched on.</summary>
    public static bool IsAdsEnabled(AdTypeFlags kinds) => (AdsInterop.enabledAds & kinds) == kinds;

    /// <summary>
    /// Whether an advert can be shown. Rewarded ones are always ready where films are switched off, because the reward is then given
    /// without one.
    /// </summary>
    public static bool IsAdReady(AdType type) =>
        (type == AdType.Rewarded && !IsAdsEnabled(AdTypeFlags.Rewarded)) || current?.IsReady(type) == true;

    /// <summary>Whether any advert fills the screen, not only a rewarded film.</summary>
    public static bool IsDisplayedRewardedVideo => AdsInterop.isFullscreenAdVisible;

    public static bool GetBannerVisible() => bannerLifecycle?.visibleNow == true;

    public static AdPosition GetAdPos() => current?.BannerPosition ?? AdPosition.BottomCenter;

    public static Vector2 GetBannerSizeInPX() => current?.BannerSize ?? default;

    /// <summary>Returns the network that has shown the last advert of a type, even if that was in an earlier run.</summary>
    public static string GetInfoLastActiveAd(AdType type) => Preferences.GetString(LastActiveNetwork + type);

    /// <summary>Shows the banner until the end of the scene, whatever the scene's own rule is.</summary>
    public static void ShowSmallBanner() => bannerLifecycle?.Show();

    public static void ShowSmallBanner(AdPosition position)
    {
        SetBannerPosition(position);
        ShowSmallBanner();
    }

    public static void HideSmallBanner() => bannerLifecycle?.Hide();

    public static void SetBannerPosition(AdPosition position) => bannerLifecycle?.SetPositionInternal(position);

    /// <summary>Returns to the scene's own rule for the banner.</summary>
    public static void RefreshSmallBannerForCurrentScene() => bannerLifecycle?.RefreshForCurrentScene();

    internal static void SetBannerActiveInternal(bool isActive)
    {
        (isActive && current != null ? bannerShown : bannerHidden).Invoke();
        current?.IsBannerVisible = isActive;
    }

    public static void ResetLastInterstitialTime() => Settings.RestartInterval();

    public static void ShowInterstitial()
    {
        if (!Phone.IsOn || !ShowInternal(AdType.Interstitial, current)) NextFrameCall.Add(() => interstitialClosed.Invoke());
    }

    /// <returns>Whether the request was taken.</returns>
    public static bool ShowRewardedVideoAd() => ShowRewardedAd(null);

    /// <summary>
    /// Shows a rewarded film; one of the two callbacks is called later. If a film runs already, it counts for this request, too. If another
    /// advert fills the screen, the request is refused.
    /// </summary>
    /// <returns>Whether the request was taken.</returns>
    public static bool ShowRewardedAd(Action? success, Action? fail = null)
    {
        if (AdsInterop.isFullscreenAdVisible && visible != AdType.Rewarded)
        {
            OvraDebug.ADS.Warning("Rewarded video ad refused: another advert fills the screen.");
            if (fail != null) NextFrameCall.Add(fail);
            return false;
        }
        var isTaken = AdsInterop.isFullscreenAdVisible || ShowInternal(AdType.Rewarded, current);
        if (isTaken && success != null) onSuccess.Add(success);
        if (fail != null) onFail.Add(fail);
        if (!isTaken) NextFrameCall.Add(() => CallbackRewardFail("Not ready"));
        return isTaken;
    }

    /// <summary>Shows an advert that fills the screen. Returns true if a callback will report its end.</summary>
    internal static bool ShowInternal(AdType type, IMediationManager? manager)
    {
        if (type == AdType.Banner) return false;
        if (AdsInterop.isFullscreenAdVisible)
        {
            OvraDebug.ADS.Error($"Show {type} failed: Fullscreen Ad already visible");
            return true;
        }
        if (type == AdType.Rewarded && !IsAdsEnabled(AdTypeFlags.Rewarded))
        {
            NextFrameCall.AddOneTimeCall(CallbackRewardCompleted);
            NextFrameCall.AddOneTimeCall(CallbackRewardClosed);
            return true;
        }
        if (manager?.IsReady(type) != true)
        {
            OvraDebug.ADS.Warning($"Show {type} failed{(manager == null ? ": Ads Manager bridge not created" : ". Ad not ready.")}");
            return false;
        }
        (visible, AdsInterop.isFullscreenAdVisible) = (type, true);
        (type == AdType.Rewarded ? rewardedShown : interstitialShown).Invoke();
        OvraDebug.ADS.Log($"Call Show {type}");
        manager.Show(type);
        return true;
    }

    static void Take(AdNews news)
    {
        if (news is { Type: AdType.Banner, Moment: AdMoment.Impression }) OvraDebug.ADS.Log("Callback Banner Ad Shown");
        switch (news)
        {
            case { Impression: { } seen }:
                var network = seen.Creative == "" ? seen.Network : $"{seen.Network}({seen.Creative})";
                Preferences.SetString(LastActiveNetwork + news.Type, network);
                break;
            case { Type: AdType.Banner, Moment: AdMoment.FailedToLoad }:
                OvraDebug.ADS.Log("Callback Banner Ad Failed to Show with error: " + news.Error);
                break;
            case { Type: AdType.Interstitial, Moment: AdMoment.Closed }: CallbackInterstitialClosed(); break;
            case { Type: AdType.Interstitial, Moment: AdMoment.FailedToShow }: CallbackInterstitialFail(news.Error); break;
            case { Type: AdType.Rewarded, Moment: AdMoment.Completed }: CallbackRewardCompleted(); break;
            case { Type: AdType.Rewarded, Moment: AdMoment.Closed }: CallbackRewardClosed(); break;
            case { Type: AdType.Rewarded, Moment: AdMoment.FailedToShow }: CallbackRewardFail(news.Error); break;
        }
    }

    static void CallbackRewardCompleted()
    {
        OvraDebug.ADS.Log("Callback Rewarded Ad Completed");
        CallOnce(onSuccess, onFail);
        rewardedComplete.Invoke();
    }

    /// <summary>
    /// Handles the end of a film. One that was left early counts as failed. A change of scenes that waits for the film goes on last.
    /// </summary>
    static void CallbackRewardClosed()
    {
        OvraDebug.ADS.Log("Callback Rewarded Ad Closed");
        if (Phone.IsOn) Settings.RestartInterval();
        CallOnce(onFail, onSuccess);
        rewardedClosed.Invoke();
        AdsInterop.isFullscreenAdVisible = false;
    }

    static void CallbackRewardFail(string error)
    {
        OvraDebug.ADS.Warning("Rewarded Ad Failed to Show: " + error);
        AdsInterop.isFullscreenAdVisible = false;
        CallOnce(onFail, onSuccess);
        rewardedClosed.Invoke();
    }

    static void CallbackInterstitialClosed()
    {
        OvraDebug.ADS.Log("Callback Interstitial Ad Closed");
        interstitialClosed.Invoke();
        AdsInterop.isFullscreenAdVisible = false;
    }

    static void CallbackInterstitialFail(string error)
    {
        OvraDebug.ADS.Warning("Interstitial Ad Failed to Show: " + error);
        AdsInterop.isFullscreenAdVisible = false;
        interstitialClosed.Invoke();
    }

    static void CallOnce(List<Action> calls, List<Action> dropped)
    {
        Action[] now = [.. calls];
        calls.Clear();
        dropped.Clear();
        foreach (var call in now) Utils.Try(call, nameof(ShowRewardedAd));
    }

    static void CallEnabledAdsChanged(AdTypeFlags flags)
    {
        OvraDebug.ADS.Log($"Call Enabled Ads Changed to {flags}");
        foreach (var type in Enum.GetValues<AdType>()) current?.Enable(type, flags.HasFlag((AdTypeFlags)(1 << (int)type)));
        adsEnabled.Invoke(AdsInterop.AllowAdditionalAd);
    }

    static void CallMuteSoundsChanged(bool mute)
    {
        OvraDebug.ADS.Log($"Call Mute Sounds Changed to {mute}");
        Settings.IsMuted = mute;
    }
}
