using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine.Drawing.Painting;

/// <summary>
/// A picture that can be painted on. It works on a private copy that is kept in memory, so strokes never change the original, and
/// counting pixels is fast. Places are in units from the picture's pivot, y upwards: the same as in the space of the sprite's node.
/// </summary>
public sealed class PaintSurface : IDisposable
{
    readonly SKBitmap memory, original;
    readonly PaintTexture texture;
    readonly PaintStroke stroke;
    readonly PaintCount count;
    readonly Smear smear;
    readonly float density;
    SKBitmap? shape, seen;

    /// <param name="density">Pixels for each pixel of the art.</param>
    /// <param name="room">The area of the surface, in pixels of the art from the picture's upper left corner; null: the picture.</param>
    /// <param name="isHidden">The surface begins empty, and strokes that restore bring the picture out.</param>
    public PaintSurface(Picture picture, float density = 1, Box? room = null, bool isHidden = false)
        : this(room?.Size ?? picture.Size, density)
    {
        Picture.Pivot = picture.Pivot - (room?.Min ?? default);
        Draw(picture, original);
        if (!isHidden) Restore();
    }

    /// <summary>Makes an empty surface.</summary>
    /// <param name="size">The size in pixels of the art.</param>
    public PaintSurface(Vector2 size, float density = 1)
    {
        this.density = density;
        int width = Math.Max(1, WholePixels(size.X * density)), height = Math.Max(1, WholePixels(size.Y * density));
        var info = new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        (memory, original) = (PaintStock.Take(info), PaintStock.Take(info));
        texture = new(memory);
        stroke = new(memory, original);
        count = new(memory, original);
        smear = new(memory);
        Picture = Picture.Live("painted", size, texture.Image);
    }

    /// <summary>The whole pixels that hold a length. One that was counted in them already needs no further one.</summary>
    static int WholePixels(float length) => (int)MathF.Ceiling(length - 0.01f);

    /// <summary>
    /// The room, in pixels of the art, for a picture that is covered by another one. It is no larger than both, and has the cover on whole
    /// pixels: paint that is copied from one surface onto the next, again and again, stays as sharp as it was.
    /// </summary>
    /// <param name="at">Where the cover's pivot lies.</param>
    public static Box RoomFor(Picture picture, Picture cover, Vector2 at, float density)
    {
        var corner = picture.Pivot + new Vector2(at.X, -at.Y) * 100 - cover.Pivot;
        var (from, to) = (Vector2.Max(corner, default) * density, (Vector2.Max(picture.Size, corner + cover.Size) - corner) * density);
        Vector2 before = new(WholePixels(from.X), WholePixels(from.Y)), after = new(WholePixels(to.X), WholePixels(to.Y));
        return new(corner - before / density, corner + after / density);
    }

    /// <summary>The painted picture. Sprites and masks that use it show every change.</summary>
    public Picture Picture { get; }

    public int Width => memory.Width;
    public int Height => memory.Height;

    /// <summary>
    /// A picture that limits the paint to its visible pixels; shares count these pixels, too. It lies pivot on pivot. Null: paint goes
    /// everywhere, and shares count the original's pixels.
    /// </summary>
    public Picture? Shape
    {
        get;
        set
        {
            field = value;
            shape?.Dispose();
            shape = value == null ? null : Draw(value, PaintStock.Take(memory.Info));
            count.Shape = shape;
        }
    }

