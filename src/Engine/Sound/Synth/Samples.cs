using System.Runtime.CompilerServices;

namespace Engine.Sound.Synth;

/// <summary>
/// A finished sound: <see cref="Rate"/> samples a second, with 16 bits each. A tune holds each of its parts once, with the places where
/// they begin.
/// </summary>
sealed class Samples
{
    public const int Rate = 44100;

    const int Tail = Rate / 100;

    readonly (int Start, short[] Left, short[] Right)[] parts;

    public Samples(float[] both, bool loops) : this(Pack(both), null, loops) { }

    public Samples(float[] left, float[] right, bool loops) : this(Pack(left), left == right ? null : Pack(right), loops) { }

    Samples(short[] left, short[]? right, bool loops) : this([(0, left, right ?? left)], left.Length, loops) { }

    /// <summary>
    /// Takes the packed parts of a sound. Where both sides are the same array, it is mono. In a loop, samples beyond the end go on at the
    /// start.
    /// </summary>
    public Samples((int Start, short[] Left, short[] Right)[] parts, int length, bool loops) =>
        (this.parts, Length, Loops) = (parts, length, loops);

    /// <summary>Whether both sides are the same.</summary>
    public bool IsMono => parts[0].Left == parts[0].Right;

    public int Length { get; }

    public bool Loops { get; }

    public float Seconds => (float)Length / Rate;

    /// <summary>
    /// Reads both sides from a place on, which may also be a little before the start. Before and after a sound that doesn't loop there is
    /// silence.
    /// </summary>
    public void Read(int at, Span<float> left, Span<float> right)
    {
        left.Clear();
        right.Clear();
        foreach (var (start, partLeft, partRight) in parts)
            for (int turn = Loops ? -1 : 0; turn <= (Loops ? 1 : 0); turn++)
            {
                int from = at - start + turn * Length;
                Add(partLeft, from, left);
                if (!IsMono) Add(partRight, from, right);
            }
        if (IsMono) left.CopyTo(right);
    }

    /// <summary>Adds the samples of a sound from a place on, as far as there are any.</summary>
    static void Add(short[] sound, int from, Span<float> sum)
    {
        int skipped = Math.Max(0, -from), count = Math.Min(sum.Length, sound.Length - from) - skipped;
        if (count > 0) Add(sound.AsSpan(from + skipped, count), sum[skipped..]);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Add(ReadOnlySpan<short> sound, Span<float> sum)
    {
        const float one = 1f / short.MaxValue;
        int i = 0;
        for (; i <= sound.Length - Vector<short>.Count; i += Vector<short>.Count)
        {
            Vector.Widen(new Vector<short>(sound[i..]), out var first, out var second);
            Span<float> low = sum[i..], high = low[Vector<float>.Count..];
            (new Vector<float>(low) + Vector.ConvertToSingle(first) * one).CopyTo(low);
            (new Vector<float>(high) + Vector.ConvertToSingle(second) * one).CopyTo(high);
        }
        for (; i < sound.Length; i++) sum[i] += sound[i] * one;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static short[] Pack(ReadOnlySpan<float> sound)
    {
        var packed = GC.AllocateUninitializedArray<short>(sound.Length);
        int i = 0;
        for (; i <= sound.Length - Vector<short>.Count; i += Vector<short>.Count)
            Vector.Narrow(Whole(new(sound[i..])), Whole(new(sound[(i + Vector<float>.Count)..]))).CopyTo(packed, i);
        for (; i < sound.Length; i++) packed[i] = (short)MathF.Round(sound[i] * short.MaxValue);
        return packed;

        static Vector<int> Whole(Vector<float> x) => Vector.ConvertToInt32(Vector.Round(x * short.MaxValue));
    }

    /// <summary>Adds a sound to a longer one. Samples beyond the end go on at the start.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Add(Span<float> sum, ReadOnlySpan<float> sound, int start, float gain)
    {
        start %= sum.Length;
        while (sound.Length > 0)
        {
            int count = Math.Min(sound.Length, sum.Length - start), i = 0;
            var into = sum.Slice(start, count);
            for (; i <= count - Vector<float>.Count; i += Vector<float>.Count)
                (new Vector<float>(into[i..]) + new Vector<float>(sound[i..]) * gain).CopyTo(into[i..]);
            for (; i < count; i++) into[i] += sound[i] * gain;
            sound = sound[count..];
            start = 0;
        }
    }

    /// <summary>Cuts off the silence at the end of a sound.</summary>
    public static float[] Trim(float[] sound)
    {
        int heard = Array.FindLastIndex(sound, x => MathF.Abs(x) >= 0.0005f) + 1;
        Array.Resize(ref sound, Math.Min(sound.Length, heard + Tail));
        FadeOut(sound);
        return sound;
    }

    /// <summary>Fades the last moment of a sound, so that it ends without a click.</summary>
    public static void FadeOut(Span<float> sound)
    {
        for (int i = 0; i < Math.Min(Tail, sound.Length); i++) sound[^(i + 1)] *= (float)i / Tail;
    }
}
