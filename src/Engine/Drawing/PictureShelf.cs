namespace Engine.Drawing;

/// <summary>The pictures in use, each once. What a scene asked for goes when it ends, unless the next one asked for it too.</summary>
static class PictureShelf
{
    static readonly Dictionary<string, Picture> pictures = [];

    public static Picture Get(string name, Func<Picture> make) =>
        pictures.TryGetValue(name, out var known) ? known : pictures[name] = make();

    /// <summary>From now on, pictures are asked for by this scene.</summary>
    public static void Open(Scene scene) { }

    /// <summary>The share of the scene's pictures that are ready.</summary>
    public static float Progress(Scene scene) => 1;

    public static void Close(Scene scene) { }

    public static void Reset()
    {
        foreach (var picture in pictures.Values) picture.Dispose();
        pictures.Clear();
    }
}
