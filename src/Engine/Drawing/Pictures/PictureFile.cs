using SkiaSharp;

namespace Engine.Drawing.Pictures;

/// <summary>Turns pictures made in the game into files.</summary>
public static class PictureFile
{
    public static byte[] ToPng(this Picture picture)
    {
        using var data = picture.Pixels(1).ToRasterImage().Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }
}
