using SkiaSharp;

namespace Engine.Hosts;

/// <summary>A picture that is drawn without a graphics card: all cores draw strips of it.</summary>
sealed class StripCanvas : IDisposable
{
    const int MostCores = 8;

    /// <summary>Water takes longer than the sky: who is done early takes another strip.</summary>
    const int StripsPerCore = 2;

    public SKBitmap Picture { get; private set; } = new(1, 1);

    public void Draw(int width, int height, Action<SKCanvas> draw)
    {
        if (Picture.Width != width || Picture.Height != height)
        {
            Picture.Dispose();
            Picture = new(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul));
        }
        using var recorder = new SKPictureRecorder();
        draw(recorder.BeginRecording(SKRect.Create(width, height)));
        using var drawing = recorder.EndRecording();
        var cores = Math.Min(Environment.ProcessorCount, MostCores);
        var strips = Math.Min(cores * StripsPerCore, height);
        Share(strips, cores, strip => Fill(drawing, height * strip / strips, height * (strip + 1) / strips));
    }

    /// <summary>
    /// Workers help as soon as they are free. Nobody waits for one who hasn't begun, as <see cref="Parallel"/> would: while a scene loads,
    /// all are busy with its pictures, and the game would stand still.
    /// </summary>
    static void Share(int parts, int cores, Action<int> work)
    {
        var next = -1;
        var left = new CountdownEvent(parts);
        for (var i = 1; i < cores; i++) ThreadPool.QueueUserWorkItem(_ => Help());
        Help();
        left.Wait();

        void Help()
        {
            for (int part; (part = Interlocked.Increment(ref next)) < parts; left.Signal()) work(part);
        }
    }

    void Fill(SKPicture drawing, int top, int bottom)
    {
        var size = Picture.Info.WithSize(Picture.Width, bottom - top);
        using var strip = SKSurface.Create(size, Picture.GetPixels() + top * Picture.RowBytes, Picture.RowBytes);
        strip.Canvas.Translate(0, -top);
        strip.Canvas.DrawPicture(drawing);
    }

    public void Dispose() => Picture.Dispose();
}
