using SkiaSharp;

namespace Engine.Drawing.Pictures;

/// <summary>
/// How pixels of a picture are read. Smaller copies are only made and read where a picture is shown much smaller than it is.
/// </summary>
static class Sampling
{
    const float MuchSmaller = 1.7f;

    public static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);
    static readonly SKSamplingOptions shrunk = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    /// <summary>A processor takes four times as long to mix two copies.</summary>
    static readonly SKSamplingOptions shrunkByProcessor = new(SKFilterMode.Linear, SKMipmapMode.Nearest);

    /// <param name="scale">How many pixels of the screen one pixel of the art covers.</param>
    public static SKSamplingOptions For(SKImage image, Picture picture, float scale) =>
        image.Width > picture.Size.X * scale * MuchSmaller ? Painter.HasCard ? shrunk : shrunkByProcessor : Smooth;
}
