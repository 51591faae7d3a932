using SkiaSharp;

namespace Engine.Drawing.Pictures;

/// <summary>
/// Draws light without edges at half the width and height. A processor takes six times as long for a turned picture as for an upright one,
/// and such light looks the same with fewer pixels.
/// </summary>
static class SoftLight
{
    const int Pixel = 2;

    static readonly SKMatrix enlarged = SKMatrix.CreateScale(Pixel, Pixel), reduced = SKMatrix.CreateScale(1f / Pixel, 1f / Pixel);

    /// <param name="target">The area that the drawing covers.</param>
    public static void Draw(SKCanvas canvas, Action<SKCanvas> draw, SKRect target)
    {
        var place = canvas.TotalMatrix;
        var area = SKRect.Intersect(place.MapRect(target), canvas.DeviceClipBounds);
        if (area.IsEmpty) return;
        using var recorder = new SKPictureRecorder();
        var small = recorder.BeginRecording(reduced.MapRect(area));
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
