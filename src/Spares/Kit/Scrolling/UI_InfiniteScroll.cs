namespace Spares.Kit.Scrolling;

/// <summary>
/// Lets a ring of things come to rest a moment after the finger has left it, and go on by itself, one after another, when nobody has
/// touched it for a while.
/// </summary>
public sealed class UI_InfiniteScroll : Component
{
    float untouched, sinceDrift;

    CircularList Ring => field ??= Node.Require<CircularList>();

    /// <summary>Seconds from the last touch until it glides to the nearest thing, and those that it takes for that.</summary>
    public float snapDelay { get; init; } = 0.1f;
    public float snapAnimationDuration { get; init; } = 0.2f;

    /// <summary>Seconds from the last touch until it goes on by itself.</summary>
    public float driftDelay { get; init; } = 5;

    /// <summary>Seconds from one thing to the next.</summary>
    public float driftAnimationDuration { get; init; } = 1;

    /// <summary>Seconds before the first such step, however long nobody has touched it. Later ones follow each other at once.</summary>
    public float driftInterval { get; init; } = 1;

    protected override void OnCreate() => (Ring.SnapDelay, Ring.SnapSeconds) = (snapDelay, snapAnimationDuration);

    protected override void OnUpdate()
    {
        untouched = Ring.IsDragged ? 0 : untouched + Time.RealDelta;
        sinceDrift += Time.RealDelta;
        if (untouched >= driftDelay && sinceDrift >= driftInterval && !Ring.IsSnapping) DriftToNextItem();
    }

    public Tween DriftToNextItem()
    {
        sinceDrift = driftInterval;
        return Ring.ScrollTo(Ring.Chosen + 1, driftAnimationDuration);
    }
}
