using SkiaSharp;
using Svg.Skia;

namespace Engine.Drawing;

/// <summary>
/// A picture at 100 pixels a unit. Vector art becomes pixels in the size that the screen needs, on worker threads; it is kept while
/// a scene uses it.
/// </summary>
public sealed class Picture : IDisposable
{
    SKImage? image;
    float imageScale;
    SKPicture? drawing;
    Func<SKImage>? live;

    Picture(string name) => Name = name;

    /// <summary>Below 1, vector art is made with fewer pixels than the screen has: for weak computers.</summary>
    public static float Sharpness { get; set; } = 1;

    public string Name { get; }

    /// <summary>In pixels of the art.</summary>
    public Vector2 Size { get; private init; }

    /// <summary>The point, from the upper left corner, that lies on the node's place. The middle, unless it was set.</summary>
    public Vector2 Pivot { get; set; }

    /// <summary>Left, top, right and bottom rims that keep their size when the picture is stretched.</summary>
    public Vector4 Slices { get; init; }

    /// <summary>From the left, top, right and bottom edge to the part on which other things are put.</summary>
    public Vector4 Padding { get; init; }

    /// <summary>Takes a picture below assets/art, such as "ui/menu/play", or an icon, such as "icons/strawberry".</summary>
    public static Picture Load(string name) => PictureShelf.Get(name, () => FromSvg(name, FindFile(name)));

    /// <summary>A picture made in the game. The caller keeps and disposes it.</summary>
    public static Picture From(SKImage image, string name = "made", float scale = 1) => new(name)
    {
        image = image, imageScale = scale, Size = new Vector2(image.Width, image.Height) / scale,
        Pivot = new Vector2(image.Width, image.Height) / scale / 2,
    };

    public static bool Exists(string name) => PathOf(name) != null;

    static string? PathOf(string name) => Assets.Find($"art/{name}.svg") ?? Assets.Find($"{name}.svg");

    /// <summary>A picture whose pixels change while it is shown.</summary>
    /// <param name="pixels">Asked for at each drawing; its giver disposes them.</param>
    internal static Picture Live(string name, Vector2 size, Func<SKImage> pixels) => new(name) { live = pixels, Size = size, Pivot = size / 2 };

    static string FindFile(string name) =>
        PathOf(name) ?? throw new FileNotFoundException($"There is no picture \"{name}\".");

    static Picture FromSvg(string name, string file)
    {
        var drawing = ReadSvg(file) ?? throw new InvalidDataException($"The picture \"{name}\" cannot be read.");
        var size = new Vector2(drawing.CullRect.Width, drawing.CullRect.Height);
        var notes = PictureNotes.Of(name);
        return new(name) { drawing = drawing, Size = size, Pivot = size / 2, Slices = notes.Slices, Padding = notes.Padding };
    }

    static SKPicture? ReadSvg(string file)
    {
        using var stream = File.OpenRead(file);
        if (PlainSvg.Read(stream) is { } plain) return plain;
        using var full = new SKSvg();
        return full.Load(file) is { } drawing ? SKPicture.Deserialize(drawing.Serialize()) : null;
    }

    /// <summary>The pixels to draw when one pixel of the art covers <paramref name="scale"/> pixels of the screen.</summary>
    public SKImage Pixels(float scale)
    {
        if (live != null) return live();
        scale *= Sharpness;
        if (image != null && (drawing == null || scale <= imageScale * 1.1f)) return image;
        var step = Math.Clamp(MathF.Pow(2, MathF.Ceiling(MathF.Log2(scale) * 2) / 2), 0.125f, 4);
        var info = new SKImageInfo(Math.Max(1, (int)MathF.Ceiling(Size.X * step)), Math.Max(1, (int)MathF.Ceiling(Size.Y * step)));
        using var surface = SKSurface.Create(info);
        surface.Canvas.Scale(info.Width / Size.X, info.Height / Size.Y);
        surface.Canvas.DrawPicture(drawing);
        image?.Dispose();
        imageScale = step;
        return image = surface.Snapshot();
    }

    public void Dispose()
    {
        image?.Dispose();
        drawing?.Dispose();
    }

    public override string ToString() => Name;
}
