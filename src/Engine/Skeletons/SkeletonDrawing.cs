using SkiaSharp;

namespace Engine.Skeletons;

/// <summary>
/// Draws the pictures of one skeleton: from a sheet in one call with a graphics card, one by one without it. Their edges need no smoothing,
/// because every picture has a clear rim.
/// </summary>
sealed class SkeletonDrawing : IDisposable
{
    readonly TintPaint tinted = new();
    readonly SKPaint faded = new();
    readonly Sheet sheet = new();

    public void Draw(SKCanvas canvas, Pose pose, Wardrobe.Fitted[] wardrobe, float scale, Color tint, Dictionary<string, Color> slotTints)
    {
        if (tint.A <= 0 || pose.Drawn.IsEmpty) return;
        var isSeeThrough = tint.A < 1;
        if (isSeeThrough)
        {
            // A faded figure is drawn as a whole, or the limbs would show through the clothes.
            faded.Color = Color.White.WithAlpha(tint.A);
            canvas.SaveLayer(new SKRect(pose.Bounds.Min.X, pose.Bounds.Min.Y, pose.Bounds.Max.X, pose.Bounds.Max.Y), faded);
            tint = tint.WithAlpha(1);
        }
        if (canvas.Context == null || !sheet.Draw(canvas, pose, wardrobe, scale, tint, slotTints))
            DrawOneByOne(canvas, pose, scale, tint, slotTints);
        if (isSeeThrough) canvas.Restore();
    }

    void DrawOneByOne(SKCanvas canvas, Pose pose, float scale, Color tint, Dictionary<string, Color> slotTints)
    {
        var place = canvas.TotalMatrix;
        foreach (ref readonly var part in pose.Drawn)
        {
            var m = part.Place;
            canvas.SetMatrix(place.PreConcat(new(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1)));
            var color = slotTints.Count > 0 && slotTints.TryGetValue(part.Slot, out var own) ? own * tint : tint;
            var image = part.Picture.Pixels(scale * part.Scale);
            var sampling = Sampling.For(image, part.Picture, scale * part.Scale); // dyed hair has more pixels than a doll on a floor needs
            canvas.DrawImage(image, new SKRect(0, 0, part.Size.X, part.Size.Y), sampling, PaintFor(color));
        }
        canvas.SetMatrix(place);
    }

    SKPaint? PaintFor(Color color)
    {
        if (color == Color.White) return null;
        var paint = tinted.For(color);
        paint.IsAntialias = false;
        return paint;
    }

    public void Dispose()
    {
        sheet.Dispose();
        tinted.Dispose();
        faded.Dispose();
    }
}
