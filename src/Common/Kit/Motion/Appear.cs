namespace Common.Kit.Motion;

/// <summary>The node grows from small to its own size.</summary>
public sealed record Appear : TweenEffect
{
    public Appear() => Duration = 0.5f;

    public Vector2 FromScale { get; init; }
    public Ease Ease { get; init; } = Ease.OutBack;

    protected override Func<float, Sway> Pose(Node node) =>
        time => new(default, 0, (FromScale - node.Scale) * (1 - Easing.Of(Ease)(time / Duration)));
}
