using SkiaSharp;

namespace Engine.Drawing;

/// <summary>Bends a picture that stands on its lower edge, or hangs from its upper one, and lets waves run through it.</summary>
public sealed class Bend() : Shading(program)
{
    static readonly Lazy<SKRuntimeEffect> program = Program("""
        uniform float2 ground;
        uniform float push;
        uniform float3 wave;
        half4 main(float2 p) {
            float height = clamp((ground.x - p.y) / ground.y, 0, 1);
            return picture.eval(float2(p.x - push * height * height - wave.x * sin(p.y * wave.y + wave.z), p.y));
        }
        """);

    /// <summary>It is held at the upper edge, like a curtain.</summary>
    public bool Hangs { get; set; }

    /// <summary>How far the free edge is pushed to the right, in pixels of the art.</summary>
    public float Push { get; set; }

    /// <summary>The share of its height that stands still, such as a plant's pot.</summary>
    public float Foot { get; set; }

    /// <summary>How far waves push to both sides, in pixels of the art.</summary>
    public float WaveHeight { get; set; }
    public float WaveLength { get; set; } = 100;

    /// <summary>Waves a second.</summary>
    public float WaveSpeed { get; set; } = 0.5f;

    internal override float Reach => MathF.Abs(Push) + WaveHeight;

    internal override int Look => HashCode.Combine(Push, Foot, WaveHeight, WaveLength, Time.Now);

    private protected override SKShader? Prepare(SKRect target, float scale)
    {
        Values["ground"] = Hangs
            ? new[] { target.Top + target.Height * Foot, target.Height * (Foot - 1) }
            : [target.Bottom - target.Height * Foot, target.Height * (1 - Foot)];
        Values["push"] = Push;
        Values["wave"] = new[] { WaveHeight, MathF.Tau / WaveLength, (float)(Time.Now * WaveSpeed % 1 * Math.Tau) };
        return null;
    }
}
