namespace Common.Kit.Motion;

/// <summary>The node swings like a bell.</summary>
public sealed record Ringing : TweenEffect
{
    public Ringing() => (Duration, Delay) = (0.65f, 1.1f);

    /// <summary>The number of swings, each to both sides.</summary>
    public int Vibrato { get; init; } = 5;

    /// <summary>The largest angle to each side, in degrees.</summary>
    public float Strength { get; init; } = 10;

    public bool RandomizeStrength { get; init; }

    protected override Func<float, Sway> Pose(Node node)
    {
        var strength = Chance.Coin ? Strength : -Strength;
        Sway Side(float degrees) => new(default, RandomizeStrength ? degrees * Chance.Value : degrees, default);
        Sway one = Side(-strength), other = Side(strength);
        return time =>
        {
            var swing = MathF.Sin(time * Vibrato / Duration * MathF.Tau);
            return swing > 0 ? one * swing : other * -swing;
        };
    }
}
