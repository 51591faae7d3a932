using System.Text.Json;

namespace Engine.Skeletons;

/// <summary>
/// Reads the data files of a skeleton: its bones, its animations, and those in the folder <c>animations</c>, one file for each game.
/// </summary>
static class SkeletonFile
{
    public static SkeletonData Read(string folder)
    {
        using var skeleton = JsonDocument.Parse(Assets.ReadBytes($"art/{folder}/skeleton.json"));
        var root = skeleton.RootElement;
        var moves = ReadAnimations(folder);
        var views = root.GetProperty("views").EnumerateObject().ToDictionary(
            view => view.Name, view => new SkeletonViewReader(folder, view.Name, root, view.Value).Read(moves[view.Name]));
        var grips = Map(root, "grip", grip => new Grip(Point(grip.GetProperty("position")), Number(grip, "rotation")));
        return new(views, grips, [new("hat", "hair", Map(root, "under_hat", name => name.GetString()!))])
        {
            DefaultSkin = Map(root, "default_doll", name => name.GetString()!),
            Points = Map(root, "points", Point),
            Groups = Map(root, "groups", group => group.EnumerateArray().Select(name => name.GetString()!).ToArray()),
        };
    }

    /// <summary>
    /// Reads all animations, by view. One that stands in two files is an error. A damaged file of a game costs only its own animations; the
    /// shared file has to be whole.
    /// </summary>
    static ILookup<string, JsonProperty> ReadAnimations(string folder)
    {
        var known = new JoinedTable<JsonProperty>();
        List<(string View, JsonProperty Animation)> all = [];
        Add($"art/{folder}/animations.json");
        foreach (var file in Assets.List($"art/{folder}/animations", "*.json")) Guard.Call(() => Add(file), file);
        return all.ToLookup(one => one.View, one => one.Animation);

        void Add(string file)
        {
            foreach (var view in JsonDocument.Parse(Assets.ReadBytes(file)).RootElement.GetProperty("views").EnumerateObject())
                foreach (var animation in view.Value.EnumerateObject())
                {
                    known.Add(file, $"{view.Name}/{animation.Name}", animation);
                    all.Add((view.Name, animation));
                }
        }
    }

    public static Dictionary<string, T> Map<T>(JsonElement from, string name, Func<JsonElement, T> read) =>
        from.TryGetProperty(name, out var map) ? map.EnumerateObject().ToDictionary(entry => entry.Name, entry => read(entry.Value)) : [];

    public static Vector2 Point(JsonElement pair) => new(pair[0].GetSingle(), pair[1].GetSingle());

    public static float Number(JsonElement from, string name) => from.TryGetProperty(name, out var number) ? number.GetSingle() : 0;
}
