namespace Common.Characters.Skins;

/// <summary>
/// Shadow, line and mascara around a doll's eyes. They are a part of the eyes' saved name, so they go wherever the look goes, and away when
/// the doll gets other eyes.
/// </summary>
public static class EyeMakeUp
{
    /// <summary>The character before each piece of make-up in the saved name.</summary>
    const char Mark = '+';

    /// <summary>The doll's parts that show make-up, from the skin outwards.</summary>
    public static IReadOnlyList<string> Parts { get; } = ["shadow", "liner", "mascara"];

    /// <summary>Returns the name under which eyes with this make-up are saved.</summary>
    /// <param name="looks">Names of make-up such as "shadow_2"; empty ones are left out.</param>
    public static string NameFor(string eyes, IEnumerable<string> looks) =>
        string.Join(Mark, [Split(eyes).Eyes, .. looks.Where(look => look != "")]);

    public static (string Eyes, string[] Looks) Split(string skin) =>
        skin.Split(Mark) is [var eyes, .. var looks] ? (eyes, looks) : (skin, []);

    /// <summary>Returns the doll's part that shows the make-up; empty for a name that is no make-up.</summary>
    public static string PartOf(string look) => Parts.FirstOrDefault(part => look.StartsWith(part + "_")) ?? "";
}
