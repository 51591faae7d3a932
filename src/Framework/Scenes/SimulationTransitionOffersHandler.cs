/*
 * Shows an offer's scene as a visit in front of the current one, within a single transition that
 * keeps running throughout. Steps covers the screen and asks the offers; if one has redirected
 * target_scene, ShowOffer opens that scene and polls isOfferOver, which CompleteOffer sets. The
 * callback then runs behind the cover.
 */
namespace Ovra;

/// <summary>
/// Covers the screen and asks the offers like a change of scenes, but the scene stays. An offer's own scene is shown in front of it until
/// the offer is complete.
/// </summary>
public sealed class SimulationTransitionOffersHandler : TransitionHandler
{
    readonly string transition_name;
    readonly Action? screen_changed;
    bool isOfferOver;

    public SimulationTransitionOffersHandler(string transition_name, Action? screen_changed, float duration, FadeType fade_type)
        : base(transition_name, duration, fade_type)
    {
        (this.transition_name, this.screen_changed) = (transition_name, screen_changed);
        (visible_loading_ui, fade_color) = (false, Color.Black);
    }

    protected override IEnumerator Steps()
    {
        yield return Cover();
        // With the simulation scene as destination, CheckAllOffers leaves the previous scene's
        // name as it was.
        yield return AskOffers(transition_name, SceneLoaderBase.transition_simulation);
        if (target_scene != transition_name) yield return ShowOffer();
        AnalyticsManager.Log(AnalyticsEvents.LogScreen, transition_name);
        yield return ChangeBehindCover(screen_changed);
    }

    public override void CompleteOffer(ISceneOffer offer) => isOfferOver = true;

    IEnumerator ShowOffer()
    {
        OvraDebug.SceneLoader.Log("Load Offer scene: " + target_scene);
        if (visible_loading_ui) ServiceFade.ShowLoadingUI();
        var visit = World.Visit(target_scene);
        visit.MayActivate = false;
        while (!visit.IsOver)
        {
            visit.MayActivate = IsAnimationOver;
            yield return null;
        }
        // After a failed visit the cover is still closed, so the steps go on without waiting for
        // the offer.
        if (visit.Error == null)
        {
            SceneLoaderBase.ChangeLoadProgress(1);
            Uncover();
            while (!isOfferOver) yield return null;
            OvraDebug.SceneLoader.Log("Complete offer");
            yield return Cover();
            World.EndVisit();
        }
        // Restores the name that an offer replaced through SetTargetScene.
        target_scene = transition_name;
    }
}
