namespace Common.Kit.Hints;

/// <summary>Lets a button pulse when the player has stopped playing, and can slide it in after a while.</summary>
public sealed class ButtonShaker : Component
{
    Routine? shaking, waiting, showing;

    /// <summary>The seconds from one pulse to the next; at least the length of a pulse.</summary>
    public float CycleRepeatInterval { get; init; } = 2;

    /// <summary>The seconds without a touch after which the button starts to pulse.</summary>
    public float DelayIfInaction { get; init; } = 5;
    public float DelayToShow { get; init; }
    public float ShakeProcessDuration { get; init; } = 1;

    public void StartShake()
    {
        StopShake();
        shaking = Run(Shake());
    }

    public void StopShake() => shaking?.Stop();

    public void PlayDelayStartIfInaction()
    {
        StopDelayStartIfInaction();
        waiting = Run(After(DelayIfInaction, StartShake));
    }

    public void StopDelayStartIfInaction() => waiting?.Stop();

    /// <param name="y">The button's height, counted from its anchors.</param>
    public void StartShow(float y)
    {
        StopDelayShow();
        showing = Run(After(DelayToShow, () => Show(y)));
    }

    public void StopDelayShow() => showing?.Stop();

    public void Show(float y) => Node.Frame.MoveTo(Node.Frame.Position with { Y = y }, 1);

    protected override void OnUpdate()
    {
        if (!Pointer.WentDown) return;
        StopShake();
        PlayDelayStartIfInaction();
    }

    protected override void OnDisable()
    {
        StopShake();
        StopDelayStartIfInaction();
        StopDelayShow();
    }

    IEnumerator Shake()
    {
        while (true)
        {
            Node.PunchScale(0.1f, ShakeProcessDuration, vibrato: 5, elasticity: 0.5f);
            yield return Wait.Seconds(Math.Max(CycleRepeatInterval, ShakeProcessDuration));
        }
    }

    static IEnumerator After(float seconds, Action action)
    {
        yield return Wait.Seconds(seconds);
        action();
    }
}
