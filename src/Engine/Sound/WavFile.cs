using Engine.Sound.Synth;

namespace Engine.Sound;

static class WavFile
{
    /// <summary>Pairs of left and right as 16 bits each.</summary>
    public static void Write(string file, ReadOnlySpan<float> frames)
    {
        using var writer = new BinaryWriter(File.Create(file));
        writer.Write("RIFF"u8);
        writer.Write(36 + frames.Length * 2);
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
        foreach (var x in frames) writer.Write((short)MathF.Round(Math.Clamp(x, -1, 1) * short.MaxValue));
    }
}
