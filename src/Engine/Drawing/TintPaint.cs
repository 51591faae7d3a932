using SkiaSharp;

namespace Engine.Drawing;

/// <summary>A paint that colours pictures; it makes a new filter only when the colour changes.</summary>
sealed class TintPaint : IDisposable
{
    readonly SKPaint paint = new() { IsAntialias = true };
    Color present = Color.White;

    public SKPaint For(Color tint)
    {
        if (tint == present) return paint;
        if (tint.WithAlpha(1) != present.WithAlpha(1))
        {
            paint.ColorFilter?.Dispose();
            paint.ColorFilter = tint.WithAlpha(1) == Color.White
                ? null : SKColorFilter.CreateBlendMode(tint.WithAlpha(1), SKBlendMode.Modulate);
        }
        paint.Color = Color.White.WithAlpha(tint.A);
        present = tint;
        return paint;
    }

    public void Dispose()
    {
        paint.ColorFilter?.Dispose();
        paint.Dispose();
    }
}
