using SkiaSharp;

namespace Engine.Drawing.Effects;

/// <summary>
/// Draws at an eighth of the width and height, and enlarges the result. A processor takes long for steam that fills the screen many times
/// over, and such soft things look the same.
/// </summary>
sealed class CoarseLayer : IDisposable
{
    const int Pixel = 8;

    SKSurface? surface;
    SKSizeI size;

    public void Draw(SKCanvas canvas, Action<SKCanvas> draw)
    {
        var area = canvas.DeviceClipBounds;
        if (area.IsEmpty) return;
        var (left, top) = (area.Left / Pixel * Pixel, area.Top / Pixel * Pixel); // whole coarse pixels, so that none flickers
        var needed = new SKSizeI((area.Right - left) / Pixel + 1, (area.Bottom - top) / Pixel + 1);
        if (surface == null || needed != size)
        {
            surface?.Dispose();
            surface = SKSurface.Create(new SKImageInfo(needed.Width, needed.Height));
            size = needed;
        }
        surface.Canvas.Clear();
        surface.Canvas.SetMatrix(canvas.TotalMatrix.PostConcat(SKMatrix.CreateTranslation(-left, -top))
            .PostConcat(SKMatrix.CreateScale(1f / Pixel, 1f / Pixel)));
        draw(surface.Canvas);
        using var drawn = surface.Snapshot();
        canvas.Save();
        canvas.ResetMatrix();
        canvas.DrawImage(drawn, SKRect.Create(left, top, size.Width * Pixel, size.Height * Pixel), Sampling.Smooth);
        canvas.Restore();
    }

    public void Dispose() => surface?.Dispose();
}
