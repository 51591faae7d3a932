using System.Runtime.CompilerServices;

namespace Engine.Sound.Synth;

/// <summary>The reverb of a small bright room, in which all sounds play.</summary>
static class SmallRoom
{
    const float Seconds = 1.1f;

    /// <summary>Adds the reverb to both sides. In a loop, it rings from the end into the start.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Add(Span<float> left, Span<float> right, float amount, bool loop)
    {
        if (amount <= 0) return;
        Ring pass1 = new(241), pass2 = new(557), a = new(1117), b = new(1381), c = new(1583), d = new(1871);
        float keepA = a.Keep, keepB = b.Keep, keepC = c.Keep, keepD = d.Keep;
        float za = 0, zb = 0, zc = 0, zd = 0, low = 0;
        for (int i = loop ? -Math.Min(left.Length, 2 * Samples.Rate) : 0; i < left.Length; i++)
        {
            int at = i < 0 ? i + left.Length : i;
            float x = 0.5f * (left[at] + right[at]);
            low += 0.035f * (x - low);
            x = pass2.Scatter(pass1.Scatter(x - low)); // the room has no bass
            za += 0.6f * (a.Value - za);
            zb += 0.6f * (b.Value - zb);
            zc += 0.6f * (c.Value - zc);
            zd += 0.6f * (d.Value - zd);
            float h = 0.5f * (za + zb + zc + zd) - x;
            a.Push(keepA * (za - h));
            b.Push(keepB * (zb - h));
            c.Push(keepC * (zc - h));
            d.Push(keepD * (zd - h));
            if (i < 0) continue;
            left[i] += amount * (za + zc);
            if (right != left) right[i] += amount * (zb + zd);
        }
    }

    struct Ring(int length)
    {
        readonly float[] line = new float[length];
        int at;

        public readonly float Keep => Level.Fall((float)line.Length / Samples.Rate, Seconds);

        public readonly float Value => line[at];

        public void Push(float x)
        {
            line[at] = x;
            if (++at == line.Length) at = 0;
        }

        /// <summary>An all-pass filter: it smears a click without colouring it.</summary>
        public float Scatter(float x)
        {
            float y = Value;
            x += 0.6f * y;
            Push(x);
            return y - 0.6f * x;
        }
    }
}
