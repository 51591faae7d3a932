namespace Common.Characters.Moves;

/// <summary>Moves a doll on the floors: whoever asks last decides what it does. Standing and sitting, it varies by itself.</summary>
public sealed class PersonageAnimationController : Component
{
    const float UsualMix = 0.15f;

    Routine? animTransitionCoroutine, animCircleCoroutine;
    string lastAnimationName = "";
    int requests;
    bool isBlockWalk;

    /// <summary>An animation has reached one of its named moments, such as a sip or a step.</summary>
    public event Action<string>? OnAnimEvent;

    public Skeleton Animator { get => field ??= Node.Require<Skeleton>(); init; }

    public PersonageAnimations Animations { get; set; } = PersonageAnimations.Usual;

    /// <summary>The units that the doll walks in a second. Whichever walk it picks, the steps fit that; 0 while it stands.</summary>
    public float Pace { get; set => Animator.KeepStep(field = value); }

    protected override void OnCreate() => Animator.Moment += Tell;

    protected override void OnDestroy() => Animator.Moment -= Tell;

    void Tell(string moment) => OnAnimEvent?.Invoke(moment);

    public void ClearAnimationEvents() => OnAnimEvent = null;

    public void SetIdleAnimation(PersonagePosition position, bool isHasBacgroundActivity, bool isOnSofa)
    {
        BreakCoroutines();
        Pace = 0;
        Circle((position, isOnSofa, isHasBacgroundActivity) switch
        {
            (PersonagePosition.SIT, _, true) => Animations.sitWithBaseItemAnimations,
            (PersonagePosition.SIT, true, _) => Animations.idleAnimationsSitsOnSofa,
            (PersonagePosition.SIT, _, _) => Animations.idleAnimationsSits,
            (_, _, true) => Animations.stayWithBaseItemAnimations,
            _ => Animations.idleAnimationsStay,
        });
    }

    public void SetWalkAnimation()
    {
        if (isBlockWalk) return;
        SetPropsAnimation(Animations.walkAnimations);
    }

    /// <summary>Keeps the doll from walking, for good.</summary>
    public void BlockWalkAnim() => isBlockWalk = true;

    /// <summary>Sits the doll down; the routine ends when it sits.</summary>
    public IEnumerator SetStartSitAnimation(PersonagePosition pos, bool hasActivity, bool onSofa)
    {
        BreakCoroutines();
        var request = requests;
        yield return PlayAndWait(Animations.sitStartAnimations, loop: false);
        if (request == requests) SetIdleAnimation(pos, hasActivity, onSofa);
    }

    public void SetStopSitAnimation(PersonagePosition pos, bool hasActivity)
    {
        BreakCoroutines();
        animCircleCoroutine = Run(GetUp());

        IEnumerator GetUp()
        {
            yield return PlayAndWait(Animations.sitEndAnimations, loop: false);
            SetIdleAnimation(pos, hasActivity, false);
        }
    }

    /// <param name="moveDirection">The side that the doll faces: 1 right, -1 left.</param>
    public void SetDragAnimation(PersonageDragDirection direction, int moveDirection)
    {
        BreakCoroutines();
        var isForward = direction == PersonageDragDirection.RIGHT == (moveDirection == 1);
        if (direction == PersonageDragDirection.STAY) Animator.PlayUnlessCurrent(Animations.dragStayAnimation);
        else Animator.PlayUnlessCurrent((isForward ? Animations.dragToRightAnimation : Animations.dragToLeftAnimation)[0]);
    }

    /// <summary>Lets a sitting doll talk; a standing doll goes on with what it does.</summary>
    public void SetTalkAnimation(PersonagePosition position)
    {
        BreakCoroutines();
        if (position == PersonagePosition.SIT) Circle(Animations.sitTalkAnimations);
    }

    public void FunAnimation(int index, bool loop)
    {
        BreakCoroutines();
        Animator.PlayUnlessCurrent(Animations.funAnimations[index], loop);
    }

    public void FunAnimationThenIdle(int index, PersonagePosition position)
    {
        BreakCoroutines();
        var idles = position == PersonagePosition.SIT ? Animations.idleAnimationsSits : Animations.idleAnimationsStay;
        animTransitionCoroutine = Run(Animator.PlayThen(Animations.funAnimations[index], Chance.Pick(idles)));
    }

    /// <param name="mixDuration">Seconds in which the old movement blends into the new one, if there is only one to choose from.</param>
    public void SetPropsAnimation(IReadOnlyList<string> animations, float? mixDuration = null)
    {
        BreakCoroutines();
        Circle(animations, mixDuration);
    }

    /// <summary>Plays one of the animations; the routine ends after the first round, while the animation goes on.</summary>
    public IEnumerator SetPropsAnimationWithWait(IReadOnlyList<string> animations)
    {
        BreakCoroutines();
        yield return PlayAndWait(animations);
    }

    /// <param name="delay">Seconds that are added to each animation's own length.</param>
    public void SetPropsAnimationWithDelay(IReadOnlyList<string> animations, float delay)
    {
        BreakCoroutines();
        Circle(animations, delay: delay);
    }

    /// <summary>Plays a random animation; with three or more to choose from, neither the present one nor the one picked before.</summary>
    public void SetRandomAnimation(IReadOnlyList<string> animations, float? mixDuration = null, bool loop = true)
    {
        if (animations.Count == 0) return;
        var current = Animator.Current;
        var picked = Chance.Pick(animations);
        if (animations.Count >= 3)
        {
            string[] others = [.. animations.Where(name => name != current && name != lastAnimationName)];
            if (others.Length > 0) picked = Chance.Pick(others);
            lastAnimationName = picked;
        }
        if (picked == current) return;
        Animator.Play(picked, loop, mixDuration ?? UsualMix);
        Animator.KeepStep(Pace);
    }

    public float GetAnimationDuration(string animation) => Animator.Data.Find(animation, Animator.View).Duration;

    public void BreakCoroutines()
    {
        requests++;
        animTransitionCoroutine?.Stop();
        animCircleCoroutine?.Stop();
        animTransitionCoroutine = animCircleCoroutine = null;
    }

    void Circle(IReadOnlyList<string> animations, float? mixDuration = null, float delay = 0)
    {
        if (!Node.IsLive) return;
        if (animations.Count < 2) SetRandomAnimation(animations, mixDuration);
        else animCircleCoroutine = Run(AnimsCircleTrack(animations, delay));
    }

    IEnumerator AnimsCircleTrack(IReadOnlyList<string> animations, float delay)
    {
        while (true)
        {
            yield return PlayAndWait(animations);
            if (delay > 0) yield return Wait.Seconds(delay);
        }
    }

    IEnumerator PlayAndWait(IReadOnlyList<string> animations, bool loop = true)
    {
        SetRandomAnimation(animations, loop: loop);
        if (Animator.Playing() is { } round)
            for (var left = round.Duration; left > 0; left -= Time.Delta * round.Speed) yield return null;
    }
}
