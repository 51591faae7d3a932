using SkiaSharp;
using Svg.Skia;

namespace Engine.Drawing.VectorArt;

/// <summary>Vector art on the disk. A file that is missing or damaged is an empty picture, and is reported once.</summary>
sealed class SvgFile(string path)
{
    static readonly Vector2 emptySize = new(100);

    /// <summary>Limits the workers that draw art. One processor stays free for the game.</summary>
    static readonly SemaphoreSlim workers = new(Math.Max(1, Environment.ProcessorCount - 1));

    /// <summary>Limits the workers while a scene is played: the other processors may be needed to draw the screen.</summary>
    static readonly SemaphoreSlim workersInPlay = new(Math.Max(1, Environment.ProcessorCount / 2));

    public bool IsBroken { get; private set; }

    public Vector2 Size()
    {
        try
        {
            using var file = File.OpenRead(path);
            return PlainSvg.ReadSize(file) is { X: > 0, Y: > 0 } size ? size : throw new InvalidDataException("It has no size.");
        }
        catch (Exception exception)
        {
            Report(exception);
            return emptySize;
        }
    }

    void Report(Exception exception)
    {
        var isUnlisted = Path.GetFileName(Path.GetDirectoryName(path)) == "icons" && !File.Exists(path);
        if (!IsBroken) Log.Error(exception, isUnlisted ? $"{path} (is its name in assets/icons.txt?)" : path);
        IsBroken = true;
    }

    public Task<SKImage> DrawAsync(Vector2 size, float scale) => Work(() => Draw(size, scale));

    public static async Task<T> Work<T>(Func<T> work)
    {
        var free = World.IsLoading ? workers : workersInPlay;
        await free.WaitAsync().ConfigureAwait(false);
        try { return await Task.Run(work).ConfigureAwait(false); }
        finally { free.Release(); }
    }

    /// <summary>Turns the art into pixels. This takes some milliseconds; any thread may do it.</summary>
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
        try
        {
            using var file = File.OpenRead(path);
            if (PlainSvg.Read(file) is { } plain) return plain;
            using var full = new SKSvg();
            return SKPicture.Deserialize((full.Load(path) ?? throw new InvalidDataException("It is no picture.")).Serialize())!;
        }
        catch (Exception exception)
        {
            Report(exception);
            using var nothing = new SKPictureRecorder();
            nothing.BeginRecording(SKRect.Create(1, 1));
            return nothing.EndRecording();
        }
    }
}
