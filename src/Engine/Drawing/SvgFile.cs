/*
 * Opens the file anew at each call and turns it into pixels, through PlainSvg or, where that
 * returns null, Svg.Skia.
 */
using SkiaSharp;
using Svg.Skia;

namespace Engine.Drawing;

/// <summary>Vector art on the disk.</summary>
sealed record SvgFile(string Path)
{
    public Vector2 Size()
    {
        using var file = File.OpenRead(Path);
        return PlainSvg.ReadSize(file);
    }

    /// <summary>Takes some milliseconds; any thread may do it.</summary>
    public SKImage Draw(Vector2 size, float scale)
    {
        using var drawing = Read();
        var info = new SKImageInfo(Math.Max(1, (int)MathF.Ceiling(size.X * scale)), Math.Max(1, (int)MathF.Ceiling(size.Y * scale)));
        using var surface = SKSurface.Create(info);
        // Sizes round up: 10.2 at scale 2 gives 21 pixels, so the art stretches by 21 / 10.2 to
        // fill them.
        surface.Canvas.Scale(info.Width / size.X, info.Height / size.Y);
        surface.Canvas.DrawPicture(drawing);
        return surface.Snapshot();
    }

    SKPicture Read()
    {
        using var file = File.OpenRead(Path);
        if (PlainSvg.Read(file) is { } plain) return plain;
        using var full = new SKSvg();
        // Disposing full frees its picture too, so the caller gets a copy.
        return SKPicture.Deserialize((full.Load(Path) ?? throw new InvalidDataException($"{Path} is no picture.")).Serialize())!;
    }
}
