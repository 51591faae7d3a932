using SkiaSharp;

namespace Engine.Hosts;

/// <summary>A picture that is drawn without a graphics card: each core takes a strip of it.</summary>
sealed class StripCanvas : IDisposable
{
    const int MostStrips = 8;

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
        var strips = Math.Min(Environment.ProcessorCount, MostStrips);
        Parallel.For(0, strips, strip => Fill(drawing, height * strip / strips, height * (strip + 1) / strips));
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
