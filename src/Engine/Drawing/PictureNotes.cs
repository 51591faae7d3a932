using System.IO.Enumeration;
using System.Text.Json;

namespace Engine.Drawing;

/// <summary>What the makers of the art noted about pictures in <c>art/pieces.json</c>: rims as left, top, right, bottom.</summary>
readonly record struct PictureNotes(Vector4 Slices, Vector4 Padding)
{
    static readonly Lazy<List<(string Names, PictureNotes Notes)>> all = new(Read);

    /// <summary>Where several patterns fit a name, the last one counts.</summary>
    public static PictureNotes Of(string picture) =>
        all.Value.FindLast(entry => FileSystemName.MatchesSimpleExpression(entry.Names, picture, ignoreCase: false)).Notes;

    static List<(string, PictureNotes)> Read()
    {
        if (Assets.Find("art/pieces.json") == null) return [];
        using var json = JsonDocument.Parse(Assets.ReadText("art/pieces.json"));
        return [.. json.RootElement.EnumerateObject().Select(entry => (entry.Name, new PictureNotes(Rims(entry, "slices"), Rims(entry, "padding"))))];
    }

    static Vector4 Rims(JsonProperty entry, string name)
    {
        if (!entry.Value.TryGetProperty(name, out var values)) return default;
        if (values.GetArrayLength() != 4) throw new InvalidDataException($"art/pieces.json: \"{name}\" of \"{entry.Name}\" needs four numbers.");
        return new(values[0].GetSingle(), values[1].GetSingle(), values[2].GetSingle(), values[3].GetSingle());
    }
}
