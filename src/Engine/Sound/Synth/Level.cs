using System.Runtime.CompilerServices;

namespace Engine.Sound.Synth;

/// <summary>Measures how loud sounds are, and brings them all to their level.</summary>
static class Level
{
    const float Knee = 0.6f, Room = 0.25f;

    /// <summary>The share that is left after a time of something that falls by 60 dB in <paramref name="seconds"/>.</summary>
    public static float Fall(float time, float seconds) => MathF.Exp(-6.908f * time / seconds);

    public static float Factor(float decibels) => MathF.Pow(10, decibels / 20);

    public static float Decibels(float factor) => 20 * MathF.Log10(MathF.Max(factor, 1e-9f));

    /// <summary>
    /// The loudness in which the ear's weaker hearing of bass counts: of the whole sound, or of its loudest tenth of a second.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static float Loudness(ReadOnlySpan<float> sound, bool whole)
    {
        const int half = Samples.Rate / 20;
        double all = 0, loudest = 0, halfBefore = 0;
        float high = 0, before = 0;
        for (int start = 0; start < sound.Length; start += half)
        {
            float energy = 0;
            foreach (float x in sound.Slice(start, Math.Min(half, sound.Length - start)))
            {
                high = MathF.FusedMultiplyAdd(0.972f, high, 0.972f * (x - before));
                before = x;
                energy += high * high;
            }
            all += energy;
            loudest = Math.Max(loudest, halfBefore + energy);
            halfBefore = energy;
        }
        return (float)Math.Sqrt(whole ? all / sound.Length : loudest / (2 * half));
    }

    /// <summary>Scales the channels together to a level in decibels and rounds off the peaks, so that none passes 0.85.</summary>
    public static void Set(float decibels, bool whole, params ReadOnlySpan<float[]> channels)
    {
        float loudness = 1e-6f;
        foreach (var channel in channels) loudness = MathF.Max(loudness, Loudness(channel, whole));
        foreach (var channel in channels) Scale(channel, Factor(decibels) / loudness);
    }

    /// <summary>Scales a sound and rounds off its peaks.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Scale(Span<float> sound, float gain)
    {
        int i = 0;
        for (; i <= sound.Length - Vector<float>.Count; i += Vector<float>.Count)
        {
            Vector<float> x = new Vector<float>(sound[i..]) * gain, size = Vector.Abs(x), over = size - new Vector<float>(Knee);
            var rounded = x / size * (new Vector<float>(Knee) + over / (Vector<float>.One + over / Room));
            Vector.ConditionalSelect(Vector.GreaterThan(over, Vector<float>.Zero), rounded, x).CopyTo(sound[i..]);
        }
        for (; i < sound.Length; i++) sound[i] = Round(sound[i] * gain, Knee, Room);
    }

    /// <summary>Leaves a value up to the knee as it is, and compresses the part above it into the room that is left.</summary>
    public static float Round(float x, float knee, float room)
    {
        float over = MathF.Abs(x) - knee;
        return over <= 0 ? x : MathF.CopySign(knee + over / (1 + over / room), x);
    }
}
