using System.Text.Json;

namespace Game.Kit.Art;

/// <summary>Points that the makers of the art noted for a picture, in its pixels from the upper left corner: "foot", "seats", "lamps".</summary>
public static class ArtPoints
{
    static readonly string[] anchors = ["foot", "on_wall", "hang", "centre", "corner", "joint", "pivot", "tip", "nozzle", "drink", "middle"];
    static readonly Dictionary<string, Dictionary<string, JsonElement>> folders = [];

    /// <summary>The point that goes to the wanted place: a foot on the floor, the middle on a wall.</summary>
    public static Vector2? Anchor(string picture)
    {
        foreach (var name in anchors)
            if (Find(picture, name) is [var point, ..]) return point;
        return null;
    }

    /// <summary>A word that was noted for a picture, such as "open" for its "tint"; nothing if there is none.</summary>
    public static string? Word(string picture, string name) => Notes(picture) is { } notes && notes.TryGetProperty(name, out var word) ? word.GetString() : null;

    public static bool Has(string picture, string name) => Find(picture, name) != null;

    public static Vector2 One(string picture, string name) => All(picture, name)[0];

    public static Vector2[] All(string picture, string name) =>
        Find(picture, name) ?? throw new KeyNotFoundException($"The picture \"{picture}\" has no point \"{name}\".");

    /// <summary>A size that was noted, such as how wide a surface is.</summary>
    public static float Number(string picture, string name) =>
        Notes(picture) is { } notes && notes.TryGetProperty(name, out var value) ? value.GetSingle() : throw new KeyNotFoundException($"The picture \"{picture}\" has no number \"{name}\".");

    /// <summary>A part of the picture, such as a screen.</summary>
    public static Box Area(string picture, string name)
    {
        if (Notes(picture) is not { } notes || !notes.TryGetProperty(name, out var area)) throw new KeyNotFoundException($"The picture \"{picture}\" has no area \"{name}\".");
        var corner = Read(area);
        return new(corner, corner + new Vector2(area[2].GetSingle(), area[3].GetSingle()));
    }

    static Vector2[]? Find(string picture, string name)
    {
        if (Notes(picture) is not { } notes || !notes.TryGetProperty(name, out var value)) return null;
        return [.. Points(value)];
    }

    /// <summary>One, several, or several rows of them.</summary>
    static IEnumerable<Vector2> Points(JsonElement value) =>
        value[0].ValueKind == JsonValueKind.Array ? value.EnumerateArray().SelectMany(Points) : [Read(value)];

    static JsonElement? Notes(string picture)
    {
        var cut = picture.LastIndexOf('/');
        return Folder(picture[..cut]).TryGetValue(picture[(cut + 1)..] + ".svg", out var notes) ? notes : null;
    }

    static Vector2 Read(JsonElement point) => new(point[0].GetSingle(), point[1].GetSingle());

    static Dictionary<string, JsonElement> Folder(string folder)
    {
        if (folders.TryGetValue(folder, out var known)) return known;
        if (Assets.Find($"art/{folder}/pieces.json") == null) return folders[folder] = [];
        using var json = JsonDocument.Parse(Assets.ReadText($"art/{folder}/pieces.json"));
        return folders[folder] = json.RootElement.EnumerateObject().ToDictionary(entry => entry.Name, entry => entry.Value.Clone());
    }
}
