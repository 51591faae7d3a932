namespace Ovra;

/// <summary>Covers the screen like a change of scenes, with the offers that belong to it, but the scene stays.</summary>
public sealed class SimulationTransitionOffersHandler : TransitionHandler
{
    readonly string transition_name;
    readonly Action? screen_changed;

    public SimulationTransitionOffersHandler(string transition_name, Action? screen_changed, float duration, FadeType fade_type)
        : base(transition_name, duration, fade_type)
    {
        (this.transition_name, this.screen_changed) = (transition_name, screen_changed);
        (visible_loading_ui, fade_color) = (false, Color.Black);
    }

    protected override IEnumerator Steps()
    {
        yield return Cover();
        yield return AskOffers(transition_name);
        yield return ChangeBehindCover(screen_changed);
    }
}
