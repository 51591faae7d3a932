namespace Common.Kit.Motion;

/// <summary>Lets something bob in a drink without end. Each thing has its own pace, so that they don't move in step.</summary>
public sealed class FloatingItemAnimator : Component
{
    /// <summary>How far the item rises, in its parent's units.</summary>
    public Spread YMove { get; init; } = (0.03f, 0.08f);

    /// <summary>The seconds of the way up. The way down takes as long.</summary>
    public Spread FloatingTime { get; init; } = (0.8f, 1.5f);

    public float FloatingStartDelayMax { get; init; } = 0.5f;

    public Tween StartFloatingAnimation() =>
        Node.MoveYTo(Node.Y + YMove.Pick(), FloatingTime.Pick()).With(Ease.InOutSine).After(Chance.Range(0, FloatingStartDelayMax))
            .Loop(mode: LoopMode.BackAndForth);
}
