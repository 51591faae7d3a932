using SkiaSharp;

namespace Common.Kit.Photos;

/// <summary>A single picture that a game keeps for later under a name of its own, such as the finished dress.</summary>
public static class SavedPicture
{
    /// <summary>Stores a picture under a name, in place of an earlier one.</summary>
    public static void Save(string name, Picture picture) => Save([name], picture);

    public static void Save(IReadOnlyList<string> names, Picture picture)
    {
        if (names.Count == 0) return;
        var png = new Lazy<byte[]>(Encoder(picture));
        foreach (var name in names) SafeFile.WriteAsync(PathOf(name), () => png.Value).Forget($"writing {name}");
    }

    /// <summary>The stored picture, or null if there is none. The caller has to dispose it.</summary>
    public static Picture? Load(string name) => SafeFile.Read(PathOf(name), bytes => Picture.From(bytes, name)).Value;

    public static void Delete(string name) => SafeFile.Delete(PathOf(name));

    static string PathOf(string name) => $"pictures/{name}.png";

    /// <summary>
    /// Keeps the picture's present pixels, and returns a function that encodes them as PNG. The function takes long, and works on any
    /// thread, even after the picture was disposed.
    /// </summary>
    internal static Func<byte[]> Encoder(Picture picture)
    {
        var image = picture.PixelsToKeep(1);
        using var copy = picture.IsLive ? SKBitmap.FromImage(image) : null;
        using var kept = copy == null ? null : SKImage.FromBitmap(copy);
        var (size, look) = (new SKImageInfo(image.Width, image.Height), (kept ?? image).ToShader()); // the shader keeps the pixels alive
        return () =>
        {
            using (look)
            using (var paint = new SKPaint { Shader = look, BlendMode = SKBlendMode.Src })
            using (var surface = SKSurface.Create(size))
            {
                surface.Canvas.DrawPaint(paint);
                using var drawn = surface.Snapshot();
                using var png = drawn.Encode(SKEncodedImageFormat.Png, 100);
                return png.ToArray();
            }
        };
    }
}
