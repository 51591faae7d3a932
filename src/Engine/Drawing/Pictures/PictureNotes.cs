using System.Collections.Concurrent;
using System.IO.Enumeration;
using System.Text.Json;

namespace Engine.Drawing.Pictures;

/// <summary>
/// What the makers of the art noted about a picture, in the <c>pieces.json</c> of its folder: points and sizes, and for frames the rims
/// that don't stretch ("slices") or don't count ("padding"), as left, top, right, bottom. Light without edges is
/// "soft": it may be drawn with pixels of that width and height.
/// </summary>
[Kept("It only holds what is on the disk.")]
public sealed class PictureNotes
{
    static readonly ConcurrentDictionary<string, PictureNotes?> known = [];
    static readonly ConcurrentDictionary<string, List<(string Names, PictureNotes Notes)>> folders = [];

    /// <summary>Notes are read anew when a folder of assets is added or removed, which may bring other notes.</summary>
    static PictureNotes() => Assets.Changed += () =>
    {
        known.Clear();
        folders.Clear();
    };

    readonly JsonElement entry;
    readonly string picture;

    PictureNotes(string picture, JsonElement entry) => (this.picture, this.entry) = (picture, entry);

    internal Vector4 Slices => Rims("slices");

    internal Vector4 Padding => Rims("padding");

    internal int Softness => Find("soft")?.GetInt32() ?? 0;

    /// <summary>The notes on a picture, or null if there are none. Where several patterns fit its name, the last one counts.</summary>
    public static PictureNotes? Of(string picture) => known.GetOrAdd(picture, FindNotes);

    public JsonElement? Find(string name) => entry.TryGetProperty(name, out var value) ? value : null;

    static PictureNotes? FindNotes(string picture)
    {
        var cut = picture.LastIndexOf('/');
        if (cut < 0) return null;
        var file = picture[(cut + 1)..] + ".svg";
        return folders.GetOrAdd(picture[..cut], Read)
            .FindLast(entry => FileSystemName.MatchesSimpleExpression(entry.Names, file, ignoreCase: false)).Notes;
    }

    static List<(string, PictureNotes)> Read(string folder)
    {
        var file = $"art/{folder}/pieces.json";
        if (Assets.Find(file) == null) return [];
        try
        {
            var pieces = JsonDocument.Parse(Assets.ReadText(file));
            return [.. pieces.RootElement.EnumerateObject()
                .Select(piece => (piece.Name, new PictureNotes($"{folder}/{piece.Name}", piece.Value)))];
        }
        catch (Exception exception)
            when (exception is JsonException or InvalidOperationException or IOException or UnauthorizedAccessException)
        {
            Log.Error(exception, file);
            return [];
        }
    }

    Vector4 Rims(string name)
    {
        if (Find(name) is not { } rims) return default;
        if (rims.GetArrayLength() != 4) throw new InvalidDataException($"\"{name}\" of \"{picture}\" needs four numbers.");
        return new(rims[0].GetSingle(), rims[1].GetSingle(), rims[2].GetSingle(), rims[3].GetSingle());
    }
}
