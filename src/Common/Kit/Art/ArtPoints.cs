using System.Text.Json;

namespace Common.Kit.Art;

/// <summary>
/// Points that the makers of the art noted for a picture, in its pixels from the upper left corner: "foot", "seats", "lamps". What lacks is
/// an error, and the middle of the picture counts.
/// </summary>
public static class ArtPoints
{
    /// <summary>That a list of points has for one picture: who needs the third finds it also where all are missing.</summary>
    const int MostPoints = 20;

    /// <summary>
    /// The point by which the picture stands, hangs or turns: the one that its "anchor" names. Null if the art has no anchor.
    /// </summary>
    public static Vector2? Anchor(string picture) => Word(picture, "anchor") is { } name ? One(picture, name) : null;

    /// <summary>A word that was noted for a picture, such as "open" under "tint"; null if there is none.</summary>
    public static string? Word(string picture, string name) => Notes(picture, name)?.GetString();

    public static Color Colour(string picture, string name) =>
        Word(picture, name) is { } colour ? Color.Hex(colour) : Report(picture, name, Color.White);

    public static bool Has(string picture, string name) => Find(picture, name) != null;

    public static Vector2 One(string picture, string name) => All(picture, name)[0];

    public static Vector2[] All(string picture, string name) =>
        Find(picture, name) ?? Report(picture, name, Enumerable.Repeat(Picture.Load(picture).Size / 2, MostPoints).ToArray());

    /// <summary>A size that was noted, such as how wide a surface is.</summary>
    public static float Number(string picture, string name) =>
        Notes(picture, name)?.GetSingle() ?? Report(picture, name, Picture.Load(picture).Size.X);

    /// <summary>A part of the picture, such as a screen.</summary>
    public static Box Area(string picture, string name)
    {
        if (Notes(picture, name) is not { } area) return Report(picture, name, new Box(default, Picture.Load(picture).Size));
        var corner = Read(area);
        return new(corner, corner + new Vector2(area[2].GetSingle(), area[3].GetSingle()));
    }

    static T Report<T>(string picture, string name, T otherwise)
    {
        Log.Error($"The picture \"{picture}\" has no \"{name}\".");
        return otherwise;
    }

    static Vector2[]? Find(string picture, string name) => Notes(picture, name) is { } value ? [.. Points(value)] : null;

    /// <summary>Reads one point, a list of points, or a list of such lists.</summary>
    static IEnumerable<Vector2> Points(JsonElement value) =>
        value[0].ValueKind == JsonValueKind.Array ? value.EnumerateArray().SelectMany(Points) : [Read(value)];

    static JsonElement? Notes(string picture, string name) => PictureNotes.Of(Looks.Usual(picture))?.Find(name);

    static Vector2 Read(JsonElement point) => new(point[0].GetSingle(), point[1].GetSingle());
}
