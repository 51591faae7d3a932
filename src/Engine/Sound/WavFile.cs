/*
 * Converts between float samples and the bytes of 16-bit WAV files. Write puts out a fixed header
 * and then the clamped values. Read walks through the chunks, takes channels and rate from the
 * format chunk and, at the first usable data chunk after it, has ReadChannel pick each side out of
 * the interleaved samples and resample it to Samples.Rate. Input without a supported format or
 * without sound ends in an InvalidDataException that names the file.
 */
using System.Buffers.Binary;
using Engine.Sound.Synth;

namespace Engine.Sound;

/// <summary>Reads and writes WAV files with 16 bits a sample.</summary>
static class WavFile
{
    const int HeaderLength = 44;

    /// <summary>Writes pairs of left and right.</summary>
    public static void Write(string file, ReadOnlySpan<float> frames)
    {
        using var writer = new BinaryWriter(File.Create(file));
        writer.Write("RIFF"u8);
        // The size leaves out the first 8 bytes; frames.Length counts single values, not pairs, at
        // 2 bytes each.
        writer.Write(HeaderLength - 8 + frames.Length * 2);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)2);
        writer.Write(Samples.Rate);
        writer.Write(Samples.Rate * 4);
        writer.Write((short)4);
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(frames.Length * 2);
        // Without the clamp, a value beyond 1 would not fit into a short.
        foreach (var x in frames) writer.Write((short)MathF.Round(Math.Clamp(x, -1, 1) * short.MaxValue));
    }

    /// <summary>Reads one or two channels at any rate. For one channel, both sides are the same array.</summary>
    public static (float[] Left, float[] Right) Read(ReadOnlySpan<byte> bytes, string file)
    {
        if (bytes.Length < HeaderLength || !bytes.StartsWith("RIFF"u8)) throw new InvalidDataException($"{file} is no WAV file");
        int channels = 0, rate = 0;
        for (var at = 12; at + 8 <= bytes.Length;)
        {
            var length = BinaryPrimitives.ReadInt32LittleEndian(bytes[(at + 4)..]);
            // Taken as unsigned, a length of -1 is huge and, like any other that passes the end,
            // is cut to the bytes left, so the walk cannot run backwards.
            var chunk = bytes.Slice(at + 8, (int)Math.Min((uint)length, bytes.Length - at - 8));
            if (bytes[at..].StartsWith("fmt "u8) && chunk.Length >= 16) (channels, rate) = ReadFormat(chunk, file);
            else if (bytes[at..].StartsWith("data"u8) && channels > 0 && chunk.Length >= 2 * channels)
            {
                var left = ReadChannel(chunk, channels, 0, rate);
                return (left, channels == 1 ? left : ReadChannel(chunk, channels, 1, rate));
            }
            // Chunks start at even distances: one of 5 bytes is followed by a padding byte, so the
            // step is 14.
            at += 8 + chunk.Length + chunk.Length % 2;
        }
        throw new InvalidDataException($"{file} holds no sound");
    }

    static (int Channels, int Rate) ReadFormat(ReadOnlySpan<byte> chunk, string file)
    {
        int kind = BinaryPrimitives.ReadInt16LittleEndian(chunk), channels = BinaryPrimitives.ReadInt16LittleEndian(chunk[2..]);
        int rate = BinaryPrimitives.ReadInt32LittleEndian(chunk[4..]), bits = BinaryPrimitives.ReadInt16LittleEndian(chunk[14..]);
        return kind == 1 && bits == 16 && channels is 1 or 2 && rate is >= 8000 and <= 192000
            ? (channels, rate)
            : throw new InvalidDataException($"{file} needs 16 bits a sample, one or two channels and 8,000 to 192,000 samples a second");
    }

    /// <summary>Reads one channel, converted to the rate of the game.</summary>
    static float[] ReadChannel(ReadOnlySpan<byte> data, int channels, int channel, int rate)
    {
        var frames = data.Length / 2 / channels;
        // The product is a long because frames times rate can exceed an int.
        var sound = new float[(int)((long)frames * Samples.Rate / rate)];
        for (var i = 0; i < sound.Length; i++)
        {
            // At half of Samples.Rate, i = 3 gives 1.5, midway between frames 1 and 2.
            var place = (double)i * rate / Samples.Rate;
            var before = (int)place;
            // The last frame has no successor and is blended with itself.
            float a = Sample(data, before), b = Sample(data, Math.Min(before + 1, frames - 1));
            sound[i] = a + (b - a) * (float)(place - before);
        }
        return sound;

        float Sample(ReadOnlySpan<byte> data, int frame) =>
            BinaryPrimitives.ReadInt16LittleEndian(data[((frame * channels + channel) * 2)..]) / (float)short.MaxValue;
    }
}
