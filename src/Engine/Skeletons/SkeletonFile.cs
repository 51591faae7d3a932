using System.Text.Json;

namespace Engine.Skeletons;

/// <summary>Reads the two data files of a skeleton.</summary>
static class SkeletonFile
{
    public static SkeletonData Read(string folder)
    {
        using var skeleton = JsonDocument.Parse(Assets.ReadBytes($"art/{folder}/skeleton.json"));
        using var animations = JsonDocument.Parse(Assets.ReadBytes($"art/{folder}/animations.json"));
        var root = skeleton.RootElement;
        var moves = animations.RootElement.GetProperty("views");
        var views = root.GetProperty("views").EnumerateObject().ToDictionary(
            view => view.Name, view => new SkeletonViewReader(folder, view.Name, root, view.Value).Read(moves.GetProperty(view.Name)));
        var grips = Map(root, "grip", grip => new Grip(Point(grip.GetProperty("position")), Number(grip, "rotation")));
        return new(views, grips, [new("hat", "hair", Map(root, "under_hat", name => name.GetString()!))])
        {
            DefaultSkin = Map(root, "default_doll", name => name.GetString()!),
            Points = Map(root, "points", Point),
        };
    }

    public static Dictionary<string, T> Map<T>(JsonElement from, string name, Func<JsonElement, T> read) =>
        from.TryGetProperty(name, out var map) ? map.EnumerateObject().ToDictionary(entry => entry.Name, entry => read(entry.Value)) : [];

    public static Vector2 Point(JsonElement pair) => new(pair[0].GetSingle(), pair[1].GetSingle());

    public static float Number(JsonElement from, string name) => from.TryGetProperty(name, out var number) ? number.GetSingle() : 0;
}