    /// <summary>Makes shares count only what is seen: not what lies below other pictures, such as a fringe.</summary>
    /// <param name="toWorld">The matrix from this surface into the world.</param>
    /// <param name="above">The pictures above it, each with its own matrix into the world.</param>
    /// <returns>The share of the surface that is seen.</returns>
    public float CountOnlySeen(Matrix3x2 toWorld, IEnumerable<(Picture Picture, Matrix3x2 ToWorld)> above)
    {
        if (!Matrix3x2.Invert(toWorld, out var fromWorld)) return 1;
        count.Shape = shape;
        var (all, before) = (count.All, seen);
        seen = PaintStock.Take(memory.Info);
        ShapePixels.CopyTo(PixelsOf(seen));
        using var canvas = new SKCanvas(seen);
        using var hides = new SKPaint { BlendMode = SKBlendMode.DstOut };
        var toPixels = fromWorld * Matrix3x2.CreateScale(100, -100) * Matrix3x2.CreateTranslation(Picture.Pivot)
            * Matrix3x2.CreateScale(density);
        foreach (var (picture, place) in above)
        {
            var own = Matrix3x2.CreateTranslation(-picture.Pivot) * Matrix3x2.CreateScale(0.01f, -0.01f) * place * toPixels;
            canvas.SetMatrix(own.ToSkia());
            canvas.DrawImage(picture.PixelsToKeep(density), SKRect.Create(picture.Size.X, picture.Size.Y), Sampling.Smooth, hides);
        }
        count.Shape = seen;
        before?.Dispose();
        return count.All / MathF.Max(1, all);
    }

    SKBitmap Draw(Picture picture, SKBitmap bitmap, Vector2 at = default)
    {
        using var canvas = new SKCanvas(bitmap);
        var (corner, size) = (ToPixel(at) - picture.Pivot * density, picture.Size * density);
        var pixels = picture.PixelsToKeep(density);
        canvas.DrawImage(pixels, SKRect.Create(corner.X, corner.Y, size.X, size.Y), Sampling.For(pixels, picture, density));
        return bitmap;
    }

    /// <summary>
    /// Four bytes a pixel: red, green and blue with the alpha multiplied in, then alpha; upper row first. After writing, call
    /// <see cref="Changed"/>.
    /// </summary>
    public Span<uint> Pixels => PixelsOf(memory);

    /// <summary>The pixels of the picture as it was at first.</summary>
    public ReadOnlySpan<uint> OriginalPixels => PixelsOf(original);

    /// <summary>The pixels of the shape, or of the original if there is none.</summary>
    public ReadOnlySpan<uint> ShapePixels => PixelsOf(shape ?? original);

    /// <summary>Paints a stroke from one place to another; both may be the same. A quick hand leaves no gaps.</summary>
    public void Stroke(Vector2 from, Vector2 to, Brush brush)
    {
        var radius = brush.Radius * 100 * density;
        var (start, end) = (ToPixel(from), ToPixel(to));
        Change(PaintStroke.Area(start, end, radius), () => stroke.Draw(start, end, brush, radius));
    }

    /// <summary>Prints a picture onto the surface, as stickers and stamps do.</summary>
    /// <param name="scale">Times the picture's own size.</param>
    /// <param name="turn">Degrees, counter-clockwise.</param>
    public void Stamp(Picture picture, Vector2 at, float scale = 1, float turn = 0, Color? tint = null)
    {
        var (place, size) = (ToPixel(at), picture.Size * scale * density);
        var (sin, cos) = MathF.SinCos(turn * (MathF.PI / 180));
        var reach = (Vector2.Abs(new(size.X * cos, size.X * sin)) + Vector2.Abs(new(size.Y * sin, size.Y * cos))) / 2;
        Change(PaintStroke.Area(place - reach, place + reach, 0), () => stroke.Stamp(picture, place, size, -turn, tint ?? Color.White));
    }

    /// <summary>Takes wet paint along, as a fingertip does, so that colours mix.</summary>
    /// <param name="radius">The radius of the fingertip in units.</param>
    public void Smudge(Vector2 from, Vector2 to, float radius)
    {
        var (start, end, reach) = (ToPixel(from), ToPixel(to), radius * 100 * density);
        Change(PaintStroke.Area(start, end, reach), () => smear.Draw(start, end, reach));
    }

    void Change(SKRectI area, Action change)
    {
        area.Intersect(new(0, 0, Width, Height));
        if (area.Width <= 0 || area.Height <= 0) return;
        count.Around(area, () =>
        {
            change();
            if (shape != null) Trim(area, PixelsOf(shape));
        });
        texture.Changed(area);
    }

