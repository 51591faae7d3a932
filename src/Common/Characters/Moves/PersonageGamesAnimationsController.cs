/*
 * Drives the served doll with at most one routine at a time. Each request first stops the running
 * routine, then plays a looping animation or starts a new routine that varies or follows up.
 * Without that stop, an older routine would later play its own choice over the newer request.
 */
namespace Common.Characters.Moves;

/// <summary>Moves the doll that is served in a salon game: it holds still, reacts, and passes the time in between.</summary>
public sealed class PersonageGamesAnimationsController : Component
{
    const int ShortestIdle = 3, LongestIdle = 5;

    Routine? animationsRoutine;

    public Skeleton Animator { get => field ??= Node.Require<Skeleton>(); init; }

    public string[] freezeAnimations { get; init; } = ["chair_freeze"];
    public string[] activeAnimations { get; init; } = ["chair_active"];
    public string[] idleAnimations { get; init; } = ["sit_idle_0", "sit_idle_1", "sit_idle_2"];
    public string[] specialAnimations { get; init; } = ["chair_special"];

    public void PlayFreezeAnimations() => Vary(freezeAnimations);

    public void PlayIdleAnimations() => Vary(idleAnimations);

    /// <summary>Plays one reaction, then idles. A number without a reaction does nothing.</summary>
    public void PlayActiveAnimations(int index)
    {
        animationsRoutine?.Stop();
        // The idle is picked before the reaction starts and then loops; varied idling resumes only
        // with PlayIdleAnimations.
        if (index < activeAnimations.Length)
            animationsRoutine = Run(Animator.PlayThen(activeAnimations[index], Chance.Pick(idleAnimations)));
    }

    public void PlaySpecialAnimations(int index)
    {
        animationsRoutine?.Stop();
        if (index < specialAnimations.Length) Animator.Play(specialAnimations[index], loop: true);
    }

    void Vary(string[] animations)
    {
        animationsRoutine?.Stop();
        // One name needs no routine, and an empty list leaves the current animation playing.
        if (animations.Length > 1) animationsRoutine = Run(Circle(animations));
        else if (animations.Length == 1) Animator.PlayUnlessCurrent(animations[0]);
    }

    IEnumerator Circle(string[] animations)
    {
        while (true)
        {
            Animator.PlayUnlessCurrent(Chance.Pick(animations));
            // Waits whole seconds, whatever the animation's length; the 1 is added so that 5 can
            // come up too.
            yield return Wait.Seconds(Chance.Range(ShortestIdle, LongestIdle + 1));
        }
    }
}
