using SkiaSharp;

namespace Engine.Drawing.Pictures;

/// <summary>
/// An animated picture file that plays once, at the pace that its owner gives. The next frame is read on a worker thread; a slow computer
/// leaves frames out.
/// </summary>
public sealed class Film : IDisposable
{
    readonly SKCodec codec;
    readonly SKCodecFrameInfo[] frames;
    readonly double[] ends;
    readonly SKBitmap canvas;
    SKImage shown;
    Task<SKImage>? next;
    int frame, following, lastRead = -1;
    double position;

    Film(string name, SKCodec codec)
    {
        this.codec = codec;
        frames = codec.FrameInfo is { Length: > 0 } known ? known : [new SKCodecFrameInfo { Duration = 1000 }];
        canvas = new(codec.Info.WithColorType(SKImageInfo.PlatformColorType).WithAlphaType(SKAlphaType.Premul));
        var end = 0;
        ends = [.. frames.Select(one => (end += one.Duration) / 1000.0)];
        Length = (float)ends[^1];
        shown = Read(0);
        ReadAhead();
        Picture = Picture.Live(name, new(codec.Info.Width, codec.Info.Height), () => shown);
    }

    /// <summary>The present frame.</summary>
    public Picture Picture { get; }

    /// <summary>The film's length in seconds.</summary>
    public float Length { get; }

    public bool IsOver => position >= Length;

    /// <summary>
    /// Opens an asset such as "films/party.webp", or a whole path. A file that is no film is an <see cref="InvalidDataException"/>.
    /// </summary>
    public static Film Open(string file)
    {
        var path = Assets.Find(file) ?? file;
        if (!File.Exists(path)) throw new FileNotFoundException($"There is no film \"{file}\".");
        return Open(Path.GetFileNameWithoutExtension(file), SKCodec.Create(new SKFileStream(path)));
    }

    public static Film Read(string name, byte[] content) => Open(name, SKCodec.Create(SKData.CreateCopy(content)));

    static Film Open(string name, SKCodec? codec)
    {
        if (codec == null) throw new InvalidDataException($"\"{name}\" is no film.");
        try
        {
            return new(name, codec);
        }
        catch
        {
            codec.Dispose();
            throw;
        }
    }

    public void Advance(float seconds)
    {
        position = Math.Min(position + seconds, Length);
        if (position < ends[frame] || next == null) return;
        var before = shown;
        (shown, frame) = (next.GetAwaiter().GetResult(), following);
        before.Dispose();
        ReadAhead();
    }

    public void Rewind()
    {
        FinishReading();
        var before = shown;
        shown = Read(0);
        before.Dispose();
        (position, frame) = (0, 0);
        ReadAhead();
    }

    /// <summary>Has a worker read the next frame, and skips those whose time is over by now.</summary>
    void ReadAhead()
    {
        for (following = frame + 1; following < frames.Length - 1 && ends[following] <= position;) following++;
        var index = following;
        next = index < frames.Length ? Task.Run(() => Read(index)) : null;
    }

    SKImage Read(int index)
    {
        // The canvas still holds the frame that was read last. If this frame can't be built on it, the codec starts from an earlier one
        // that it needs.
        var ground = lastRead >= frames[index].RequiredFrame ? lastRead : -1;
        var result = codec.GetPixels(canvas.Info, canvas.GetPixels(), canvas.RowBytes, new SKCodecOptions(index, ground));
        lastRead = index;
        if (result is not (SKCodecResult.Success or SKCodecResult.IncompleteInput))
            throw new InvalidDataException($"Frame {index} of the film can't be read: {result}.");
        return SKImage.FromPixelCopy(canvas.Info, canvas.GetPixels(), canvas.RowBytes);
    }

    void FinishReading()
    {
        try
        {
            next?.GetAwaiter().GetResult().Dispose();
        }
        catch (InvalidDataException)
        {
            // This frame isn't needed any more.
        }
        next = null;
    }

    public void Dispose()
    {
        FinishReading();
        shown.Dispose();
        canvas.Dispose();
        codec.Dispose();
    }
}
