using SkiaSharp;

namespace Engine.Drawing.Pictures;

/// <summary>
/// Draws light without edges with fewer pixels. A processor takes six times as long for a turned picture as for an upright one, and such
/// light looks the same.
/// </summary>
static class SoftLight
{
    /// <param name="target">The area that the drawing covers.</param>
    /// <param name="pixel">The width and height of the drawing's pixels, in pixels of the screen.</param>
    public static void Draw(SKCanvas canvas, Action<SKCanvas> draw, SKRect target, int pixel)
    {
        var (enlarged, reduced) = (SKMatrix.CreateScale(pixel, pixel), SKMatrix.CreateScale(1f / pixel, 1f / pixel));
        var place = canvas.TotalMatrix;
        var area = SKRect.Intersect(place.MapRect(target), canvas.DeviceClipBounds);
        if (area.IsEmpty) return;
        using var recorder = new SKPictureRecorder();
        var small = recorder.BeginRecording(SKRect.Inflate(reduced.MapRect(area), 1, 1)); // or a pixel that the rim cuts is missing
        small.SetMatrix(place.PostConcat(reduced));
        draw(small);
        using var drawing = recorder.EndRecording();
        using var light = SKImageFilter.CreatePicture(drawing);
        using var filter = SKImageFilter.CreateMatrix(enlarged, Sampling.Smooth, light);
        using var paint = new SKPaint { ImageFilter = filter };
        canvas.Save();
        canvas.ResetMatrix();
        canvas.ClipRect(area);
        canvas.DrawPaint(paint);
        canvas.Restore();
    }
}
