using SkiaSharp;

namespace Engine.Drawing;

/// <summary>Draws a picture whose corners keep their size while the middle stretches.</summary>
public static class SlicedDrawing
{
    static readonly SKSamplingOptions sampling = new(SKFilterMode.Linear);

    /// <param name="canvas">In pixels of the art.</param>
    /// <param name="image">The picture's pixels, of any resolution.</param>
    /// <param name="size">The picture's size in pixels of the art.</param>
    /// <param name="slices">Left, top, right, bottom, in pixels of the art.</param>
    /// <param name="target">Where to draw; a target smaller than the rims shrinks them.</param>
    public static void Draw(SKCanvas canvas, SKImage image, Vector2 size, Vector4 slices, SKRect target, SKPaint paint)
    {
        var fit = Math.Min(1, Math.Min(Fit(target.Width, slices.X + slices.Z), Fit(target.Height, slices.Y + slices.W)));
        float sx = image.Width / size.X, sy = image.Height / size.Y;
        Span<float> fromX = [0, slices.X * sx, image.Width - slices.Z * sx, image.Width];
        Span<float> fromY = [0, slices.Y * sy, image.Height - slices.W * sy, image.Height];
        Span<float> toX = [target.Left, target.Left + slices.X * fit, target.Right - slices.Z * fit, target.Right];
        Span<float> toY = [target.Top, target.Top + slices.Y * fit, target.Bottom - slices.W * fit, target.Bottom];
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 3; column++)
            {
                var from = new SKRect(fromX[column], fromY[row], fromX[column + 1], fromY[row + 1]);
                var to = new SKRect(toX[column], toY[row], toX[column + 1], toY[row + 1]);
                if (from.Width > 0 && from.Height > 0 && to.Width > 0 && to.Height > 0) canvas.DrawImage(image, from, to, sampling, paint);
            }
    }

    static float Fit(float room, float rims) => rims <= 0 ? 1 : room / rims;
}
