namespace Engine.Sound.Synth;

/// <summary>Random numbers from -1 to 1. They are the same for every sound, so that a sound is the same each time it is made.</summary>
sealed class Noise
{
    uint state = 1;

    public float Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (int)state * (1f / int.MaxValue);
    }

    public void Fill(Span<float> block)
    {
        uint r = state;
        foreach (ref float x in block)
        {
            r ^= r << 13;
            r ^= r >> 17;
            r ^= r << 5;
            x = (int)r * (1f / int.MaxValue);
        }
        state = r;
    }
}
