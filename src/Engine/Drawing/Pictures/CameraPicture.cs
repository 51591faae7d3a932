using SkiaSharp;

namespace Engine.Drawing.Pictures;

/// <summary>A picture that a camera takes again and again without making a new one, such as a mirror or a screen in the scene.</summary>
public sealed class CameraPicture : IDisposable
{
    readonly int width, height;
    SKSurface? surface;
    SKImage? shown;

    public CameraPicture(int width, int height)
    {
        (this.width, this.height) = (width, height);
        Picture = Picture.Live("camera", new(width, height), () => shown ??= Surface.Snapshot());
    }

    /// <summary>The latest photograph; sprites that show this picture follow it.</summary>
    public Picture Picture { get; }

    SKSurface Surface => surface ??= Painter.CreateSurface(width, height);

    public void Take(Camera camera, Color? background = null)
    {
        Release();
        camera.Draw(Surface.Canvas, width, height, background);
    }

    /// <summary>Drops the image of the last photograph. The surface would otherwise be copied before it is drawn on again.</summary>
    void Release()
    {
        shown?.Dispose();
        shown = null;
    }

    public void Dispose()
    {
        Release();
        surface?.Dispose();
        surface = null;
    }
}
