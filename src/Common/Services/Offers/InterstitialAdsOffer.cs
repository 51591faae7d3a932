/*
 * Supplies the scenes after which the inherited CanBeShown refuses an advert; the check for a
 * ready advert and the showing stay in InterstitialAdsBaseOffer.
 */
namespace Common.Services;

/// <summary>Shows adverts after every scene except these.</summary>
[InitializeSceneOffer]
public sealed class InterstitialAdsOffer : InterstitialAdsBaseOffer
{
    static readonly HashSet<string> not_allowed_interstitial =
        [nameof(Scenes.MainMenu), nameof(Scenes.VideoPlayer), nameof(Scenes.RateMeScene), nameof(Scenes.AddressablesLoader)];

    public override IReadOnlyCollection<string> ScenesList => not_allowed_interstitial;
}
