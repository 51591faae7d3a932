/*
 * Gives the doll an animation for each SaunaAnimationState, so that other code can ask for a state
 * without knowing the animation's name. A value added to the enum needs its own pair in this list,
 * or it has no animation here.
 */
namespace Game.MiniGames.Pool.Sauna;

/// <summary>Plays the states of the doll on the bench.</summary>
sealed class SaunaAnimationSkeletalController : SkeletalStateController<SaunaAnimationState>
{
    public SaunaAnimationSkeletalController(Skeleton doll)
    {
        foreach (var (state, animation) in (ReadOnlySpan<(SaunaAnimationState, string)>)
            [
                (SaunaAnimationState.SitChair, "sauna_sit"), (SaunaAnimationState.SitHappy, "sauna_happy"),
                (SaunaAnimationState.SitTooCold, "sauna_cold"),
                (SaunaAnimationState.SitTooHot, "sauna_hot"), (SaunaAnimationState.SitWantAroma, "sauna_want_aroma"),
                (SaunaAnimationState.SitReactAroma, "sauna_aroma"),
                (SaunaAnimationState.SitFanReact, "sauna_fanned"),
            ])
            Add(state, new(doll, animation));
    }
}
