namespace Common.Characters;

/// <summary>Thirty children, ready to be picked: the looks in <c>data/dolls.json</c>, as they are saved.</summary>
public static class ReadyDolls
{
    static readonly Lazy<IReadOnlyList<string[]>> looks = new(() => Read("data/dolls.json"));

    public static int Count => looks.Value.Count;

    /// <summary>Returns a new record each time, with the given number as its doll's.</summary>
    public static SkinVariant Look(int id) => new(id, [.. looks.Value[id % Count]]);

    /// <summary>Reads the looks from a file in the format of <c>data/dolls.json</c>.</summary>
    internal static IReadOnlyList<string[]> Read(string file) =>
        [.. Assets.ReadJson<List<Dictionary<string, string>>>(file, [[]]).Select(ToSkins)];

    static string[] ToSkins(Dictionary<string, string> doll)
    {
        var skins = SkinVariant.Default.Skins;
        foreach (var (part, name) in doll)
        {
            if (part == "tone")
                (skins[(int)LookEntry.Body], skins[(int)LookEntry.Head]) = (SkinNames.Write("body", name), SkinNames.Write("head", name));
            else skins[(int)SkinNames.EntryOf(part)] = SkinNames.Write(part, name);
        }
        return skins;
    }
}
