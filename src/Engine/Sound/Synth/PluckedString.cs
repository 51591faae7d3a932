namespace Engine.Sound.Synth;

/// <summary>
/// A plucked string: a ring of samples that is smoothed a little in each round, because a string loses its highest tones first.
/// </summary>
sealed class PluckedString
{
    readonly float[] ring;
    readonly float smooth, tune, keep;
    int at;
    float before, smoothBefore, tunedBefore;

    public PluckedString(float hertz, float bright, float decay, Noise noise)
    {
        float period = Samples.Rate / hertz;
        smooth = 0.5f - 0.45f * bright;
        int length = (int)(period - smooth - 0.1f);
        float rest = period - smooth - length;
        tune = (1 - rest) / (1 + rest);
        keep = Level.Fall(period / Samples.Rate, decay);
        ring = new float[length];
        for (int i = 0; i < length; i++) ring[i] = (i < length / 5 ? 0.8f : -0.2f) + 0.15f * noise.Next();
    }

    public void Fill(Span<float> block)
    {
        var (line, i, x, y, z) = (ring, at, before, smoothBefore, tunedBefore);
        foreach (ref float sample in block)
        {
            float now = line[i], smoothed = now + smooth * (x - now);
            z = tune * (smoothed - z) + y;
            (x, y) = (now, smoothed);
            line[i] = keep * z;
            sample = now;
            if (++i == line.Length) i = 0;
        }
        (at, before, smoothBefore, tunedBefore) = (i, x, y, z);
    }
}
