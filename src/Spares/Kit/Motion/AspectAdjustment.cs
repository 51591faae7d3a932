namespace Spares.Kit.Motion;

/// <summary>The window's shape as a share between two aspects, each given by width and height: 0 at the first, 1 at the second.</summary>
public sealed record Adjustment(Vector2 ReferenceAspect, Vector2 TargetAspect)
{
    /// <summary>Changes the share, for example to make it rise faster; the result may exceed 1.</summary>
    public Func<float, float> Curve { get; init; } = share => share;

    public float GetEvaluatedRatio()
    {
        var (from, to) = (ReferenceAspect.X / ReferenceAspect.Y, TargetAspect.X / TargetAspect.Y);
        return Curve(from == to ? 0 : Math.Clamp((Screen.Aspect - from) / (to - from), 0, 1));
    }
}

/// <summary>Changes its node with the window's shape.</summary>
public abstract class AspectAdjustment(Adjustment adjustment) : Component
{
    protected abstract void Apply(float ratio);

    protected override void OnEnable()
    {
        Screen.Resized += Follow;
        Follow();
    }

    protected override void OnDisable() => Screen.Resized -= Follow;

    void Follow() => Apply(adjustment.GetEvaluatedRatio());
}

/// <summary>Moves a part of the interface between its own place and another one, with the window's shape.</summary>
public sealed class AspectAnchorPosition(Adjustment adjustment, Vector2 target) : AspectAdjustment(adjustment)
{
    Vector2 own;

    protected override void OnCreate() => own = Node.Frame.Position;

    protected override void Apply(float ratio) => Node.Frame.Position = own + (target - own) * ratio;
}

/// <summary>Scales its node between its own size and another one, with the window's shape.</summary>
public sealed class AspectScale(Adjustment adjustment, Vector2 target) : AspectAdjustment(adjustment)
{
    Vector2 own;

    protected override void OnCreate() => own = Node.Scale;

    protected override void Apply(float ratio) => Node.Scale = own + (target - own) * ratio;
}
