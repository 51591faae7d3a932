using Engine.Sound.Synth;

namespace Engine.Sound;

/// <summary>Listens in place of a sound device, at the pace of the game's clock: for tests and tools.</summary>
public sealed class SoundRecorder : IDisposable
{
    readonly List<float> frames = [];
    double due;

    public SoundRecorder() => Sound.Recorder = this;

    /// <summary>What was heard so far: pairs of left and right, 44,100 a second.</summary>
    public IReadOnlyList<float> Frames => frames;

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
