namespace Common.Services;

/// <summary>Shows adverts between scenes. Their company decides how often; a desktop has none.</summary>
public abstract class InterstitialAdsBaseOffer : ISceneOffer
{
    public virtual int priority => -300;
    public virtual bool type => true;
    public virtual bool IsEmpty => false;
    public bool IsValid => true;
    public string? OfferScene => null;

    public abstract IReadOnlyCollection<string> ScenesList { get; }

    protected virtual IMediationManager? Manager => AdsManager.current;

    public virtual bool CanBeShown(string current_scene, string target_scene) =>
        current_scene != SceneLoaderBase.zero_scene && !ScenesList.Contains(current_scene) && AdsManager.IsAdReady(AdType.Interstitial);

    /// <summary>Shows the advert. The change of scenes waits until it is closed.</summary>
    public virtual OfferReply TryShow(string current_scene, string target_scene)
    {
        if (Manager == null || !AdsManager.ShowInternal(AdType.Interstitial, Manager)) return OfferReply.Skipped;
        OnShow(current_scene);
        return OfferReply.ShowWithAds;
    }

    protected virtual void OnShow(string current_scene) { }
}
