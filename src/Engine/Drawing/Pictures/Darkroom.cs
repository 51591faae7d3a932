using SkiaSharp;

namespace Engine.Drawing.Pictures;

/// <summary>
/// Photographs that are still being read back from the graphics card. Reading the pixels at once would block the game until the card has
/// drawn them; a few frames later they are there.
/// </summary>
static class Darkroom
{
    const int Frames = 3;

    static readonly List<(SKImage Photo, int Due, TaskCompletionSource<Picture> Done)> waiting = [];

    public static Task<Picture> Develop(SKImage photo)
    {
        (Painter.Card as GRContext)?.Flush(submit: true);
        var done = new TaskCompletionSource<Picture>(TaskCreationOptions.RunContinuationsAsynchronously);
        waiting.Add((photo, Time.Frame + Frames, done));
        return done.Task;
    }

    /// <summary>Completes the photographs that have arrived; called once a frame.</summary>
    public static void Look()
    {
        for (var i = waiting.Count - 1; i >= 0; i--)
        {
            if (waiting[i].Due > Time.Frame) continue;
            var (photo, _, done) = waiting[i];
            waiting.RemoveAt(i);
            using (photo) done.SetResult(Picture.From(photo.ToRasterImage(ensurePixelData: true), "photograph"));
        }
    }

    public static void Reset()
    {
        foreach (var (photo, _, _) in waiting) photo.Dispose();
        waiting.Clear();
    }
}
