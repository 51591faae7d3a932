using SkiaSharp;

namespace Engine.Drawing.Pictures;

/// <summary>Writes and reads pictures made in the game as files.</summary>
public static class PictureFile
{
    public static byte[] ToPng(this Picture picture)
    {
        using var data = picture.Pixels(1).ToRasterImage().Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }
}
