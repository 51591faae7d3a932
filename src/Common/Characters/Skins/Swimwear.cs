namespace Common.Characters.Skins;

/// <summary>Chooses a doll's swimsuit: a shirt with shorts if she wears trousers or shorts every day, otherwise a one-piece.</summary>
public static class Swimwear
{
    const string LastChoice = "Swimsuit of doll ";

    public static IReadOnlyList<string> All { get; } = [.. Enumerable.Range(0, 6).Select(number => $"outfit/swimsuit_{number}")];

    /// <param name="outfit">The doll's everyday clothes.</param>
    public static IReadOnlyList<string> Fitting(string outfit)
    {
        var first = HasLegs(outfit) ? 1 : 0;
        return [.. All.Where((_, number) => number % 2 == first)];
    }

    /// <summary>Only trousers and shorts have a picture for the hips: skirts hang from the waist.</summary>
    static bool HasLegs(string outfit) => Assets.Find($"art/doll/parts/front/{outfit}.hips.svg") != null;

    /// <summary>
    /// Returns a fitting swimsuit for each of several dolls who are seen together. As long as there are enough, no two wear the same.
    /// </summary>
    /// <param name="outfits">The dolls' everyday clothes.</param>
    /// <param name="taken">A swimsuit that none of them gets.</param>
    public static IEnumerable<string> ForAll(IEnumerable<string> outfits, string? taken = null)
    {
        List<string> free = [];
        foreach (var outfit in outfits)
        {
            if (free.Count == 0) free = [.. All.Where(swimsuit => swimsuit != taken)];
            var swimsuit = free.Find(Fitting(outfit).Contains) ?? free[0];
            free.Remove(swimsuit);
            yield return swimsuit;
        }
    }

    /// <summary>Returns the swimsuit that the doll wore last; the first time, one that suits it.</summary>
    public static string Of(int doll, string outfit) =>
        Preferences.GetString(LastChoice + doll) is var last && All.Contains(last) ? last : Fitting(outfit)[Math.Abs(doll) % 3];

    public static void Remember(int doll, string swimsuit) => Preferences.SetString(LastChoice + doll, swimsuit);

    /// <summary>Deletes the choice of a doll that is gone, because a new doll may get its number.</summary>
    public static void Forget(int doll) => Preferences.DeleteKey(LastChoice + doll);
}
