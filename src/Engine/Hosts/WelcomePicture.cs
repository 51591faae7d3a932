using SkiaSharp;

namespace Engine.Hosts;

/// <summary>The picture that fills the window while the game loads.</summary>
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
    /// Draws the picture over the whole window. Below it, a text and a turned picture make the driver compile its programs for these now,
    /// and not during play.
    /// </summary>
    public void Draw(SKCanvas canvas)
    {
        using var paint = new SKPaint { IsAntialias = true };
        canvas.RotateDegrees(10);
        canvas.DrawImage(image, SKRect.Create(9, 9), Sampling.Smooth, paint);
        canvas.DrawText("a", 9, 9, SKTextAlign.Left, Interface.Font.Black.Sized(9), paint);
        canvas.ResetMatrix();
        SKRect window = canvas.DeviceClipBounds;
        canvas.DrawImage(image, window.AspectFill(new(image.Width, image.Height)), Sampling.Smooth);
    }

    public void Dispose() => image.Dispose();
}
