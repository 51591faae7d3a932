using Engine.Sound.Synth;

namespace Engine.Sound;

/// <summary>Records the sound in place of a sound device, at the pace of the game's clock: for tests and tools.</summary>
public sealed class SoundRecorder : IDisposable
{
    readonly List<float> frames = [];
    double due;

    public SoundRecorder() => Sound.Recorder = this;

    /// <summary>All samples so far: pairs of left and right, 44,100 a second.</summary>
    public IReadOnlyList<float> Frames => frames;

    /// <summary>The loudness of the loudest tenth of a second, in decibels.</summary>
    public float Loudness => Level.Decibels(Level.Loudness(Left, whole: false));

    /// <summary>The median loudness of all tenths of a second, in decibels.</summary>
    public float UsualLoudness
    {
        get
        {
            var tenths = Left.Chunk(Samples.Rate / 10).Select(tenth => Level.Loudness(tenth, whole: true)).Order().ToArray();
            return Level.Decibels(tenths.Length == 0 ? 0 : tenths[tenths.Length / 2]);
        }
    }

    /// <summary>The highest peak in decibels; 0 would be the loudest that a device can play.</summary>
    public float Peak => Level.Decibels(frames.Count == 0 ? 0 : frames.Max(MathF.Abs));

    float[] Left => [.. frames.Where((_, i) => i % 2 == 0)];

    public void Save(string file) => WavFile.Write(file, [.. frames]);

    public void Dispose() => Sound.Recorder = null;

    internal void Take(double seconds)
    {
        due += seconds * Samples.Rate;
        var buffer = new float[2 * (int)due];
        due -= (int)due;
        Sound.Mixer.Mix(buffer);
        frames.AddRange(buffer);
    }
}
