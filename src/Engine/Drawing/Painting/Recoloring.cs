using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine.Drawing.Painting;

/// <summary>Changes the colours of one row of pixels, laid out like <see cref="PaintSurface.Pixels"/>.</summary>
public delegate void RecoloredRow(int y, Span<uint> pixels);

/// <summary>
/// Copies a picture in other colours. This is quicker than a <see cref="PaintSurface"/>, but nothing can be painted on the result.
/// </summary>
public static class Recoloring
{
    const uint GreenAndAlpha = 0xFF00FF00, Low = 0xFF;

    /// <param name="density">Pixels for each pixel of the art.</param>
    /// <param name="over">A picture drawn on top in its own colours.</param>
    public static Picture Of(Picture picture, float density, RecoloredRow recolor, Picture? over = null)
    {
        var size = Vector2.Max(picture.Size * density, Vector2.One);
        var info = new SKImageInfo((int)MathF.Ceiling(size.X), (int)MathF.Ceiling(size.Y), SKImageInfo.PlatformColorType);
        using var bitmap = PaintStock.Take(info);
        using (var canvas = new SKCanvas(bitmap))
        {
            var pixels = picture.PixelsToKeep(density);
            canvas.DrawImage(pixels, SKRect.Create(size.X, size.Y), Sampling.For(pixels, picture, density));
            var isRedFirst = info.ColorType == SKColorType.Rgba8888;
            Parallel.For(0, info.Height, y =>
            {
                var row = MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan()).Slice(y * info.Width, info.Width);
                if (!isRedFirst) SwapRedAndBlue(row);
                recolor(y, row);
                if (!isRedFirst) SwapRedAndBlue(row);
            });
            if (over != null) canvas.DrawImage(over.PixelsToKeep(density), SKRect.Create(size.X, size.Y), Sampling.Smooth);
        }
        bitmap.SetImmutable(); // lets the image share the pixels instead of copying them
        return Picture.From(SKImage.FromBitmap(bitmap), "recolored", density);
    }

    static void SwapRedAndBlue(Span<uint> pixels)
    {
        foreach (ref var pixel in pixels) pixel = pixel & GreenAndAlpha | pixel >> 16 & Low | (pixel & Low) << 16;
    }
}
