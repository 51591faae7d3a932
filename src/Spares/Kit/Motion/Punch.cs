namespace Spares.Kit.Motion;

/// <summary>The node is pushed out of its place or angle and swings back.</summary>
public sealed record Punch : TweenEffect
{
    public Punch() => Duration = 0.5f;

    public Vector2 Position { get; init; }

    /// <summary>The push against the node's angle, in degrees.</summary>
    public float Rotation { get; init; }

    /// <summary>The number of swings on the way back.</summary>
    public int Vibrato { get; init; } = 1;

    /// <summary>How far the node swings beyond its place, from 0 to 1.</summary>
    public float Elasticity { get; init; } = 1;

    protected override Func<float, Sway> Pose(Node node) => time =>
    {
        var share = time / Duration;
        var swing = MathF.Sin(share * MathF.PI * (Vibrato + 1)) * (1 - share);
        return new Sway(Position, Rotation, default) * (swing < 0 ? swing * Elasticity : swing);
    };
}
