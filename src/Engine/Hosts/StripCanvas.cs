using SkiaSharp;

namespace Engine.Hosts;

/// <summary>A picture that is drawn without a graphics card: all cores draw strips of it.</summary>
sealed class StripCanvas : IDisposable
{
    const int MostCores = 8;

    /// <summary>Water takes longer than the sky: who is done early takes another strip.</summary>
    const int StripsPerCore = 2;

    readonly int helpers = Math.Min(Environment.ProcessorCount, MostCores) - 1;
    readonly SemaphoreSlim calls = new(0);

    /// <summary>What is to be done now; null when everything is over.</summary>
    volatile Action? help;

    public StripCanvas()
    {
        for (var i = 0; i < helpers; i++) new Thread(AwaitCalls) { IsBackground = true, Name = "Strips" }.Start();
    }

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
        var strips = Math.Min((helpers + 1) * StripsPerCore, height);
        Share(strips, strip => Fill(drawing, height * strip / strips, height * (strip + 1) / strips));
    }

    /// <summary>
    /// Helpers of its own: the usual workers may all be busy with pictures and sounds, and the game would stand still. Nobody waits for one
    /// who hasn't begun.
    /// </summary>
    void Share(int parts, Action<int> work)
    {
        var next = -1;
        var left = new CountdownEvent(parts);
        help = () =>
        {
            for (int part; (part = Interlocked.Increment(ref next)) < parts; left.Signal()) work(part);
        };
        if (helpers > 0) calls.Release(helpers);
        help();
        left.Wait();
    }

    void AwaitCalls()
    {
        while (true)
        {
            calls.Wait();
            if (help is not { } present) return;
            present();
        }
    }

    void Fill(SKPicture drawing, int top, int bottom)
    {
        var size = Picture.Info.WithSize(Picture.Width, bottom - top);
        using var strip = SKSurface.Create(size, Picture.GetPixels() + top * Picture.RowBytes, Picture.RowBytes);
        strip.Canvas.Translate(0, -top);
        strip.Canvas.DrawPicture(drawing);
    }

    public void Dispose()
    {
        help = null;
        if (helpers > 0) calls.Release(helpers);
        Picture.Dispose();
    }
}
