namespace Ovra;

/// <summary>The reply of an offer to a transition.</summary>
public enum OfferReply : byte
{
    /// <summary>The offer doesn't interrupt the transition.</summary>
    Skipped = 0,

    /// <summary>The transition now leads to the offer's own scene.</summary>
    ShownNoAds = 1,

    /// <summary>An advert covers the screen; the transition waits until it closes.</summary>
    ShowWithAds = 2,
}

/// <summary>Code that may act between two scenes, while the screen is covered.</summary>
public interface ISceneOffer
{
    /// <summary>True if the offer will never do anything, so that it isn't listed.</summary>
    bool IsEmpty { get; }

    /// <summary>False once the offer is over; it is then removed from the list.</summary>
    bool IsValid { get; }

    /// <summary>Offers with a higher priority are asked first.</summary>
    int priority { get; }

    /// <summary>True for adverts, which aren't asked at every transition; all others always are.</summary>
    bool type { get; }

    IReadOnlyCollection<string>? ScenesList { get; }

    /// <summary>The name of the offer's own scene, or null.</summary>
    string? OfferScene { get; }

    OfferReply TryShow(string current_scene, string target_scene);

    bool CanBeShown(string current_scene, string target_scene);
}

public static class SceneOfferExtension
{
    /// <inheritdoc cref="SceneLoaderBase.CompleteOffer"/>
    public static void CompleteOffer(this ISceneOffer offer) => SceneLoaderBase.CompleteOffer(offer);
}
