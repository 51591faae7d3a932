namespace Spares.Kit.Scrolling;

/// <summary>
/// Lets a ring of things come to rest a moment after the finger has left it. When it hasn't been touched for a while, it goes on by itself,
/// one thing after another.
/// </summary>
public sealed class UI_InfiniteScroll : Component
{
    float untouched, sinceDrift;

    CircularList Ring => field ??= Node.Require<CircularList>();

    /// <summary>The seconds from the last touch until the ring glides to the nearest thing, and the seconds for the glide.</summary>
    public float snapDelay { get; init; } = 0.1f;
    public float snapAnimationDuration { get; init; } = 0.2f;

    /// <summary>The seconds from the last touch until the ring goes on by itself.</summary>
    public float driftDelay { get; init; } = 5;

    /// <summary>The seconds for the way from one thing to the next.</summary>
    public float driftAnimationDuration { get; init; } = 1;

    /// <summary>The seconds before the first such step, however long the ring hasn't been touched. Later steps follow at once.</summary>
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
