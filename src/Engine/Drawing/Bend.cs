using SkiaSharp;

namespace Engine.Drawing;

/// <summary>Bends a picture that stands on its lower edge, or hangs from its upper one, and lets waves run through it.</summary>
public sealed class Bend() : Shading(program)
{
    /// <summary>The most that one strip may be shifted against the next one, in pixels of the screen.</summary>
    const float MostStep = 0.5f;

    static readonly Lazy<SKRuntimeEffect> program = Program("""
        uniform float2 ground;
        uniform float push;
        uniform float3 wave;
        half4 main(float2 p) {
            float height = clamp((ground.x - p.y) / ground.y, 0, 1);
            return picture.eval(float2(p.x - push * height * height - wave.x * sin(p.y * wave.y + wave.z), p.y));
        }
        """);

    /// <summary>True for a picture that is held at its upper edge, like a curtain.</summary>
    public bool Hangs { get; set; }

    /// <summary>How far the free edge is pushed to the right, in pixels of the art.</summary>
    public float Push { get; set; }

    /// <summary>The share of the picture's height that stands still, such as a plant's pot.</summary>
    public float Foot { get; set; }

    /// <summary>How far waves push to both sides, in pixels of the art.</summary>
    public float WaveHeight { get; set; }
    public float WaveLength { get; set; } = 100;

    /// <summary>Waves a second.</summary>
    public float WaveSpeed { get; set; } = 0.5f;

    internal override float Reach => MathF.Abs(Push) + WaveHeight;

    internal override int Look => HashCode.Combine(Push, Foot, WaveHeight, WaveLength, Time.Now);

    /// <summary>The y at which the bending part starts, and the way from there to the free edge.</summary>
    (float Start, float Length) Ground(SKRect target) => Hangs
        ? (target.Top + target.Height * Foot, target.Height * (Foot - 1))
        : (target.Bottom - target.Height * Foot, target.Height * (1 - Foot));

    float Phase => (float)(Time.Now * WaveSpeed % 1 * Math.Tau);

    /// <summary>
    /// Draws an upright picture by processor, as strips that are moved sideways. The shading program would take thirty times as long.
    /// </summary>
    internal void DrawStrips(SKCanvas canvas, SKImage image, SKRect target, SKSamplingOptions sampling, SKPaint paint)
    {
        var (place, (start, length), phase) = (canvas.TotalMatrix, Ground(target), Phase);
        var slope = 2 * MathF.Abs(Push / length) + WaveHeight * MathF.Tau / WaveLength;
        var rows = (int)Math.Clamp(MostStep / slope, 1, 8);
        var seen = canvas.DeviceClipBounds;
        var drawn = place.MapRect(target);
        for (var row = (int)Math.Max(seen.Top, MathF.Floor(drawn.Top)); row < Math.Min(seen.Bottom, drawn.Bottom); row += rows)
        {
            float top = (row - place.TransY) / place.ScaleY, bottom = (row + rows - place.TransY) / place.ScaleY, y = (top + bottom) / 2;
            var height = Math.Clamp((start - y) / length, 0, 1);
            var moved = target;
            moved.Offset(Push * height * height + WaveHeight * MathF.Sin(y * MathF.Tau / WaveLength + phase), 0);
            canvas.Save();
            canvas.ClipRect(new(moved.Left, MathF.Min(top, bottom), moved.Right, MathF.Max(top, bottom)));
            canvas.DrawImage(image, moved, sampling, paint);
            canvas.Restore();
        }
    }

    private protected override SKShader? Prepare(SKRect target, float scale)
    {
        var (start, length) = Ground(target);
        Values["ground"] = new[] { start, length };
        Values["push"] = Push;
        Values["wave"] = new[] { WaveHeight, MathF.Tau / WaveLength, Phase };
        return null;
    }
}
