using SkiaSharp;

namespace Engine.Drawing.Effects;

/// <summary>
/// Draws one pixel for sixty-four. Steam that fills the screen many times over takes a processor long, and is too soft to show the
/// difference.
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
        var needed = new SKSizeI(area.Width / Pixel + 1, area.Height / Pixel + 1);
        if (surface == null || needed != size)
        {
            surface?.Dispose();
            surface = SKSurface.Create(new SKImageInfo(needed.Width, needed.Height));
            size = needed;
        }
        surface.Canvas.Clear();
        surface.Canvas.SetMatrix(canvas.TotalMatrix.PostConcat(SKMatrix.CreateTranslation(-area.Left, -area.Top))
            .PostConcat(SKMatrix.CreateScale(1f / Pixel, 1f / Pixel)));
        draw(surface.Canvas);
        using var drawn = surface.Snapshot();
        canvas.Save();
        canvas.ResetMatrix();
        canvas.DrawImage(drawn, SKRect.Create(area.Left, area.Top, size.Width * Pixel, size.Height * Pixel), Sampling.Smooth);
        canvas.Restore();
    }

    public void Dispose() => surface?.Dispose();
}
