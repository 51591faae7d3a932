namespace Game.Services;

public enum AdType { Banner, Interstitial, Rewarded }

/// <summary>
/// Where adverts would be. There are none: whoever waits for the end of one goes on at the next frame, and what an advert would pay
/// for is given without it.
/// </summary>
public static class AdsManager
{
    static SafeEvent<Action>? interstitialClosed, rewardedClosed, rewardedComplete;
    static readonly List<Action> rewarded = [];

    static AdsManager() => World.RunEnded += rewarded.Clear;

    public static event Action OnInterstitialClosed { add => interstitialClosed += value; remove => interstitialClosed -= value; }
    public static event Action OnRewardedComplete { add => rewardedComplete += value; remove => rewardedComplete -= value; }
    public static event Action OnRewardedClosed { add => rewardedClosed += value; remove => rewardedClosed -= value; }

    /// <summary>Buttons show a film badge only then.</summary>
    public static bool IsAdsEnabled(AdType type) => false;

    /// <summary>A reward can always be had.</summary>
    public static bool IsAdReady(AdType type) => type == AdType.Rewarded;

    public static bool GetBannerVisible() => false;

    public static void ShowSmallBanner() { }

    public static void HideSmallBanner() { }

    public static void RefreshSmallBannerForCurrentScene() { }

    public static void ShowInterstitial() => NextFrameCall.Add(() => interstitialClosed.Invoke());

    /// <param name="success">Called at the next frame.</param>
    /// <param name="fail">Would be called if the film was left early.</param>
    /// <returns>Whether the request was taken.</returns>
    public static bool ShowRewardedAd(Action? success, Action? fail = null)
    {
        if (success != null) rewarded.Add(success);
        NextFrameCall.AddOneTimeCall(GiveReward);
        return true;
    }

    static void GiveReward()
    {
        Action[] calls = [.. rewarded];
        rewarded.Clear();
        foreach (var call in calls) Utils.Try(call, nameof(ShowRewardedAd));
        rewardedComplete.Invoke();
        rewardedClosed.Invoke();
    }
}
