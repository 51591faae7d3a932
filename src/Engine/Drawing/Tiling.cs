using SkiaSharp;

namespace Engine.Drawing;

/// <summary>Fills an area with copies of a picture, side by side.</summary>
static class Tiling
{
    /// <param name="tile">The first copy, in the upper left corner of the target.</param>
    public static void Draw(SKCanvas canvas, SKImage image, SKRect tile, SKRect target, SKSamplingOptions sampling, SKPaint paint)
    {
        if (!Painter.HasCard && canvas.TotalMatrix is { SkewX: 0, SkewY: 0 }) DrawEach(canvas, image, tile, target, sampling, paint);
        else
        {
            using var shader = image.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, sampling, PlaceOf(image, tile));
            paint.Shader = shader;
            canvas.DrawRect(target, paint);
            paint.Shader = null;
        }
    }

    public static SKMatrix PlaceOf(SKImage image, SKRect tile) =>
        SKMatrix.CreateScale(tile.Width / image.Width, tile.Height / image.Height)
            .PostConcat(SKMatrix.CreateTranslation(tile.Left, tile.Top));

    /// <summary>Draws each copy by itself. With a repeating shader, a processor would take five times as long.</summary>
    static void DrawEach(SKCanvas canvas, SKImage image, SKRect tile, SKRect target, SKSamplingOptions sampling, SKPaint paint)
    {
        var seen = SKRect.Intersect(canvas.LocalClipBounds, target);
        if (seen.Width <= 0 || seen.Height <= 0) return;
        var count = canvas.Save();
        canvas.ClipRect(target);
        for (var y = First(seen.Top - tile.Top, tile.Height); tile.Top + y * tile.Height < seen.Bottom; y++)
            for (var x = First(seen.Left - tile.Left, tile.Width); tile.Left + x * tile.Width < seen.Right; x++)
            {
                var place = SKRect.Create(tile.Left + x * tile.Width, tile.Top + y * tile.Height, tile.Width, tile.Height);
                canvas.DrawImage(image, place, sampling, paint);
            }
        canvas.RestoreToCount(count);
    }

    static int First(float from, float length) => (int)MathF.Floor(from / length);
}
