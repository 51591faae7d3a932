using SkiaSharp;

namespace Common.Kit.Water;

/// <summary>Draws a body's part below the water: whatever was drawn there before is bent by the ripples, and turns blue.</summary>
sealed class SunkenPart : IDisposable
{
    /// <summary>
    /// The measures of a body of size 1: how far the legs reach down, and how wide and deep the waist is at the water line.
    /// </summary>
    const float Depth = 1.95f, Waist = 0.46f, Dip = 0.075f, SoftRim = 0.3f;

    const float Bend = 16, BendLength = 46, BendPace = 34, FarthestBend = 3.4f, Row = 5;

    /// <summary>The colour that takes the red out of the skin, which would look grey if it was only covered with blue.</summary>
    static readonly SKColor cold = new(96, 226, 255);

    readonly SKPaint chill = new() { BlendMode = SKBlendMode.Multiply }, murk = new(), layer = new();
    readonly SKShader ripples = SKShader.CreateLinearGradient(default, new(0, BendLength),
        [new(74, 128, 128), new(90, 128, 128), new(166, 128, 128), new(182, 128, 128)], [0, 0.2f, 0.8f, 1], SKShaderTileMode.Mirror);
    readonly float size, half;

    /// <param name="reach">How far the part reaches to both sides, for a body of size 1.</param>
    public SunkenPart(Func<float, Color> colorAt, float size, float reach)
    {
        (this.size, half) = (size * 100, size * reach * 100);
        var rim = SoftRim / reach / 2;
        SKColor[] edges = [SKColors.Transparent, SKColors.White, SKColors.White, SKColors.Transparent];
        using var sides = SKShader.CreateLinearGradient(new(-half, 0), new(half, 0), edges, [0, rim, 1 - rim, 1], SKShaderTileMode.Clamp);
        SKColor[] colors = [.. Enumerable.Range(0, 5).Select(i => (SKColor)colorAt(i / 4f * Depth * size).WithAlpha(0.5f + 0.08f * i))];
        using var depth = SKShader.CreateLinearGradient(default, new(0, Depth * this.size), colors, null, SKShaderTileMode.Clamp);
        murk.Shader = SKShader.CreateCompose(depth, sides, SKBlendMode.DstIn);
        chill.Shader = SKShader.CreateRadialGradient(default, 1, [cold, cold, SKColors.White], [0, 0.55f, 1], SKShaderTileMode.Clamp);
    }

    /// <param name="place">The place where the body meets the water, in units.</param>
    public void Draw(SKCanvas canvas, Vector2 place, float time)
    {
        var before = canvas.Save();
        canvas.Translate(place.X * 100, place.Y * -100);
        using var shape = Outline();
        canvas.ClipPath(shape, antialias: true);
        var wave = time * BendPace % (2 * BendLength);
        if (canvas.Context != null) BendAll(canvas, wave);
        else BendRows(canvas, wave);
        canvas.Save();
        canvas.Translate(0, 0.85f * size);
        canvas.Scale(half, 1.05f * size);
        canvas.DrawRect(-1, -1, 2, 2, chill);
        canvas.Restore();
        canvas.DrawRect(-half, 0, 2 * half, Depth * size, murk);
        canvas.RestoreToCount(before);
    }

    void BendAll(SKCanvas canvas, float wave)
    {
        using var waves = SKShader.CreateLocalMatrix(ripples, SKMatrix.CreateTranslation(0, wave));
        using var map = SKImageFilter.CreateShader(waves);
        using var bend = SKImageFilter.CreateDisplacementMapEffect(SKColorChannel.R, SKColorChannel.G, Bend, map);
        DrawBent(canvas, bend, new(-half, 0, half, Depth * size));
    }

    /// <summary>Bends the picture by moving whole rows sideways, which is six times as fast on a processor as bending each pixel.</summary>
    void BendRows(SKCanvas canvas, float wave)
    {
        var smooth = new SKSamplingOptions(SKFilterMode.Linear);
        for (var y = 0f; y < Depth * size; y += Row)
        {
            var way = FarthestBend * MathF.Cos((y - wave) / BendLength * MathF.PI);
            using var move = SKImageFilter.CreateMatrix(SKMatrix.CreateTranslation(way, 0), smooth);
            canvas.Save();
            canvas.ClipRect(new(-half, y, half, y + Row));
            DrawBent(canvas, move, new(-half, y, half, y + Row));
            canvas.Restore();
        }
    }

    /// <summary>Draws what is there already once more, through the filter.</summary>
    void DrawBent(SKCanvas canvas, SKImageFilter bend, SKRect area)
    {
        canvas.SaveLayer(new SKCanvasSaveLayerRec { Bounds = area, Backdrop = bend, Paint = layer });
        canvas.Restore();
    }

    /// <summary>The outline of the part. The near side of the waist lies a little lower than the water beside it.</summary>
    SKPath Outline()
    {
        using var path = new SKPathBuilder();
        path.MoveTo(-half, Depth * size);
        path.LineTo(-half, 0);
        path.LineTo(-Waist * size, 0);
        path.CubicTo(-Waist * size * 0.7f, Dip * size * 1.33f, Waist * size * 0.7f, Dip * size * 1.33f, Waist * size, 0);
        path.LineTo(half, 0);
        path.LineTo(half, Depth * size);
        path.Close();
        return path.Detach();
    }

    public void Dispose()
    {
        foreach (var paint in (SKPaint[])[chill, murk])
        {
            paint.Shader?.Dispose();
            paint.Dispose();
        }
        layer.Dispose();
        ripples.Dispose();
    }
}
