using SkiaSharp;

namespace Engine.Drawing;

/// <summary>All pictures of an effect in one image, so that one call draws every particle.</summary>
sealed class ParticleSheet : IDisposable
{
    const int Gap = 2;

    /// <summary>Where a frame lies, and how many of its pixels make one pixel of the art.</summary>
    public readonly record struct Cell(SKRect Area, float Density);

    Picture[] pictures = [];
    (int Columns, int Rows) frames = (1, 1);
    SKImage[] parts = [];
    SKImage? joined;

    public Cell[] Cells { get; private set; } = [];

    public int FrameCount => frames.Columns * frames.Rows;

    /// <summary>From the middle to a corner of the largest frame, in units.</summary>
    public float Radius { get; private set; }

    public void Load(ParticleEffect effect)
    {
        pictures = [.. effect.Pictures.Select(Picture.Load)];
        frames = effect.Sheet;
        parts = [];
        Radius = pictures.Max(picture => (picture.Size / new Vector2(frames.Columns, frames.Rows)).Length()) / 200;
    }

    /// <param name="scale">How many pixels of the screen one pixel of the art covers.</param>
    public SKImage Image(float scale)
    {
        var isOld = parts.Length != pictures.Length;
        if (isOld) parts = new SKImage[pictures.Length];
        for (var i = 0; i < pictures.Length; i++)
        {
            var pixels = pictures[i].Pixels(scale);
            if (parts[i] == pixels) continue;
            parts[i] = pixels;
            isOld = true;
        }
        if (isOld) Join();
        return joined ?? parts[0];
    }

    void Join()
    {
        joined?.Dispose();
        joined = null;
        var cells = new List<Cell>();
        var x = 0;
        for (var i = 0; i < parts.Length; x += parts[i++].Width + Gap) AddCells(cells, x, parts[i], parts[i].Width / pictures[i].Size.X);
        Cells = [.. cells];
        if (parts.Length == 1) return;
        using var surface = SKSurface.Create(new SKImageInfo(x, parts.Max(part => part.Height)));
        x = 0;
        foreach (var part in parts)
        {
            surface.Canvas.DrawImage(part, x, 0, SKSamplingOptions.Default);
            x += part.Width + Gap;
        }
        joined = surface.Snapshot();
    }

    void AddCells(List<Cell> cells, int left, SKImage part, float density)
    {
        float width = (float)part.Width / frames.Columns, height = (float)part.Height / frames.Rows;
        for (var i = 0; i < FrameCount; i++)
            cells.Add(new(SKRect.Create(left + i % frames.Columns * width, i / frames.Columns * height, width, height), density));
    }

    public void Dispose() => joined?.Dispose();
}
