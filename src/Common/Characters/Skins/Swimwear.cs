namespace Common.Characters.Skins;

/// <summary>Chooses a doll's swimsuit: a shirt with shorts if she wears trousers every day, otherwise a one-piece.</summary>
public static class Swimwear
{
    const string LastChoice = "Swimsuit of doll ";

    static readonly HashSet<string> trousers =
        [.. new[] { 1, 3, 6, 11, 12, 13, 17, 18, 20, 28, 31 }.Select(number => $"outfit/outfit_{number}")];

    public static IReadOnlyList<string> All { get; } = [.. Enumerable.Range(0, 6).Select(number => $"outfit/swimsuit_{number}")];

    /// <param name="outfit">The doll's everyday clothes.</param>
    public static IReadOnlyList<string> Fitting(string outfit)
    {
        var first = trousers.Contains(outfit) ? 1 : 0;
        return [.. All.Where((_, number) => number % 2 == first)];
    }

    /// <summary>Returns the swimsuit that the doll wore last; the first time, one that suits it.</summary>
    public static string Of(int doll, string outfit) =>
        Preferences.GetString(LastChoice + doll) is var last && All.Contains(last) ? last : Fitting(outfit)[Math.Abs(doll) % 3];

    public static void Remember(int doll, string swimsuit) => Preferences.SetString(LastChoice + doll, swimsuit);
}
