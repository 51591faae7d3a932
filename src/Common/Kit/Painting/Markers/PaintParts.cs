using System.Runtime.InteropServices;
using SkiaSharp;

namespace Common.Kit.Painting.Markers;

/// <summary>
/// The parts of a painted thing, such as a bat's wings and body. The picture that tells them apart has a different amount of red for each.
/// </summary>
sealed class PaintParts
{
    /// <summary>The share of a part that must be painted before the rest fills by itself.</summary>
    const float Enough = 0.1f;

    readonly byte[] parts;
    readonly int width;
    readonly int[] sizes = new int[256], painted = new int[256];
    readonly bool[] areFull = new bool[256];

    public PaintParts(Picture picture, PaintSurface surface)
    {
        width = surface.Width;
        using var drawn = PaintStock.Take(new(width, surface.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(drawn))
            canvas.DrawImage(picture.PixelsToKeep(1), SKRect.Create(width, surface.Height), new SKSamplingOptions(SKFilterMode.Nearest));
        var pixels = MemoryMarshal.Cast<byte, uint>(drawn.GetPixelSpan());
        var shape = surface.OriginalPixels;
        parts = new byte[pixels.Length];
        for (var i = 0; i < parts.Length; i++)
        {
            parts[i] = (byte)pixels[i];
            if (shape[i] >> 24 > 0) sizes[parts[i]]++;
        }
    }

    /// <summary>The number of the part at a pixel, which is counted row after row.</summary>
    public byte this[int pixel] => parts[pixel];

    public byte At(Vector2 pixel) =>
        parts[(int)Math.Clamp(pixel.Y, 0, parts.Length / width - 1) * width + (int)Math.Clamp(pixel.X, 0, width - 1)];

    /// <summary>Counts a pixel that the finger has reached for the first time in this stroke.</summary>
    public void Count(int pixel) => painted[parts[pixel]]++;

    /// <summary>Forgets the pixels painted so far, because the finger goes on with another marker.</summary>
    public void Forget() => Array.Clear(painted);

    /// <summary>Returns the parts of which the finger has painted enough. Each part is returned once, unless any paint is enough.</summary>
    /// <param name="isAnyEnough">Whether a single pixel is enough, also on a part that was returned before.</param>
    public byte[] TakePainted(bool isAnyEnough)
    {
        byte[] good = [.. Enumerable.Range(0, 256)
            .Where(part => isAnyEnough ? painted[part] > 0 : !areFull[part] && painted[part] > sizes[part] * Enough)
            .Select(part => (byte)part)];
        foreach (var part in good) areFull[part] = true;
        return good;
    }
}
