namespace Common.Kit.Characters;

/// <summary>
/// Lets a standing figure stretch, laugh or look round now and then. Games can ask for a reaction at once. Afterwards the figure goes back
/// to what it did before.
/// </summary>
public sealed class CharacterReactions(AnimationControllerBase animator, params string[] reactions) : Component
{
    readonly List<string> reactions = [.. reactions];
    Routine? playing, reacting;
    string? previousReaction, idle;

    /// <summary>Only these animations may be interrupted by a reaction that comes by itself; if empty, all may.</summary>
    public string[] BreakableAnimations { get; init; } = [];

    /// <summary>The shortest and the longest time between two reactions, in seconds.</summary>
    public (float Min, float Max) TimeToPlay { get; init; } = (4, 9);

    public bool IsPlaying => playing is { IsOver: false };

    public bool IsCanPlayReaction => BreakableAnimations.Length == 0 || BreakableAnimations.Contains(animator.CurrentAnimation);

    public void Play()
    {
        if (reactions.Count > 0 && !IsPlaying) playing = Run(PlayNowAndThen());
    }

    public void Stop() => playing?.Stop();

    public void AddReaction(string reaction)
    {
        if (!reactions.Contains(reaction)) reactions.Add(reaction);
        Play();
    }

    public void TryPlayReaction(string reaction)
    {
        if (IsCanPlayReaction && animator.CurrentAnimation != reaction) FastPlayReaction(reaction);
    }

    /// <summary>Plays a reaction at once, whatever the figure is doing.</summary>
    public void FastPlayReaction(string reaction)
    {
        Stop();
        reacting?.Stop();
        reacting = Run(ReactAndGoOn(reaction));
    }

    public void TryFastPlayAnyReaction() => FastPlayReaction(GetNextReaction());

    /// <summary>Picks a random reaction, never the same one twice in a row if there are several.</summary>
    public string GetNextReaction() => Utils.GetRandomElement(reactions, reaction => reaction != previousReaction);

    protected override void OnEnable() => Play();

    protected override void OnDisable()
    {
        Stop();
        reacting?.Stop();
        if (BreakableAnimations.Length > 0 && animator.IsAlive) animator.SetAnimation(Chance.Pick(BreakableAnimations), loop: true);
    }

    IEnumerator PlayNowAndThen()
    {
        while (true)
        {
            yield return Wait.Seconds(Chance.Range(TimeToPlay.Min, TimeToPlay.Max));
            if (IsCanPlayReaction) yield return React(GetNextReaction());
            else yield return Wait.Until(() => IsCanPlayReaction);
        }
    }

    IEnumerator ReactAndGoOn(string reaction)
    {
        yield return React(reaction);
        Play();
    }

    IEnumerator React(string reaction)
    {
        if (animator.CurrentAnimation is { } current && current != previousReaction) idle = current;
        previousReaction = reaction;
        animator.SetAnimation(reaction, loop: false, () => animator.SetAnimation(idle ?? reaction, loop: true), breakIfCurrent: true);
        yield return Wait.Seconds(animator.GetAnimationDuration(reaction));
    }
}
