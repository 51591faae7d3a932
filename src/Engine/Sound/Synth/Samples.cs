using System.Runtime.CompilerServices;

namespace Engine.Sound.Synth;

/// <summary>
/// A finished sound: <see cref="Rate"/> samples a second. It is kept in steps as fine as on a disc, which take half the memory of what it
/// was made with. A mono sound has the same array on both sides.
/// </summary>
sealed class Samples
{
    public const int Rate = 44100;

    /// <summary>The loudness of a 1 in the arrays.</summary>
    public const float Step = 1f / short.MaxValue;

    const int Tail = Rate / 100;

    public Samples(float[] left, float[] right, bool loops)
    {
        Left = Pack(left);
        Right = right == left ? Left : Pack(right);
        Loops = loops;
    }

    public Samples(float[] both, bool loops) : this(both, both, loops) { }

    public short[] Left { get; }
    public short[] Right { get; }
    public bool Loops { get; }

    public int Length => Left.Length;

    public float Seconds => (float)Length / Rate;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static short[] Pack(float[] sound)
    {
        var packed = new short[sound.Length];
        for (int i = 0; i < sound.Length; i++) packed[i] = (short)MathF.Round(Math.Clamp(sound[i], -1, 1) * short.MaxValue);
        return packed;
    }

    /// <summary>Adds a sound to a longer one. What passes the end goes on at the start.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Add(float[] sum, ReadOnlySpan<float> sound, int start, float gain)
    {
        start %= sum.Length;
        while (sound.Length > 0)
        {
            int count = Math.Min(sound.Length, sum.Length - start), i = 0;
            var into = sum.AsSpan(start, count);
            for (; i <= count - Vector<float>.Count; i += Vector<float>.Count)
                (new Vector<float>(into[i..]) + new Vector<float>(sound[i..]) * gain).CopyTo(into[i..]);
            for (; i < count; i++) into[i] += sound[i] * gain;
            sound = sound[count..];
            start = 0;
        }
    }

    /// <summary>The sound without the silence at its end.</summary>
    public static float[] Trim(float[] sound)
    {
        int heard = Array.FindLastIndex(sound, x => MathF.Abs(x) >= 0.0005f) + 1;
        Array.Resize(ref sound, Math.Min(sound.Length, heard + Tail));
        FadeOut(sound);
        return sound;
    }

    /// <summary>It ends without a click.</summary>
    public static void FadeOut(float[] sound)
    {
        for (int i = 0; i < Math.Min(Tail, sound.Length); i++) sound[^(i + 1)] *= (float)i / Tail;
    }
}
