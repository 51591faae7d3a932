namespace Game.Kit.Motion;

/// <summary>
/// Adjusts place and size to the screen's aspect. The node stands as it was built at the reference aspect, as given here at the target
/// aspect, and in between on screens between these.
/// </summary>
public sealed class AspectAdjustment : Component
{
    Vector2 ownPosition, ownScale;

    /// <summary>The aspect (width divided by height) for which the node was built.</summary>
    public float ReferenceAspect { get; init; } = 4 / 3f;
    public float TargetAspect { get; init; } = 16 / 9f;

    /// <summary>How the way between both is divided.</summary>
    public Ease Curve { get; init; } = Ease.Linear;

    public Vector2? TargetPosition { get; init; }
    public Vector2? TargetScale { get; init; }

    protected override void OnCreate() => (ownPosition, ownScale) = (Node.Position, Node.Scale);

    protected override void OnEnable()
    {
        Screen.Resized += Adjust;
        Adjust();
    }

    protected override void OnDisable() => Screen.Resized -= Adjust;

    void Adjust()
    {
        var share = ReferenceAspect == TargetAspect
            ? 0 : Math.Clamp((Screen.Aspect - ReferenceAspect) / (TargetAspect - ReferenceAspect), 0, 1);
        share = Easing.Of(Curve)(share);
        if (TargetPosition is { } position) Node.Position = Vector2.Lerp(ownPosition, position, share);
        if (TargetScale is { } scale) Node.Scale = Vector2.Lerp(ownScale, scale, share);
    }
}
