using System.Collections.Concurrent;
using Engine.Sound.Synth;

namespace Engine.Sound;

/// <summary>
/// Adds up all channels, and lowers the volume for a moment where the sum would be too loud. The game only ever adds to the mixer's queue.
/// </summary>
sealed class Mixer
{
    const int Block = 256;
    const float Loudest = 0.8f, Headroom = 0.18f;
    /// <summary>How far the volume goes back to normal in one block, after something too loud.</summary>
    const float Return = 0.02f;

    readonly ConcurrentQueue<Channel> arriving = new();
    readonly List<Channel> channels = new(64);
    readonly float[] left = new float[Block], right = new float[Block];
    float limit = 1, level = 1;
    volatile float volume = 1;
    volatile bool isMuted;

    public float Volume { get => volume; set => volume = value; }

    /// <summary>Set while the window is minimised.</summary>
    public bool IsMuted { set => isMuted = value; }

    public void Add(Channel channel) => arriving.Enqueue(channel);

    /// <summary>Fills the span with pairs of left and right.</summary>
    public void Mix(Span<float> frames)
    {
        while (arriving.TryDequeue(out var channel)) channels.Add(channel);
        for (; frames.Length > 0; frames = frames[(2 * Math.Min(Block, frames.Length / 2))..])
        {
            var count = Math.Min(Block, frames.Length / 2);
            Span<float> l = left.AsSpan(0, count), r = right.AsSpan(0, count);
            l.Clear();
            r.Clear();
            foreach (var channel in channels) channel.Mix(l, r);
            Limit(l, r, frames);
        }
        channels.RemoveAll(static channel => channel.IsOver);
    }

    void Limit(ReadOnlySpan<float> l, ReadOnlySpan<float> r, Span<float> frames)
    {
        var peak = 0f;
        for (var i = 0; i < l.Length; i++) peak = MathF.Max(peak, MathF.Max(MathF.Abs(l[i]), MathF.Abs(r[i])));
        var wanted = isMuted ? 0 : volume;
        limit = MathF.Min(limit + (1 - limit) * Return, Loudest / MathF.Max(peak * wanted, Loudest));
        var step = (limit * wanted - level) / l.Length;
        for (var i = 0; i < l.Length; i++)
        {
            level += step;
            frames[2 * i] = Level.Round(l[i] * level, Loudest, Headroom);
            frames[2 * i + 1] = Level.Round(r[i] * level, Loudest, Headroom);
        }
    }
}