    /// <summary>Removes paint beyond the shape's edge: no pixel may cover more than the shape does.</summary>
    void Trim(SKRectI area, ReadOnlySpan<uint> edge)
    {
        for (var y = area.Top; y < area.Bottom; y++)
        {
            var row = Pixels[(y * Width + area.Left)..(y * Width + area.Right)];
            var most = edge.Slice(y * Width + area.Left, row.Length);
            var wide = MemoryMarshal.Cast<uint, Vector<uint>>(row);
            var mostWide = MemoryMarshal.Cast<uint, Vector<uint>>(most);
            for (var i = 0; i < wide.Length; i++)
                if (Vector.GreaterThanAny(wide[i] >>> 24, mostWide[i] >>> 24))
                    Trim(row.Slice(i * Vector<uint>.Count, Vector<uint>.Count), most[(i * Vector<uint>.Count)..]);
            var rest = wide.Length * Vector<uint>.Count;
            Trim(row[rest..], most[rest..]);
        }
    }

    static void Trim(Span<uint> colors, ReadOnlySpan<uint> edge)
    {
        for (var i = 0; i < colors.Length; i++)
        {
            uint most = edge[i] >> 24, alpha = colors[i] >> 24;
            if (alpha > most) colors[i] = most == 0 ? 0 : Faded(colors[i], most * 256 / alpha);
        }
    }

    static uint Faded(uint color, uint share)
    {
        const uint odd = 0x00FF00FF;
        return ((color & odd) * share >> 8 & odd) | ((color >> 8 & odd) * share & ~odd);
    }

    /// <summary>The colour at a place; transparent outside of the surface.</summary>
    public Color ColorAt(Vector2 place)
    {
        var at = ToPixel(place);
        return at.X < 0 || at.Y < 0 || at.X >= Width || at.Y >= Height ? Color.Clear : memory.GetPixel((int)at.X, (int)at.Y);
    }

    /// <summary>Replaces all paint by another picture, or by nothing. Strokes that restore still uncover the original.</summary>
    /// <param name="at">Where the picture's pivot lies.</param>
    public void Cover(Picture? picture, Vector2 at = default)
    {
        Pixels.Clear();
        if (picture != null) Draw(picture, memory, at);
        Changed();
    }

    /// <summary>A copy of the picture as it is now, which later strokes don't change.</summary>
    public Picture Copy()
    {
        using var copy = PaintStock.Take(memory.Info.WithColorType(SKImageInfo.PlatformColorType)); // the quickest format to draw
        using var pixels = memory.PeekPixels();
        pixels.ReadPixels(copy.Info, copy.GetPixels(), copy.RowBytes);
        copy.SetImmutable(); // lets the image share the pixels instead of copying them
        return Picture.From(SKImage.FromBitmap(copy), "painted", density);
    }

    public Vector2 ToPixel(Vector2 place) => (Picture.Pivot + new Vector2(place.X, -place.Y) * 100) * density;

    /// <summary>Shows what was written into <see cref="Pixels"/>.</summary>
    /// <param name="area">The changed area in pixels; null: everywhere.</param>
    public void Changed(SKRectI? area = null)
    {
        count.Forget();
        texture.Changed(area ?? new(0, 0, Width, Height));
    }

    public void Clear()
    {
        Pixels.Clear();
        Changed();
    }

    /// <summary>Takes all paint off, so that the surface is as it was at first.</summary>
    public void Restore()
    {
        OriginalPixels.CopyTo(Pixels);
        Changed();
    }

    /// <summary>The share of the shape's or the original's visible pixels that can be seen now.</summary>
    public float ShareVisible => count.Visible;

    /// <summary>The share of the shape's or the original's visible pixels that have another colour now.</summary>
    public float ShareChanged => count.Changed;

    static Span<uint> PixelsOf(SKBitmap bitmap) => MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan());

    public void Dispose()
    {
        texture.Dispose();
        stroke.Dispose();
        shape?.Dispose();
        seen?.Dispose();
        memory.Dispose();
        original.Dispose();
    }
}
