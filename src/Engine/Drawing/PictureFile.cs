using SkiaSharp;

namespace Engine.Drawing;

/// <summary>Pictures made in the game, as they are stored.</summary>
public static class PictureFile
{
    public static byte[] ToPng(this Picture picture)
    {
        using var image = picture.Pixels(1).ToRasterImage(true);
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }

    /// <summary>Null if the data is no picture.</summary>
    public static Picture? FromPng(byte[] data) => SKImage.FromEncodedData(data) is { } image ? Picture.From(image, "stored") : null;
}
