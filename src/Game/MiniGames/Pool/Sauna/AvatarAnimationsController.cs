namespace Game.MiniGames.Pool.Sauna;

/// <summary>Lets the doll show what she wishes for, and how she likes it when she has got it.</summary>
sealed class AvatarAnimationsController(Avatar avatar) : Component
{
    static readonly SaunaAnimationState[] reactions = [SaunaAnimationState.SitHappy, SaunaAnimationState.SitReactAroma,
        SaunaAnimationState.SitFanReact];

    protected override void OnCreate()
    {
        foreach (var reaction in avatar.SkeletalStateController.GetAllStates(reactions)) reaction.OnComplete += ActivateSitIdleState;
    }

    protected override void OnStart() => ActivateSitIdleState();

    public void ActivateSitIdleState() => avatar.SkeletalStateController.ActivateState(SaunaAnimationState.SitChair);

    public void ActivateTaskAnimation(SaunaAnimationState state) => avatar.SkeletalStateController.ActivateState(state);

    /// <param name="state">The pose in which the doll made the wish.</param>
    public void ActivateTaskCompleteReaction(SaunaAnimationState state) =>
        avatar.SkeletalStateController.ActivateState(GetSuccessReactionState(state));

    public static SaunaAnimationState GetSuccessReactionState(SaunaAnimationState state) => state switch
    {
        SaunaAnimationState.SitTooHot => SaunaAnimationState.SitFanReact,
        SaunaAnimationState.SitWantAroma => SaunaAnimationState.SitReactAroma,
        _ => SaunaAnimationState.SitHappy,
    };
}
