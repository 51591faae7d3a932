namespace Engine.Sound.Synth;

enum FilterKind { Low, Band, High }

/// <summary>A state-variable filter. Its cutoff may change from block to block without a click.</summary>
struct Filter
{
    float first, second;

    public void Run(Span<float> block, FilterKind kind, float cut, float q)
    {
        float g = MathF.Tan(MathF.PI * MathF.Min(cut, 18000) / Samples.Rate), k = 1 / q, a = 1 / (1 + g * (g + k)), ag = a * g;
        float c1 = first, c2 = second;
        // The output mixes a share of the input, of the band and of the low part.
        var (ofInput, ofBand, ofLow) = kind switch
        {
            FilterKind.Low => (0f, 0f, 1f),
            FilterKind.Band => (0f, k, 0f),
            _ => (1f, -k, -1f),
        };
        foreach (ref float x in block)
        {
            float band = a * c1 + ag * (x - c2), low = c2 + g * band;
            c1 = 2 * band - c1;
            c2 = 2 * low - c2;
            x = ofInput * x + ofBand * band + ofLow * low;
        }
        (first, second) = (c1, c2);
    }
}
