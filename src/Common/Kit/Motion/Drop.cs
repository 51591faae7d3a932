/*
 * The fall is an offset from the node's place that shrinks to zero.
 */
namespace Common.Kit.Motion;

/// <summary>The node starts above its place and falls down to it.</summary>
public sealed record Drop : TweenEffect
{
    public Drop() => Duration = 0.5f;

    public Vector2 HeightAdd { get; init; } = new(0, 1);
    public Ease Ease { get; init; } = Ease.OutSine;

    /// <summary>
    /// With the defaults the node is 1 unit too high at time 0 and exactly at its place after 0.5
    /// seconds.
    /// </summary>
    protected override Func<float, Sway> Pose(Node node) => time => new(HeightAdd * (1 - Easing.Of(Ease)(time / Duration)), 0, default);
}

public static class DropEffectsExtensions
{
    public static Tween DoDrop(this Node node, Vector2 height, float duration = 0.5f) =>
        new Drop { HeightAdd = height, Duration = duration }.Apply(node);
}
