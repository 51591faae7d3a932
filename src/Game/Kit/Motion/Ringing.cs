namespace Game.Kit.Motion;

/// <summary>Swings like a bell.</summary>
public sealed record Ringing : TweenEffect
{
    public Ringing() => (Duration, Delay) = (0.65f, 1.1f);

    /// <summary>Swings in the whole duration, each to both sides.</summary>
    public int Vibrato { get; init; } = 5;

    /// <summary>In degrees to each side.</summary>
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
