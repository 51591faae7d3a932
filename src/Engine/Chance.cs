namespace Engine;

/// <summary>The one source of randomness in the game, so that a seed decides a whole run.</summary>
public static class Chance
{
    static Random random = new();

    public static void Seed(int seed) => random = new(seed);

    /// <summary>A random number from 0 up to 1, without 1.</summary>
    public static float Value => random.NextSingle();

    public static bool Coin => random.Next(2) == 0;

    public static float Range(float from, float to) => from + (to - from) * random.NextSingle();

    /// <summary>A whole number from <paramref name="from"/> up to <paramref name="to"/>, without <paramref name="to"/>.</summary>
    public static int Range(int from, int to) => to <= from ? from : random.Next(from, to);

    public static T Pick<T>(IReadOnlyList<T> items) =>
        items.Count > 0 ? items[random.Next(items.Count)] : throw new ArgumentException($"There is no {typeof(T).Name} to pick from.");

    public static void Shuffle<T>(IList<T> items)
    {
        for (var i = items.Count - 1; i > 0; i--)
        {
            var other = random.Next(i + 1);
            (items[i], items[other]) = (items[other], items[i]);
        }
    }
}
