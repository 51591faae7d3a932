namespace Spares.Kit.Motion;

/// <summary>The node hops up and comes down again.</summary>
public sealed record Jump : TweenEffect
{
    public Jump() => Duration = 0.5f;

    public Vector2 JumpVector { get; init; } = new(0, 0.5f);
    public Ease Ease { get; init; } = Ease.InSine;

    protected override Func<float, Sway> Pose(Node node) => time =>
    {
        var way = 2 * time / Duration;
        return new(JumpVector * Easing.Of(Ease)(way < 1 ? way : 2 - way), 0, default);
    };
}
