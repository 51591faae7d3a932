/*
 * Changes the pixels of a bitmap by strokes and stamps, through one canvas and one paint that are
 * kept between calls. Draw sends a hard, round brush to DrawLine, which covers the way in one go,
 * and a soft or picture brush to DrawPrints, which sets print after print through Print and Fill.
 * PaintSurface asks Area for the pixels a stroke can reach and counts and shows only those again,
 * so nothing may be drawn outside of them.
 */
using SkiaSharp;

namespace Engine.Drawing.Painting;

/// <summary>Draws strokes into a bitmap; restoring takes the colours from the original.</summary>
sealed class PaintStroke(SKBitmap memory, SKBitmap original) : IDisposable
{
    static readonly SKColor[] softDot = [SKColors.White, SKColors.White.WithAlpha(0)];

    readonly SKCanvas canvas = new(memory);
    readonly SKPaint paint = new() { IsAntialias = true, StrokeCap = SKStrokeCap.Round };
    SKShader? before;
    /// <summary>
    /// NaN equals nothing, so the first stroke begins with a print.
    /// </summary>
    Vector2 lastEnd = new(float.NaN);
    float untilPrint;

    /// <summary>The original as a shader. It is made at the first use, when the original is complete.</summary>
    SKShader Before => before ??= SKShader.CreateBitmap(original);

    /// <summary>The area that a stroke may change. All values are in pixels of the bitmap.</summary>
    public static SKRectI Area(Vector2 from, Vector2 to, float radius)
    {
        // The two extra pixels leave room for the smoothed rim. Radius 3 around (10, 10) gives 5
        // to 16, as the right and lower ends are exclusive.
        var reach = new Vector2(radius + 2);
        Vector2 min = Vector2.Min(from, to) - reach, max = Vector2.Max(from, to) + reach;
        return new((int)min.X, (int)min.Y, (int)max.X + 1, (int)max.Y + 1);
    }

    public void Draw(Vector2 from, Vector2 to, Brush brush, float radius)
    {
        if (brush.Picture != null || brush.Softness > 0) DrawPrints(from, to, brush, radius);
        else DrawLine(from, to, brush, radius);
    }

    void DrawLine(Vector2 from, Vector2 to, Brush brush, float radius)
    {
        (paint.Color, paint.Shader, paint.BlendMode) = brush.Mode switch
        {
            BrushMode.Erase => (SKColors.Black, null, SKBlendMode.DstOut),
            BrushMode.Restore => (SKColors.Black, Before, SKBlendMode.Src),
            _ => (brush.Color, null, Over(brush)),
        };
        paint.StrokeWidth = radius * 2;
        paint.Style = from == to ? SKPaintStyle.Fill : SKPaintStyle.Stroke;
        if (from == to) canvas.DrawCircle(from.X, from.Y, radius, paint);
        else canvas.DrawLine(from.X, from.Y, to.X, to.Y, paint);
        paint.Shader = null;
    }

    static SKBlendMode Over(Brush brush) => brush.Mode == BrushMode.Recolor ? SKBlendMode.SrcATop : SKBlendMode.SrcOver;

    /// <summary>Prints the brush along the way. The distance between prints also holds across strokes that follow each other.</summary>
    void DrawPrints(Vector2 from, Vector2 to, Brush brush, float radius)
    {
        // With radius 20 and spacing 0.25, prints are 5 apart: a stroke of 12 prints at 0, 5 and
        // 10 and leaves 3 for the stroke that goes on from its end.
        if (from != lastEnd) untilPrint = 0;
        lastEnd = to;
        var length = Vector2.Distance(from, to);
        var at = untilPrint;
        // A step of at least one pixel keeps the loop moving when the spacing is 0.
        for (; at <= length; at += MathF.Max(1, brush.Spacing * radius))
            Print(length == 0 ? from : Vector2.Lerp(from, to, at / length), brush, radius);
        untilPrint = at - length;
    }

    void Print(Vector2 at, Brush brush, float radius)
    {
        var size = SizeOf(brush.Picture, radius);
        var target = SKRect.Create(at.X - size.X / 2, at.Y - size.Y / 2, size.X, size.Y);
        using var print = brush.Picture is { } picture
            ? Shading.ShaderOf(picture, target, size.X / picture.Size.X)
            : SKShader.CreateRadialGradient(new(at.X, at.Y), radius, softDot, [1 - brush.Softness, 1], SKShaderTileMode.Clamp);
        paint.Style = SKPaintStyle.Fill;
        if (brush.Mode is BrushMode.Paint or BrushMode.Recolor)
        {
            using var colored = print.WithColorFilter(SKColorFilter.CreateBlendMode(brush.Color, SKBlendMode.Modulate));
            Fill(target, colored, Over(brush));
            return;
        }
        // Restoring first takes away the print's share, then adds the same share of the original:
        // at a quarter cover, three quarters of the old paint and one quarter of the original
        // remain.
        Fill(target, print, SKBlendMode.DstOut);
        if (brush.Mode != BrushMode.Restore) return;
        using var cut = SKShader.CreateCompose(print, Before, SKBlendMode.SrcIn);
        Fill(target, cut, SKBlendMode.Plus);
    }

    /// <summary>The size of a picture used as a brush: its longer side is as long as the brush is wide.</summary>
    public static Vector2 SizeOf(Picture? picture, float radius)
    {
        var shape = picture?.Size ?? Vector2.One;
        // A picture of 200 by 100 at radius 10 becomes 20 by 10; without a picture it is a square
        // of 20.
        return shape * (2 * radius / MathF.Max(shape.X, shape.Y));
    }

    /// <summary>
    /// The paint's alpha also fades a shader, so an opaque colour replaces the one the last line
    /// left.
    /// </summary>
    void Fill(SKRect target, SKShader shader, SKBlendMode mode)
    {
        (paint.Color, paint.Shader, paint.BlendMode) = (SKColors.Black, shader, mode);
        canvas.DrawRect(target, paint);
        paint.Shader = null;
    }

    /// <summary>Draws one picture into the bitmap.</summary>
    /// <param name="turn">Degrees, clockwise.</param>
    public void Stamp(Picture picture, Vector2 at, Vector2 size, float turn, Color tint)
    {
        using var filter = tint == Color.White ? null : SKColorFilter.CreateBlendMode(tint, SKBlendMode.Modulate);
        using var ink = new SKPaint { IsAntialias = true, ColorFilter = filter };
        var scale = size.X / picture.Size.X;
        var image = picture.PixelsToKeep(scale);
        canvas.Translate(at.X, at.Y);
        canvas.RotateDegrees(turn);
        canvas.DrawImage(image, SKRect.Create(-size.X / 2, -size.Y / 2, size.X, size.Y), Sampling.For(image, picture, scale), ink);
        // Strokes give their places in plain pixels, so the turned matrix must not stay.
        canvas.ResetMatrix();
    }

    /// <summary>
    /// The bitmaps stay alive here: PaintSurface owns them, and disposes them after this.
    /// </summary>
    public void Dispose()
    {
        canvas.Dispose();
        before?.Dispose();
        paint.Dispose();
    }
}
