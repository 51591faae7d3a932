using SkiaSharp;

namespace Engine.Drawing;

/// <summary>Draws a picture whose corners keep their size while the middle stretches.</summary>
public static class SlicedDrawing
{
    /// <param name="canvas">The canvas, in pixels of the art.</param>
    /// <param name="image">The picture's pixels, of any resolution.</param>
    /// <param name="size">The picture's size in pixels of the art.</param>
    /// <param name="slices">Left, top, right, bottom, in pixels of the art.</param>
    /// <param name="target">Where to draw; a target smaller than the rims shrinks them.</param>
    public static void Draw(SKCanvas canvas, SKImage image, Vector2 size, Vector4 slices, SKRect target, SKPaint paint)
    {
        var fit = RimScale(size, slices, new(target.Width, target.Height));
        float toX = fit * size.X / image.Width, toY = fit * size.Y / image.Height;
        var middle = new SKRectI(
            (int)MathF.Round(slices.X * image.Width / size.X), (int)MathF.Round(slices.Y * image.Height / size.Y),
            Math.Min(image.Width - 1, (int)MathF.Round((size.X - slices.Z) * image.Width / size.X)),
            Math.Min(image.Height - 1, (int)MathF.Round((size.Y - slices.W) * image.Height / size.Y)));
        canvas.Save();
        canvas.Translate(target.Left, target.Top);
        canvas.Scale(toX, toY);
        var wasSmooth = paint.IsAntialias;
        paint.IsAntialias = false; // smooth edges would let the background shine through between the parts
        canvas.DrawImageNinePatch(image, middle, new(0, 0, target.Width / toX, target.Height / toY), SKFilterMode.Linear, paint);
        paint.IsAntialias = wasSmooth;
        canvas.Restore();
    }

    /// <summary>
    /// The factor by which rims are drawn: 1 where there is room for them, less where there isn't. Without rims on two sides, the others
    /// grow and shrink with these sides.
    /// </summary>
    public static float RimScale(Vector2 size, Vector4 slices, Vector2 target)
    {
        float across = slices.X + slices.Z, down = slices.Y + slices.W;
        var scale = down == 0 && across > 0 ? target.Y / size.Y : across == 0 && down > 0 ? target.X / size.X : 1;
        if (across > 0) scale = Math.Min(scale, target.X / across);
        return down > 0 ? Math.Min(scale, target.Y / down) : scale;
    }
}
