using System.Reflection;

namespace Ovra;

public partial class SceneLoaderBase
{
    static List<ISceneOffer>? offers_list;

    /// <summary>
    /// The priority of the only offer that may still show an advert to children: adverts for them are chosen before the fade.
    /// </summary>
    static int priority;

    /// <summary>All offers, lowest priority first; null if there was never one.</summary>
    public static IReadOnlyList<ISceneOffer>? OffersList() => offers_list;

    public static void AddOffer(ISceneOffer offer)
    {
        if (offer.IsEmpty || Offers().Contains(offer)) return;
        Offers().Add(offer);
        Offers().Sort(SortByPriority);
        LogOffer("Add Scene Offer: ", offer);
    }

    public static void RemoveOffer(ISceneOffer? offer)
    {
        if (offer == null || offers_list?.Remove(offer) != true) return;
        LogOffer("Remove Scene Offer: ", offer);
    }

    public static void RemoveOffers<T>()
    {
        foreach (var offer in offers_list?.Where(offer => offer is T).Reverse().ToList() ?? []) RemoveOffer(offer);
    }

    public static T? FindOffer<T>() => Offers().OfType<T>().FirstOrDefault();

    /// <summary>
    /// Goes on when the scene of an offer is complete: to the scene to which the player was going, or back to the scene in front of which
    /// the offer was shown.
    /// </summary>
    internal static void CompleteOffer(ISceneOffer offer)
    {
        if (transition_handler is { } running)
        {
            if (running is SimulationTransitionOffersHandler) suspended_scene = null;
            running.CompleteOffer(offer);
            return;
        }
        OvraDebug.SceneLoader.Log("Complete Offer and continue load: " + suspended_scene);
        SwitchToScene(suspended_scene ?? "");
    }

    /// <summary>Asks the offers, highest priority first, until one redirects the transition or shows an advert.</summary>
    internal static OfferReply CheckAllOffers(string current_scene, string target_scene)
    {
        suspended_scene = null;
        var reply = OfferReply.Skipped;
        OvraDebug.SceneLoader.Log("Check Scene Offers " + (Offers().Count == 0 ? "skipped, offers not found" : "found: " + Offers().Count));
        foreach (var offer in ValidOffers())
        {
            Utils.Try(() => reply = MayAsk(offer, current_scene, target_scene)
                ? offer.TryShow(current_scene, target_scene) : OfferReply.Skipped, "offer");
            if (reply == OfferReply.Skipped) continue;
            if (reply == OfferReply.ShownNoAds) suspended_scene = target_scene;
            LogOffer(reply == OfferReply.ShownNoAds ? $"Scene Offer redirect to {GetTargetSceneName()}: " : "Scene Offer Shown with Ads: ",
                offer);
            break;
        }
        if (target_scene != transition_simulation && Offers().TrueForAll(offer => offer.OfferScene != current_scene))
            previous_scene = current_scene;
        if (reply == OfferReply.Skipped) OvraDebug.SceneLoader.Log("All Offers are checked and skipped");
        return reply;
    }

    static bool MayAsk(ISceneOffer offer, string current_scene, string target_scene) =>
        !offer.type || (!AdsInterop.isChildrenAudience && offer.CanBeShown(current_scene, target_scene)) || offer.priority == priority;

    /// <summary>
    /// The kind of cover for the next transition. Adverts have negative priorities, and a picture fills the screen for them; all others use
    /// the plain fade.
    /// </summary>
    static FadeType GetFadeType()
    {
        if (!AdsInterop.isChildrenAudience) return FadeType.Standard;
        var (current, target) = (GetCurrentSceneName(), "");
        priority = ValidOffers().Find(offer => offer.type && offer.CanBeShown(current, target))?.priority ?? 0;
        return priority < 0 ? FadeType.FillAmount : FadeType.Standard;
    }

    /// <summary>A copy of the list, highest priority first. Offers that are over are removed from the list.</summary>
    static List<ISceneOffer> ValidOffers()
    {
        foreach (var offer in Offers().Where(offer => !offer.IsValid).ToList())
        {
            LogOffer("Check Scene Offers removed invalid: ", offer);
            Offers().Remove(offer);
        }
        return [.. Offers().AsEnumerable().Reverse()];
    }

    static List<ISceneOffer> Offers()
    {
        if (offers_list != null) return offers_list;
        offers_list = [];
        foreach (var type in AwakeStatic.Programs.SelectMany(program => program.GetTypes()))
            if (type.GetCustomAttribute<InitializeSceneOfferAttribute>() != null) Utils.Try(() => AddMarked(type), "create offer");
        offers_list.Sort(SortByPriority);
        OvraDebug.SceneLoader.Log("Initialize Scene Offers count: " + offers_list.Count);
        return offers_list;
    }

    static void AddMarked(Type type)
    {
        if (Activator.CreateInstance(type) is not ISceneOffer offer)
            OvraDebug.SceneLoader.Error($"Offer {type.FullName} are not ISceneOffer");
        else if (!offer.IsEmpty) offers_list!.Add(offer);
    }

    static int SortByPriority(ISceneOffer one, ISceneOffer other) => one.priority.CompareTo(other.priority);

    static void LogOffer(string message, ISceneOffer offer) =>
        OvraDebug.SceneLoader.Log($"{message}{offer.GetType().Name}:{offer.OfferScene}");
}
