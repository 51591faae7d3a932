using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>
/// A picture that can be painted on. It works on a private copy that is kept in memory, so strokes never change the original, and
/// counting pixels is fast. Places are in units from the picture's pivot, y upwards: the same as in the space of the sprite's node.
/// </summary>
public sealed class PaintSurface : IDisposable
{
    readonly SKBitmap memory, original;
    readonly PaintTexture texture;
    readonly PaintStroke stroke;
    readonly float density;

    /// <param name="density">Pixels for each pixel of the art.</param>
    public PaintSurface(Picture picture, float density = 1) : this(picture.Size, density)
    {
        Picture.Pivot = picture.Pivot;
        using (var canvas = new SKCanvas(original))
            canvas.DrawImage(picture.Pixels(density).ToRasterImage(), new SKRect(0, 0, Width, Height), Sampling.Smooth);
        Restore();
    }

    /// <summary>An empty one.</summary>
    /// <param name="size">In pixels of the art.</param>
    public PaintSurface(Vector2 size, float density = 1)
    {
        this.density = density;
        int width = Math.Max(1, (int)MathF.Ceiling(size.X * density)), height = Math.Max(1, (int)MathF.Ceiling(size.Y * density));
        var info = new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        (memory, original) = (new(info), new(info));
        memory.Erase(SKColors.Empty);
        original.Erase(SKColors.Empty);
        texture = new(memory);
        stroke = new(memory, original);
        Picture = Picture.Live("painted", size, texture.Image);
    }

    /// <summary>Sprites and masks that use it show every change.</summary>
    public Picture Picture { get; }

    public int Width => memory.Width;
    public int Height => memory.Height;

    /// <summary>
    /// Four bytes a pixel: red, green and blue with the alpha multiplied in, then alpha; upper row first. After writing, call
    /// <see cref="Changed"/>.
    /// </summary>
    public Span<uint> Pixels => PixelsOf(memory);

    /// <summary>The picture as it was at first.</summary>
    public ReadOnlySpan<uint> OriginalPixels => PixelsOf(original);

    /// <summary>A stroke from one place to another; both may be the same. However fast the hand is, it has no gaps.</summary>
    public void Stroke(Vector2 from, Vector2 to, Brush brush) =>
        texture.Changed(stroke.Draw(ToPixel(from), ToPixel(to), brush, brush.Radius * 100 * density));

    public Vector2 ToPixel(Vector2 place) => (Picture.Pivot + new Vector2(place.X, -place.Y) * 100) * density;

    /// <summary>Shows what was written into <see cref="Pixels"/>.</summary>
    /// <param name="area">In pixels; none: everywhere.</param>
    public void Changed(SKRectI? area = null) => texture.Changed(area ?? new(0, 0, Width, Height));

    public void Clear()
    {
        Pixels.Clear();
        Changed();
    }

    /// <summary>Everything as it was at first.</summary>
    public void Restore()
    {
        OriginalPixels.CopyTo(Pixels);
        Changed();
    }

    /// <summary>The share of the original's visible pixels that can be seen now.</summary>
    public float ShareVisible => Share((now, before) => (now & before) >>> 31);

    /// <summary>The share of the original's visible pixels that have another colour now.</summary>
    public float ShareChanged => Share((now, before) => Vector.AndNot(before, Vector.Equals(now, before)) >>> 31);

    /// <summary>A pixel counts as visible from half its alpha on: that is the highest bit of its four bytes.</summary>
    /// <param name="count">Gives 1 for each pixel that counts.</param>
    float Share(Func<Vector<uint>, Vector<uint>, Vector<uint>> count)
    {
        Vector<uint> all = default, counted = default;
        ReadOnlySpan<Vector<uint>> now = MemoryMarshal.Cast<uint, Vector<uint>>(Pixels);
        var before = MemoryMarshal.Cast<uint, Vector<uint>>(OriginalPixels);
        for (var i = 0; i < before.Length; i++)
        {
            all += before[i] >>> 31;
            counted += count(now[i], before[i]);
        }
        return Vector.Sum(counted) / MathF.Max(1, Vector.Sum(all));
    }

    static Span<uint> PixelsOf(SKBitmap bitmap) => MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan());

    public void Dispose()
    {
        texture.Dispose();
        stroke.Dispose();
        memory.Dispose();
        original.Dispose();
    }
}
