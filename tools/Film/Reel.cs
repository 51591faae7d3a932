using SkiaSharp;

namespace Film;

/// <summary>Collects pictures, compresses them on all processors, and joins them to an animated WebP file.</summary>
sealed class Reel(int width, int height, TimeSpan frameTime)
{
    const int Quality = 76, FileHeader = 12, FrameHeader = 16;

    readonly List<Task<byte[]>> frames = [];

    public void Add(SKImage picture) => frames.Add(Task.Run(() => Compress(picture)));

    /// <summary>The chunk of a single picture's file that holds the picture.</summary>
    static byte[] Compress(SKImage picture)
    {
        using (picture)
        using (var opaque = new SKBitmap(new SKImageInfo(picture.Width, picture.Height, SKImageInfo.PlatformColorType, SKAlphaType.Opaque)))
        {
            picture.ReadPixels(opaque.Info, opaque.GetPixels(), opaque.RowBytes, 0, 0);
            using var file = opaque.Encode(SKEncodedImageFormat.Webp, Quality);
            return file.ToArray()[FileHeader..];
        }
    }

    public void Save(string path)
    {
        using var file = new BinaryWriter(File.Create(path));
        file.Write("RIFF"u8);
        file.Write(0);
        file.Write("WEBP"u8);
        Begin("VP8X"u8, 10);
        file.Write(0x02);
        Write24(width - 1);
        Write24(height - 1);
        Begin("ANIM"u8, 6);
        file.Write(0);
        file.Write((short)1);
        foreach (var frame in frames)
        {
            Begin("ANMF"u8, FrameHeader + frame.Result.Length);
            Write24(0);
            Write24(0);
            Write24(width - 1);
            Write24(height - 1);
            Write24((int)frameTime.TotalMilliseconds);
            file.Write((byte)0x02);
            file.Write(frame.Result);
        }
        var length = (int)file.BaseStream.Length;
        file.BaseStream.Position = 4;
        file.Write(length - 8);

        void Begin(ReadOnlySpan<byte> name, int size)
        {
            file.Write(name);
            file.Write(size);
        }

        void Write24(int value)
        {
            file.Write((ushort)value);
            file.Write((byte)(value >> 16));
        }
    }
}
