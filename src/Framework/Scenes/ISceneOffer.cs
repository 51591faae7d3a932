namespace Ovra;

/// <summary>What an offer did with a transition.</summary>
public enum OfferReply : byte
{
    /// <summary>Nothing that holds it up.</summary>
    Skipped = 0,

    /// <summary>The transition now leads to the offer's own scene.</summary>
    ShownNoAds = 1,

    /// <summary>An advert covers the screen; the transition waits until it closes.</summary>
    ShowWithAds = 2,
}

/// <summary>Gets its chance between two scenes, while the screen is covered.</summary>
public interface ISceneOffer
{
    /// <summary>It will never have anything to do, and need not be listed.</summary>
    bool IsEmpty { get; }

    /// <summary>False once it has had its day: it then leaves the list.</summary>
    bool IsValid { get; }

    /// <summary>Higher ones are asked first.</summary>
    int priority { get; }

    /// <summary>True for adverts, which are asked with restraint; all others are always asked.</summary>
    bool type { get; }

    IReadOnlyCollection<string>? ScenesList { get; }

    /// <summary>The offer's own scene, if it has one.</summary>
    string? OfferScene { get; }

    OfferReply TryShow(string current_scene, string target_scene);

    bool CanBeShown(string current_scene, string target_scene);
}

public static class SceneOfferExtension
{
    /// <inheritdoc cref="SceneLoaderBase.CompleteOffer"/>
    public static void CompleteOffer(this ISceneOffer offer) => SceneLoaderBase.CompleteOffer(offer);
}
