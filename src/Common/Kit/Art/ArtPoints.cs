using System.Text.Json;

namespace Common.Kit.Art;

/// <summary>
/// Points that artists have noted for a picture, such as "foot", "seats" or "lamps", in its pixels from the upper left corner. A missing
/// point is logged as an error and replaced by the picture's middle.
/// </summary>
public static class ArtPoints
{
    /// <summary>The length of the list that replaces a missing list of points, so that callers can still index it.</summary>
    const int MostPoints = 20;

    /// <summary>The point by which the picture stands, hangs or turns; null if the art notes no anchor.</summary>
    public static Vector2? Anchor(string picture) => Word(picture, "anchor") is { } name ? One(picture, name) : null;

    /// <summary>Returns a word that was noted for a picture, such as "open" under "tint"; null if there is none.</summary>
    public static string? Word(string picture, string name) => Notes(picture, name)?.GetString();

    public static Color Colour(string picture, string name) =>
        Word(picture, name) is { } colour ? Color.Hex(colour) : Report(picture, name, Color.White);

    public static bool Has(string picture, string name) => Find(picture, name) != null;

    public static Vector2 One(string picture, string name) => All(picture, name)[0];

    public static Vector2[] All(string picture, string name) =>
        Find(picture, name) ?? Report(picture, name, Enumerable.Repeat(Picture.Load(picture).Size / 2, MostPoints).ToArray());

    /// <summary>Returns a size that was noted, such as the width of a surface.</summary>
    public static float Number(string picture, string name) =>
        Notes(picture, name)?.GetSingle() ?? Report(picture, name, Picture.Load(picture).Size.X);

    /// <summary>Returns an area of the picture that was noted, such as a screen.</summary>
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
