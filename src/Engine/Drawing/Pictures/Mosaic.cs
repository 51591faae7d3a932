using SkiaSharp;

namespace Engine.Drawing.Pictures;

/// <summary>
/// Vector art that is larger than the screen because the camera is near. Only the squares in sight are made, and a few of them reach the
/// graphics card in a frame: the whole picture would take a hundred megabytes and hold the game up. Until they are there, what was shown
/// before stays.
/// </summary>
sealed class Mosaic(SvgFile art, Vector2 size) : IDisposable
{
    const float KeepSeconds = 0.5f;

    static readonly List<Mosaic> live = [];

    readonly Task<SKPicture> drawing = Task.Run(art.Read);
    MosaicLevel? open, next;

    /// <summary>Workers that still draw squares which nobody wants any more. The art isn't disposed before they are done.</summary>
    Task late = Task.CompletedTask;
    double lastUse;

    /// <param name="scale">How many pixels one pixel of the art becomes.</param>
    /// <param name="target">Where the whole picture lies on the canvas, upright.</param>
    /// <param name="whole">The whole picture in a coarse size, shown where squares are missing.</param>
    public void Draw(SKCanvas canvas, float scale, SKRect target, SKPaint paint, SKImage whole)
    {
        if (lastUse == 0) live.Add(this);
        lastUse = Time.RealNow;
        var seen = SKRect.Intersect(canvas.LocalClipBounds, target);
        if (seen.Width <= 0 || seen.Height <= 0) return;
        if (scale == open?.Scale) Drop(ref next);
        else if (scale != next?.Scale)
        {
            Drop(ref next);
            next = new(drawing, size, scale);
        }
        if (next?.Prepare(seen, target) == true)
        {
            Drop(ref open);
            (open, next) = (next, null);
        }
        else if (next == null) open!.Prepare(seen, target);
        if (open == null) canvas.DrawImage(whole, target, Sampling.Smooth, paint);
        else open.Draw(canvas, seen, target, paint, whole);
    }

    void Drop(ref MosaicLevel? level)
    {
        if (level != null) late = Task.WhenAll(late, level.Close());
        level = null;
    }

    /// <summary>Frees the mosaics that haven't been drawn for a moment.</summary>
    public static void DropUnused() => live.RemoveAll(mosaic =>
    {
        mosaic.open?.DropUnseen(KeepSeconds);
        if (Time.RealNow - mosaic.lastUse < KeepSeconds) return false;
        mosaic.Close();
        return true;
    });

    void Close()
    {
        Drop(ref open);
        Drop(ref next);
        lastUse = 0;
    }

    public void Dispose()
    {
        Close();
        live.Remove(this);
        Task.WhenAll(late, drawing).ContinueWith(_ => drawing.Result.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);
    }
}
