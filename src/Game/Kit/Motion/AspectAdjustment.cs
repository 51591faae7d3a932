namespace Game.Kit.Motion;

/// <summary>Moves and sizes something between two shapes of screen: as it is on the one, and as told on the other.</summary>
public sealed class AspectAdjustment : Component
{
    Vector2 ownPosition, ownScale;

    /// <summary>Width over height.</summary>
    public float ReferenceAspect { get; init; } = 4 / 3f;
    public float TargetAspect { get; init; } = 16 / 9f;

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
        if (TargetPosition is { } position) Node.Position = Vector2.Lerp(ownPosition, position, share);
        if (TargetScale is { } scale) Node.Scale = Vector2.Lerp(ownScale, scale, share);
    }
}
