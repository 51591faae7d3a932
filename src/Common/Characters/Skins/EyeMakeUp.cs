namespace Common.Characters.Skins;

/// <summary>
/// Shadow, line and mascara around a doll's eyes. They are a part of the eyes' saved name, so they go wherever the look goes, and away when
/// the doll gets other eyes.
/// </summary>
public static class EyeMakeUp
{
    /// <summary>Before each thing that lies on the lids.</summary>
    const char Mark = '+';

    /// <summary>The doll's parts that show it, from the skin outwards.</summary>
    public static IReadOnlyList<string> Parts { get; } = ["shadow", "liner", "mascara"];

    /// <summary>The name under which eyes with this make-up are saved.</summary>
    /// <param name="looks">Such as "shadow_2"; empty ones are left out.</param>
    public static string NameFor(string eyes, IEnumerable<string> looks) =>
        string.Join(Mark, [Split(eyes).Eyes, .. looks.Where(look => look != "")]);

    public static (string Eyes, string[] Looks) Split(string skin) =>
        skin.Split(Mark) is [var eyes, .. var looks] ? (eyes, looks) : (skin, []);

    /// <summary>The doll's part that wears it; empty for what is no make-up.</summary>
    public static string PartOf(string look) => Parts.FirstOrDefault(part => look.StartsWith(part + "_")) ?? "";
}
