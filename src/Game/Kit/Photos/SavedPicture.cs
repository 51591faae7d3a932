using SkiaSharp;

namespace Game.Kit.Photos;

/// <summary>A single picture that a game keeps for later under a name of its own, such as the finished dress.</summary>
public static class SavedPicture
{
    /// <summary>Takes the place of an earlier one.</summary>
    public static void Save(string name, Picture picture) => SafeFile.WriteAsync(PathOf(name), Encoder(picture)).Forget($"writing {name}");

    /// <summary>None if it was never saved. The caller keeps and disposes it.</summary>
    public static Picture? Load(string name) => SafeFile.Read(PathOf(name), bytes => Decode(bytes, name)).Value;

    public static void Delete(string name) => SafeFile.Delete(PathOf(name));

    static string PathOf(string name) => $"pictures/{name}.png";

    /// <summary>
    /// Copies the pixels now. Making a PNG of them takes long, and can be done on any thread, also after the picture is gone.
    /// </summary>
    internal static Func<byte[]> Encoder(Picture picture)
    {
        var pixels = SKBitmap.FromImage(picture.Pixels(1));
        return () =>
        {
            using (pixels)
            using (var png = pixels.Encode(SKEncodedImageFormat.Png, 100))
                return png.ToArray();
        };
    }

    internal static Picture? Decode(byte[] png, string name) =>
        SKImage.FromEncodedData(png) is { } image ? Picture.From(image, name) : null;
}
