namespace Common.Kit.Motion;

/// <summary>The node pulses a few times, rests, and begins again.</summary>
public sealed record Pulsing : TweenEffect
{
    public Pulsing() => (Duration, Delay, Loop) = (0.6f, 1.1f, true);

    public int Count { get; init; } = 2;

    /// <summary>The amount that a pulse adds to the node's scale.</summary>
    public float Strength { get; init; } = 0.1f;

    /// <summary>The strength of each pulse compared with the one before.</summary>
    public float Fading { get; init; } = 1;

    public Ease Ease { get; init; } = Ease.OutQuad;

    /// <summary>One strong pulse, a weaker one, and a rest: for things that the child should notice.</summary>
    public static Pulsing Calling => new() { Duration = 0.8f, Delay = 2, Strength = 0.2f, Fading = 0.5f };

    protected override Func<float, Sway> Pose(Node node)
    {
        var half = Duration / Count / 2;
        return time =>
        {
            var way = time % (2 * half) / half;
            var strength = Strength * MathF.Pow(Fading, (int)(time / (2 * half)));
            return new(default, 0, new(strength * Easing.Of(Ease)(way < 1 ? way : 2 - way)));
        };
    }
}
