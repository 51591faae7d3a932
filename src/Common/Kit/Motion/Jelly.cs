/*
 * The wobble runs through a series of shrinking stops during SqueezeTime, then eases from the last
 * one back to rest during ReleaseTime.
 */
namespace Common.Kit.Motion;

/// <summary>The node wobbles like jelly: wider and flatter, then narrower and taller, less each time.</summary>
public sealed record Jelly : TweenEffect
{
    public Vector2 SqueezeStrength { get; init; } = new(0.1f);
    public int Power { get; init; } = 3;
    public float SqueezeTime { get; init; } = 0.3f;
    public float ReleaseTime { get; init; } = 0.15f;
    public Ease Ease { get; init; } = Ease.InOutCubic;

    public override float Duration => SqueezeTime + ReleaseTime;

    protected override Func<float, Sway> Pose(Node node)
    {
        var stops = new Sway[Power];
        // With the defaults the stops are (0.1, -0.1), (-0.05, 0.05) and about (0.033, -0.033).
        for (var i = 0; i < Power; i++)
            stops[i] = new(default, 0, SqueezeStrength * new Vector2(1, -1) * (i % 2 == 0 ? 1f : -1f) / (i + 1));
        var squeeze = Through(SqueezeTime / Power, Ease, stops);
        var release = Easing.Of(Ease);
        // Starting at the last stop avoids a jump where the squeeze ends; Power must be at least 1
        // for that stop to exist.
        return time => time < SqueezeTime ? squeeze(time) : Sway.Between(stops[^1], default, release((time - SqueezeTime) / ReleaseTime));
    }
}

public static class JellyEffectExtensions
{
    public static Tween DoJelly(this Node node, Jelly? jelly = null) => (jelly ?? new Jelly()).Apply(node);
}
