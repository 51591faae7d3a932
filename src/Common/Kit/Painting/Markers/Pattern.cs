using System.Runtime.InteropServices;
using SkiaSharp;

namespace Common.Kit.Painting.Markers;

/// <summary>
/// A hidden picture that strokes bring out. Its upper left corner lies on that of the painted picture, and it is repeated where it is
/// smaller.
/// </summary>
public sealed class Pattern : DrawableMarker
{
    SKBitmap? drawn;
    int width, height;

    public Picture? Sprite
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (value != null) Read(value);
        }
    }

    void Read(Picture picture)
    {
        (width, height) = ((int)picture.Size.X, (int)picture.Size.Y);
        drawn?.Dispose();
        drawn = PaintStock.Take(new(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(drawn);
        canvas.DrawImage(picture.PixelsToKeep(1), SKRect.Create(width, height), new SKSamplingOptions(SKFilterMode.Linear));
    }

    public override Color GetPixel(int x, int y)
    {
        if (drawn == null) throw new InvalidOperationException("The pattern has no picture.");
        var pixel = MemoryMarshal.Cast<byte, uint>(drawn.GetPixelSpan())[y % height * width + x % width];
        var alpha = pixel >> 24;
        return alpha == 0 ? Color.Clear
            : new Color(pixel & 255, pixel >> 8 & 255, pixel >> 16 & 255, alpha) * new Color(1f / alpha, 1f / alpha, 1f / alpha, 1 / 255f);
    }
}
