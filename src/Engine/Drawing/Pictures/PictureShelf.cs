using SkiaSharp;

namespace Engine.Drawing.Pictures;

/// <summary>The pictures in use, each once. What a scene asked for goes when it ends, unless another one asked for it too.</summary>
static class PictureShelf
{
    sealed record Place(Picture Picture, HashSet<Scene?> Users)
    {
        /// <summary>A scene that uses it doesn't begin without it.</summary>
        public bool IsAwaited { get; set; }
    }

    /// <summary>Art is drawn for a screen of this height.</summary>
    const float ArtHeight = 1080;

    const int FramesBetweenLooks = 15;

    static readonly Dictionary<string, Place> places = [];
    static readonly Dictionary<string, float> scales = [];
    static readonly List<SKImage> discarded = [];
    static List<Picture>? noted;
    static int frame;

    /// <summary>
    /// Worker threads make pictures before they are drawn. Else they are made when somebody looks, the same way in every run.
    /// </summary>
    public static bool WorksAhead { get; set; }

    /// <summary>The scene that is being built. Otherwise it is the live one that asks for pictures.</summary>
    public static Scene? Builder { get; set; }

    /// <summary>All pictures that are asked for by some work.</summary>
    public static List<Picture> Note(Action work)
    {
        var before = noted;
        var mine = noted = [];
        try { work(); }
        finally { noted = before; }
        return mine;
    }

    public static Picture Get(string name, Func<Picture> make, float sharpness = 1, bool isAwaited = true)
    {
        if (!places.TryGetValue(name, out var place))
        {
            places[name] = place = new(make(), []);
            if (WorksAhead)
                place.Picture.Prepare(scales.GetValueOrDefault(name, Screen.Height / ArtHeight * Picture.Sharpness) * sharpness);
        }
        place.IsAwaited |= isAwaited;
        place.Users.Add(Builder ?? World.Scene);
        noted?.Add(place.Picture);
        return place.Picture;
    }

    /// <summary>The share of the pictures for which the scene waits that are ready.</summary>
    public static float Progress(Scene scene)
    {
        int all = 0, ready = 0;
        foreach (var place in places.Values)
        {
            if (!place.IsAwaited || !place.Users.Contains(scene)) continue;
            all++;
            if (place.Picture.IsReady) ready++;
        }
        return all == 0 ? 1 : (float)ready / all;
    }

    public static void Close(Scene scene)
    {
        PaintStock.Close(scene);
        foreach (var (name, place) in places)
        {
            if (!place.Users.Remove(scene) || place.Users.Count > 0) continue;
            if (place.Picture.Scale > 0) scales[name] = place.Picture.Scale;
            place.Picture.Dispose();
            places.Remove(name);
        }
    }

    /// <summary>What one scene has asked for goes with another.</summary>
    public static void HandOver(Scene from, Scene to)
    {
        foreach (var place in places.Values)
            if (place.Users.Remove(from)) place.Users.Add(to);
    }

    /// <summary>Pixels that were replaced by better ones. Somebody may still draw them in this frame.</summary>
    public static void Discard(SKImage image) => discarded.Add(image);

    public static void BeginFrame()
    {
        foreach (var image in discarded) image.Dispose();
        discarded.Clear();
        FrameBudget.Renew();
        Mosaic.DropUnused();
        if (WorksAhead && ++frame % FramesBetweenLooks == 0) LookAround();
    }

    /// <summary>A floor is many screens wide, and has pixels only for what the camera can reach soon.</summary>
    static void LookAround()
    {
        var near = Camera.Live.Select(camera => Box.Around(camera.View.Center, camera.View.Size * 2.2f)).ToArray();
        foreach (var renderer in Painter.InOrder)
            if (renderer is Sprite { Picture: { } picture } sprite) picture.Notice(Array.Exists(near, sprite.WorldBounds.Overlaps));
    }

    public static void Reset()
    {
        PaintStock.Close();
        BeginFrame();
        foreach (var place in places.Values) place.Picture.Dispose();
        places.Clear();
        scales.Clear();
        (WorksAhead, Builder) = (false, null);
    }
}
