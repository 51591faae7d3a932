/*
 * Flickers in rounds: each fades the sprite and scales its node to newly drawn random targets, and
 * its end starts the next, until disabling kills the running tween.
 */
namespace Game.Reception.Halls;

/// <summary>Lets the glow of a lamp flicker.</summary>
public sealed class LightObject : Component
{
    Tween? _lightTween;
    Vector2 size;

    public (float From, float To) minMaxAlpha { get; init; } = (0.6f, 1);
    public (float From, float To) minMaxDuration { get; init; } = (0.4f, 1.4f);

    /// <summary>The range of the glow's size, as a share of its usual size.</summary>
    public (float From, float To) minMaxScale { get; init; } = (0.94f, 1.06f);

    Sprite Light => field ??= Node.Require<Sprite>();

    /// <summary>
    /// Each round multiplies this remembered scale, not the current one, so the size cannot drift:
    /// a width of 2 stays between 1.88 and 2.12 by default.
    /// </summary>
    protected override void OnCreate() => size = Node.Scale;

    protected override void OnEnable() => PlayLight();

    protected override void OnDisable() => StopLightTween();

    public void StopLightTween() => _lightTween?.Kill();

    /// <summary>
    /// The two tweens run together but draw separate durations; with 0.5 and 1.2 seconds, the next
    /// round waits for the longer.
    /// </summary>
    void PlayLight() => _lightTween = new Sequence()
        .Append(Light.FadeTo(Draw(minMaxAlpha), Draw(minMaxDuration)))
        .Join(Node.ScaleTo(size * Draw(minMaxScale), Draw(minMaxDuration)))
        .OnDone(PlayLight);

    static float Draw((float From, float To) range) => Chance.Range(range.From, range.To);
}
