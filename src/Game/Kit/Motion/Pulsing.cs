namespace Game.Kit.Motion;

/// <summary>The node pulses a few times, rests, and begins again.</summary>
public sealed record Pulsing : TweenEffect
{
    public Pulsing() => (Duration, Delay, Loop) = (0.6f, 1.1f, true);

    public int Count { get; init; } = 2;

    /// <summary>How much is added to the node's scale.</summary>
    public float Strength { get; init; } = 0.1f;

    protected override Func<float, Sway> Pose(Node node)
    {
        var half = Duration / Count / 2;
        var large = new Sway(default, 0, new Vector2(Strength));
        return time =>
        {
            var way = time % (2 * half) / half;
            return large * Easing.Of(Ease.OutQuad)(way < 1 ? way : 2 - way);
        };
    }
}
