using SkiaSharp;

namespace Engine.Drawing.Pictures;

/// <summary>Tells pictures whose colours end at their edges, such as walls and cards, from those that fade out before.</summary>
static class PictureRim
{
    /// <summary>
    /// The share of an edge that visible pixels may touch before the edge counts as hard: round things touch it here and there.
    /// </summary>
    const float LargestTouch = 0.15f;

    public static bool IsHard(SKImage image)
    {
        using var pixels = image.PeekPixels();
        if (pixels == null || pixels.BytesPerPixel != 4) return true;
        var colors = pixels.GetPixelSpan<uint>();
        int width = image.Width, height = image.Height, row = pixels.RowBytes / 4;
        int across = 0, down = 0;
        for (var x = 0; x < width; x++) across += Opaque(colors[x]) + Opaque(colors[(height - 1) * row + x]);
        for (var y = 0; y < height; y++) down += Opaque(colors[y * row]) + Opaque(colors[y * row + width - 1]);
        return across > width * LargestTouch || down > height * LargestTouch;
    }

    /// <summary>1 for a pixel that is at least half opaque, which is its highest bit; otherwise 0.</summary>
    static int Opaque(uint color) => (int)(color >> 31);
}
