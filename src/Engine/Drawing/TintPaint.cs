using SkiaSharp;

namespace Engine.Drawing;

/// <summary>
/// A paint that colours pictures; it makes a new filter only when the colour changes. A processor takes six times as long with a filter, so
/// a worker makes a coloured copy of a large picture that stands upright and keeps its colour.
/// </summary>
sealed class TintPaint : IDisposable
{
    const int Large = 200 * 200;

    readonly SKPaint paint = new() { IsAntialias = true }, plain = new();
    Color present = Color.White;
    (SKImage? Image, Color Color) copied;
    Task<SKImage>? copy;

    public SKPaint Present => paint;

    public SKPaint For(Color tint)
    {
        if (tint == present) return paint;
        if (tint.WithAlpha(1) != present.WithAlpha(1))
        {
            paint.ColorFilter?.Dispose();
            paint.ColorFilter = FilterFor(tint);
        }
        paint.Color = Color.White.WithAlpha(tint.A);
        present = tint;
        return paint;
    }

    static SKColorFilter? FilterFor(Color tint) =>
        tint.WithAlpha(1) == Color.White ? null : SKColorFilter.CreateBlendMode(tint.WithAlpha(1), SKBlendMode.Modulate);

    /// <param name="image">The picture's pixels.</param>
    /// <param name="scale">How many pixels of the screen one pixel of the art covers.</param>
    public void Draw(SKCanvas canvas, SKImage image, SKRect target, Picture picture, float scale)
    {
        var isDear = image.Width * image.Height >= Large && canvas.TotalMatrix is { SkewX: 0, SkewY: 0 };
        var cheapest = isDear ? Cheapest(picture, ref image) : paint;
        canvas.DrawImage(image, target, Sampling.For(image, picture, scale), cheapest);
    }

    /// <summary>
    /// The paint for drawing this image. If there is a coloured copy, it takes the image's place and the paint needs no filter.
    /// </summary>
    public SKPaint Cheapest(Picture picture, ref SKImage image)
    {
        if (paint.ColorFilter == null || picture.IsLive || CopyOf(image) is not { } coloured) return paint;
        image = coloured;
        (plain.Color, plain.IsAntialias) = (paint.Color, paint.IsAntialias);
        return plain;
    }

    /// <summary>
    /// The coloured copy of an image, or null while there is none. A worker begins it when the same image is drawn in the same colour a
    /// second time.
    /// </summary>
    SKImage? CopyOf(SKImage image)
    {
        if (Painter.HasCard || !PictureShelf.WorksAhead) return null;
        var wanted = (image, present.WithAlpha(1));
        if (copied != wanted)
        {
            Forget();
            copied = wanted;
            return null;
        }
        copy ??= Colour(image, present);
        return copy.IsCompletedSuccessfully ? copy.Result : null;
    }

    static Task<SKImage> Colour(SKImage image, Color tint)
    {
        var info = new SKImageInfo(image.Width, image.Height);
        var pixels = image.ToShader(); // keeps the pixels until they are copied
        return SvgFile.Work(() =>
        {
            using (pixels)
            using (var filter = FilterFor(tint))
            using (var paint = new SKPaint { Shader = pixels, ColorFilter = filter })
            using (var surface = SKSurface.Create(info))
            {
                surface.Canvas.DrawPaint(paint);
                return surface.Snapshot();
            }
        });
    }

    void Forget()
    {
        copy?.ContinueWith(done => done.Result.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);
        copy = null;
    }

    public void Dispose()
    {
        Forget();
        paint.ColorFilter?.Dispose();
        paint.Dispose();
        plain.Dispose();
    }
}
