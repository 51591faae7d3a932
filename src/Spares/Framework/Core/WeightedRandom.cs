namespace Spares.Framework;

/// <summary>Picks a random index of a list, more often where the weight is greater.</summary>
public static class WeightedRandom
{
    /// <summary>Picks a random index for these weights; -1 for an empty list.</summary>
    public static int RandomW(params float[] weights) => PrecalculatedRandomW(CalcLookups(weights));

    /// <summary>The sums of the weights, for weights that are used again and again.</summary>
    public static float[] CalcLookups(float[] weights)
    {
        var (sum, before) = (weights.Sum(), 0f);
        return [.. weights.Select(weight => before += weight / sum)];
    }

    public static int PrecalculatedRandomW(float[] lookups) => Find(Chance.Value, lookups);

    /// <summary>The first index whose sum reaches the number; the last one if rounding leaves a gap.</summary>
    internal static int Find(float needle, float[] lookups)
    {
        var index = Array.FindIndex(lookups, sum => sum >= needle);
        return index >= 0 ? index : lookups.Length - 1;
    }
}
