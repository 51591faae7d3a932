using SkiaSharp;

namespace Spares.Framework;

/// <summary>Loads and saves pictures in the player's files. These methods never throw: an error is logged, and they return false.</summary>
public static class Texture2DUtils
{
    /// <summary>Loads a picture. A readable file without a picture in it is deleted, so that it can be downloaded again.</summary>
    public static bool TryLoadSprite(string? path, out Picture? result)
    {
        result = null;
        if (path == null || !File.Exists(path)) return false;
        try
        {
            using var data = SKData.CreateCopy(File.ReadAllBytes(path));
            if (SKImage.FromEncodedData(data) is { } image)
            {
                result = Picture.From(image, Path.GetFileNameWithoutExtension(path));
                return true;
            }
            Log.Error("Can't read content at " + path);
            File.Delete(path);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Utils.LogException(exception, "Read texture");
        }
        return false;
    }

    public static bool TryLoadIconFor(string alias, out Picture? result) =>
        TryLoadSprite(ConstSettings.GetStorageIconPath(alias), out result);

    public static void CacheLikeIconFor(string alias, Picture icon)
    {
        if (ConstSettings.GetStorageIconPath(alias) is { } path) Utils.Try(() => SafeFile.Write(path, EncodeToPNG(icon)), "Save Icon.");
    }

    public static byte[] EncodeToPNG(Picture texture) => Encode(texture, SKEncodedImageFormat.Png);

    public static byte[] EncodeToJPG(Picture texture) => Encode(texture, SKEncodedImageFormat.Jpeg);

    static byte[] Encode(Picture texture, SKEncodedImageFormat format)
    {
        using var data = texture.Pixels(1).Encode(format, 90);
        return data.ToArray();
    }
}
