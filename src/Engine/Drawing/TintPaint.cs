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
    (SKImage? Image, Color Color) drawn;
    TintedCopy? copy;

    /// <summary>Whether the last drawing wanted the copy.</summary>
    bool wantsCopy;

    public SKPaint Present => paint;

    public SKPaint For(Color tint)
    {
        wantsCopy = false;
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

    public static SKColorFilter? FilterFor(Color tint) =>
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
    /// The coloured copy of an image, or null while there is none. It is begun when the same image is drawn in the same colour a second
    /// time: a colour that changes in every frame needs none.
    /// </summary>
    SKImage? CopyOf(SKImage image)
    {
        if (Painter.HasCard || !PictureShelf.WorksAhead) return null;
        var wanted = (image, present.WithAlpha(1));
        if (drawn != wanted)
        {
            Forget();
            drawn = wanted;
            return null;
        }
        if (copy is null or { IsGone: true }) copy = TintedCopy.Share(image, present.WithAlpha(1));
        wantsCopy = true;
        copy.Keep();
        return copy.Image;
    }

    /// <summary>Keeps the copy while a still layer shows what was drawn with it.</summary>
    public void Keep()
    {
        if (wantsCopy) copy?.Keep();
    }

    void Forget()
    {
        copy?.Leave();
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
