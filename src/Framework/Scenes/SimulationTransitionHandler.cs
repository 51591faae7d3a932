namespace Ovra;

/// <summary>Covers the screen and uncovers it again. Its caller changes things behind the cover; the scene stays.</summary>
public sealed class SimulationTransitionHandler : TransitionHandler
{
    readonly Action? screen_changed, show_ads;

    public SimulationTransitionHandler(Action? screen_changed, Action? show_ads, float duration, FadeType fade_type)
        : base(SceneLoaderBase.transition_simulation, duration, fade_type)
    {
        (this.screen_changed, this.show_ads) = (screen_changed, show_ads);
        (visible_loading_ui, fade_color) = (false, Color.Black);
    }

    protected override IEnumerator Steps()
    {
        yield return Cover();
        if (show_ads != null && !AdsInterop.isFullscreenAdVisible)
        {
            var closed = AdvertClosed();
            show_ads();
            yield return closed;
        }
        yield return ChangeBehindCover(screen_changed);
    }
}
