/*
 * Paints one stroke at a time straight into the working bitmap and returns the rectangle it
 * touched, which PaintSurface passes on to its texture. Hard brushes without a picture take the
 * short way, one line or circle; soft or picture brushes are stamped as a row of prints. Both ways
 * share one paint, so each sets colour, shader and blend mode before it draws. The end of the last
 * stroke and the distance still owed carry over between calls, so the order of strokes matters.
 */
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>Draws strokes into a bitmap; restoring takes the colours from the original.</summary>
sealed class PaintStroke(SKBitmap memory, SKBitmap original) : IDisposable
{
    static readonly SKColor[] softDot = [SKColors.White, SKColors.White.WithAlpha(0)];

    readonly SKCanvas canvas = new(memory);
    readonly SKPaint paint = new() { IsAntialias = true, StrokeCap = SKStrokeCap.Round };
    SKShader? before;
    /// <summary>
    /// NaN equals nothing, so the first stroke starts with a print.
    /// </summary>
    Vector2 lastEnd = new(float.NaN);
    float untilPrint;

    /// <summary>Made at the first use, when the original is complete.</summary>
    SKShader Before => before ??= SKShader.CreateBitmap(original);

    /// <summary>Returns what has changed. All values are in pixels of the bitmap.</summary>
    public SKRectI Draw(Vector2 from, Vector2 to, Brush brush, float radius)
    {
        if (brush.Picture != null || brush.Softness > 0) DrawPrints(from, to, brush, radius);
        else DrawLine(from, to, brush, radius);
        // Two spare pixels cover smoothed edges. The result isn't clipped and may reach beyond the
        // bitmap.
        var reach = new Vector2(radius + 2);
        Vector2 min = Vector2.Min(from, to) - reach, max = Vector2.Max(from, to) + reach;
        return new((int)min.X, (int)min.Y, (int)max.X + 1, (int)max.Y + 1);
    }

    void DrawLine(Vector2 from, Vector2 to, Brush brush, float radius)
    {
        (paint.Color, paint.Shader, paint.BlendMode) = brush.Mode switch
        {
            BrushMode.Erase => (SKColors.Black, null, SKBlendMode.DstOut),
            BrushMode.Restore => (SKColors.Black, Before, SKBlendMode.Src),
            _ => ((SKColor)brush.Color, null, SKBlendMode.SrcOver),
        };
        paint.StrokeWidth = radius * 2;
        paint.Style = from == to ? SKPaintStyle.Fill : SKPaintStyle.Stroke;
        if (from == to) canvas.DrawCircle(from.X, from.Y, radius, paint);
        else canvas.DrawLine(from.X, from.Y, to.X, to.Y, paint);
    }

    /// <summary>Prints keep their distance over all the strokes that follow each other.</summary>
    void DrawPrints(Vector2 from, Vector2 to, Brush brush, float radius)
    {
        if (from != lastEnd) untilPrint = 0;
        lastEnd = to;
        var length = Vector2.Distance(from, to);
        var at = untilPrint;
        // With prints 4 apart and a length of 10, they fall at 0, 4 and 8; 2 is left over for the
        // next stroke. The minimum of 1 lets the loop end when the spacing is 0.
        for (; at <= length; at += MathF.Max(1, brush.Spacing * radius))
            Print(length == 0 ? from : Vector2.Lerp(from, to, at / length), brush, radius);
        untilPrint = at - length;
    }

    void Print(Vector2 at, Brush brush, float radius)
    {
        var shape = brush.Picture?.Size ?? Vector2.One;
        // The longer side becomes the brush's diameter: 40 x 20 at radius 10 gives 20 x 10.
        var size = shape * (2 * radius / MathF.Max(shape.X, shape.Y));
        var target = SKRect.Create(at.X - size.X / 2, at.Y - size.Y / 2, size.X, size.Y);
        using var print = brush.Picture is { } picture
            ? Shading.ShaderOf(picture, target, size.X / shape.X)
            : SKShader.CreateRadialGradient(new(at.X, at.Y), radius, softDot, [1 - brush.Softness, 1], SKShaderTileMode.Clamp);
        paint.Style = SKPaintStyle.Fill;
        if (brush.Mode == BrushMode.Paint)
        {
            using var colored = print.WithColorFilter(SKColorFilter.CreateBlendMode(brush.Color, SKBlendMode.Modulate));
            Fill(target, colored, SKBlendMode.SrcOver);
            return;
        }
        // Restoring needs both fills: this one leaves old * (1 - a), the next adds original * a,
        // with a as the print's alpha.
        Fill(target, print, SKBlendMode.DstOut);
        if (brush.Mode != BrushMode.Restore) return;
        using var cut = SKShader.CreateCompose(print, Before, SKBlendMode.SrcIn);
        Fill(target, cut, SKBlendMode.Plus);
    }

    void Fill(SKRect target, SKShader shader, SKBlendMode mode)
    {
        (paint.Color, paint.Shader, paint.BlendMode) = (SKColors.Black, shader, mode);
        canvas.DrawRect(target, paint);
        // Callers dispose the shader right afterwards, so the paint must let go of it.
        paint.Shader = null;
    }

    public void Dispose()
    {
        canvas.Dispose();
        before?.Dispose();
        paint.Dispose();
    }
}
