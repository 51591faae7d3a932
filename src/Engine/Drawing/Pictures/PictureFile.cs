using SkiaSharp;

namespace Engine.Drawing.Pictures;

/// <summary>Pictures made in the game, as they are stored.</summary>
public static class PictureFile
{
    public static byte[] ToPng(this Picture picture)
    {
        using var data = picture.Pixels(1).ToRasterImage().Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }
}
