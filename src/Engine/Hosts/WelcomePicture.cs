using SkiaSharp;

namespace Engine.Hosts;

/// <summary>Art that is seen before the game has begun.</summary>
sealed class WelcomePicture : IDisposable
{
    readonly SKImage image;

    public WelcomePicture(string name)
    {
        var art = new SvgFile(Path.Join(Assets.Root, "art", name + ".svg"));
        var size = art.Size();
        image = art.Draw(size, Screen.Height / size.Y);
    }

    /// <summary>
    /// Fills the window. What the driver translates for the first texts and turned pictures is translated here, too, while nobody waits for
    /// it.
    /// </summary>
    public void Draw(SKCanvas canvas)
    {
        using var paint = new SKPaint { IsAntialias = true };
        canvas.RotateDegrees(10);
        canvas.DrawImage(image, SKRect.Create(9, 9), Sampling.Smooth, paint);
        canvas.DrawText("a", 9, 9, SKTextAlign.Left, Interface.Font.Black.Sized(9), paint);
        canvas.ResetMatrix();
        var scale = Math.Max((float)Screen.Width / image.Width, (float)Screen.Height / image.Height);
        var (width, height) = (image.Width * scale, image.Height * scale);
        canvas.DrawImage(image, SKRect.Create((Screen.Width - width) / 2, (Screen.Height - height) / 2, width, height), Sampling.Smooth);
    }

    public void Dispose() => image.Dispose();
}
