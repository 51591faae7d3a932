namespace Game.Kit.Scrolling;

/// <summary>Lets a ring of things go on by itself, one after another, when nobody has touched it for a while.</summary>
public sealed class UI_InfiniteScroll : Component
{
    float untouched;

    CircularList Ring => field ??= Node.Require<CircularList>();

    /// <summary>Seconds after the last touch.</summary>
    public float driftDelay { get; init; } = 5;

    /// <summary>Seconds from one thing to the next.</summary>
    public float driftAnimationDuration { get; init; } = 1;

    protected override void OnUpdate()
    {
        untouched = Ring.IsDragged ? 0 : untouched + Time.RealDelta;
        if (untouched >= driftDelay && !Ring.IsSnapping) DriftToNextItem();
    }

    public Tween DriftToNextItem() => Ring.ScrollTo(Ring.Chosen + 1, driftAnimationDuration);
}
