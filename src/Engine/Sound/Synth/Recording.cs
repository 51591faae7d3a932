using System.Buffers.Binary;

namespace Engine.Sound.Synth;

/// <summary>A WAV file with 16 bits a sample, one or two channels, at any rate.</summary>
sealed record Recording : Recipe
{
    public required string File { get; init; }

    public override float LoopLength => 0;

    public override Samples Make(Instruments instruments) => Read(Assets.ReadBytes(File));

    Samples Read(ReadOnlySpan<byte> bytes)
    {
        if (bytes.Length < 44 || !bytes[..4].SequenceEqual("RIFF"u8)) throw new InvalidDataException($"{File} is no WAV file");
        int channels = 0, rate = 0;
        for (var at = 12; at + 8 <= bytes.Length;)
        {
            var length = Math.Min(BinaryPrimitives.ReadInt32LittleEndian(bytes[(at + 4)..]), bytes.Length - at - 8);
            if (length < 0) break;
            var chunk = bytes.Slice(at + 8, length);
            if (bytes.Slice(at, 4).SequenceEqual("fmt "u8) && length >= 16)
            {
                channels = BinaryPrimitives.ReadInt16LittleEndian(chunk[2..]);
                rate = BinaryPrimitives.ReadInt32LittleEndian(chunk[4..]);
                if (BinaryPrimitives.ReadInt16LittleEndian(chunk[14..]) != 16 || channels is < 1 or > 2 || rate is < 8000 or > 192000)
                    throw new InvalidDataException($"{File} needs 16 bits a sample, one or two channels and 8,000 to 192,000 samples a second");
            }
            else if (bytes.Slice(at, 4).SequenceEqual("data"u8) && channels > 0)
            {
                var left = Channel(chunk, channels, 0, rate);
                return new(left, channels == 1 ? left : Channel(chunk, channels, 1, rate), Loops: false);
            }
            at += 8 + length + length % 2;
        }
        throw new InvalidDataException($"{File} holds no sound");
    }

    /// <summary>One channel at the rate of the game.</summary>
    static float[] Channel(ReadOnlySpan<byte> data, int channels, int channel, int rate)
    {
        var frames = data.Length / 2 / channels;
        var sound = new float[(int)((long)frames * Samples.Rate / rate)];
        for (var i = 0; i < sound.Length; i++)
        {
            var place = (double)i * rate / Samples.Rate;
            var before = (int)place;
            float a = Sample(data, before), b = Sample(data, Math.Min(before + 1, frames - 1));
            sound[i] = a + (b - a) * (float)(place - before);
        }
        return sound;

        float Sample(ReadOnlySpan<byte> data, int frame) =>
            BinaryPrimitives.ReadInt16LittleEndian(data[((frame * channels + channel) * 2)..]) / 32768f;
    }
}
