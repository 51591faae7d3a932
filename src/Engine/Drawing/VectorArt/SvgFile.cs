using SkiaSharp;
using Svg.Skia;

namespace Engine.Drawing.VectorArt;

/// <summary>Vector art on the disk.</summary>
sealed record SvgFile(string Path)
{
    /// <summary>One processor stays free for the game, which moves on meanwhile.</summary>
    static readonly SemaphoreSlim workers = new(Math.Max(1, Environment.ProcessorCount - 1));

    /// <summary>In play, the others may be needed to draw the screen.</summary>
    static readonly SemaphoreSlim workersInPlay = new(Math.Max(1, Environment.ProcessorCount / 2));

    public Vector2 Size()
    {
        using var file = File.OpenRead(Path);
        return PlainSvg.ReadSize(file);
    }

    public Task<SKImage> DrawAsync(Vector2 size, float scale) => Work(() => Draw(size, scale));

    public static async Task<T> Work<T>(Func<T> work)
    {
        var free = World.IsLoading ? workers : workersInPlay;
        await free.WaitAsync().ConfigureAwait(false);
        try { return await Task.Run(work).ConfigureAwait(false); }
        finally { free.Release(); }
    }

    /// <summary>Takes some milliseconds; any thread may do it.</summary>
    public SKImage Draw(Vector2 size, float scale)
    {
        using var drawing = Read();
        var info = new SKImageInfo(Math.Max(1, (int)MathF.Ceiling(size.X * scale)), Math.Max(1, (int)MathF.Ceiling(size.Y * scale)));
        using var surface = SKSurface.Create(info);
        surface.Canvas.Scale(info.Width / size.X, info.Height / size.Y);
        surface.Canvas.DrawPicture(drawing);
        return surface.Snapshot();
    }

    public SKPicture Read()
    {
        using var file = File.OpenRead(Path);
        if (PlainSvg.Read(file) is { } plain) return plain;
        using var full = new SKSvg();
        return SKPicture.Deserialize((full.Load(Path) ?? throw new InvalidDataException($"{Path} is no picture.")).Serialize())!;
    }
}
