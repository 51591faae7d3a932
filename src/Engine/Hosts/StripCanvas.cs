using SkiaSharp;

namespace Engine.Hosts;

/// <summary>A picture that is drawn without a graphics card: all cores draw strips of it.</summary>
sealed class StripCanvas : IDisposable
{
    const int MostCores = 8;

    /// <summary>
    /// More strips than cores even the load out: water takes longer to draw than the sky, and a core that is done early takes another
    /// strip.
    /// </summary>
    const int StripsPerCore = 2;

    readonly int helpers = Math.Min(Environment.ProcessorCount, MostCores) - 1;
    readonly SemaphoreSlim calls = new(0);

    /// <summary>The work that helper threads take part in; null ends them.</summary>
    volatile Action? help;

    public StripCanvas()
    {
        for (var i = 0; i < helpers; i++) new Thread(AwaitCalls) { IsBackground = true, Name = "Strips" }.Start();
    }

    /// <summary>The format of pixels that the window expects.</summary>
    public static SKImageInfo Format(int width, int height) => new(width, height, SKColorType.Bgra8888, SKAlphaType.Premul);

    public void Draw(SKPixmap picture, Action<SKCanvas> draw)
    {
        var (width, height) = (picture.Width, picture.Height);
        using var recorder = new SKPictureRecorder();
        draw(recorder.BeginRecording(SKRect.Create(width, height)));
        using var drawing = recorder.EndRecording();
        var strips = Math.Min((helpers + 1) * StripsPerCore, height);
        Share(strips, strip => Fill(picture, drawing, height * strip / strips, height * (strip + 1) / strips));
    }

    /// <summary>
    /// Splits work between this thread and helpers of its own: the usual workers may all be busy with pictures and sounds. Helpers that
    /// haven't begun aren't waited for.
    /// </summary>
    public void Share(int parts, Action<int> work)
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

    static void Fill(SKPixmap picture, SKPicture drawing, int top, int bottom)
    {
        var size = picture.Info.WithSize(picture.Width, bottom - top);
        using var strip = SKSurface.Create(size, picture.GetPixels() + top * picture.RowBytes, picture.RowBytes);
        strip.Canvas.Translate(0, -top);
        strip.Canvas.DrawPicture(drawing);
    }

    public void Dispose()
    {
        help = null;
        if (helpers > 0) calls.Release(helpers);
    }
}
