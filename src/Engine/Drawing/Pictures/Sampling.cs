using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Engine.Drawing.Pictures;

/// <summary>
/// Chooses how a picture's pixels are read. Smaller copies (mipmaps) are only made and read where a picture is shown much smaller than it
/// is.
/// </summary>
static class Sampling
{
    const float MuchSmaller = 1.7f;

    public static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);
    public static readonly SKSamplingOptions Shrunk = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    /// <summary>Reads the nearest of the smaller copies. Mixing two of them takes a processor four times as long.</summary>
    static readonly SKSamplingOptions shrunkByProcessor = new(SKFilterMode.Linear, SKMipmapMode.Nearest);

    [Kept("The copies of a picture are forgotten together with it.")]
    static readonly ConditionalWeakTable<SKImage, Task> copies = [];

    /// <param name="scale">How many pixels of the screen one pixel of the art covers.</param>
    public static SKSamplingOptions For(SKImage image, Picture picture, float scale)
    {
        if (image.Width <= picture.Size.X * scale * MuchSmaller) return Smooth;
        if (Painter.HasCard) return Shrunk;
        if (!PictureShelf.WorksAhead || !Painter.IsOnScreen) return shrunkByProcessor;
        return !picture.IsLive && copies.GetValue(image, MakeCopies).IsCompletedSuccessfully ? shrunkByProcessor : Smooth;
    }

    /// <summary>
    /// Has a worker make the smaller copies. The drawing library would make them at the first use, in every thread that draws a strip of
    /// the screen.
    /// </summary>
    static Task MakeCopies(SKImage image)
    {
        var small = image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, shrunkByProcessor, SKMatrix.CreateScale(0.25f, 0.25f));
        return SvgFile.Work(() =>
        {
            using (small)
            using (var paint = new SKPaint { Shader = small })
            using (var dot = SKSurface.Create(new SKImageInfo(1, 1)))
            {
                dot.Canvas.DrawPaint(paint);
                return true;
            }
        });
    }
}
