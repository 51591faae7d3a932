namespace Common.Services;

/// <summary>Shows special adverts after the scenes of its list. The list is empty, so the offer is never used.</summary>
[InitializeSceneOffer]
public sealed class PremiumInterAdOffer : InterstitialAdsBaseOffer
{
    static readonly HashSet<string> showInterAfterScenes = [];

    public override int priority => -290;
    public override bool IsEmpty => ScenesList.Count == 0;
    public override IReadOnlyCollection<string> ScenesList => showInterAfterScenes;
    protected override IMediationManager? Manager => AdsManager.promo;

    public override bool CanBeShown(string current_scene, string target_scene) =>
        current_scene != SceneLoaderBase.zero_scene && ScenesList.Contains(current_scene);

    public override OfferReply TryShow(string current_scene, string target_scene) =>
        CanBeShown(current_scene, target_scene) ? base.TryShow(current_scene, target_scene) : OfferReply.Skipped;
}
