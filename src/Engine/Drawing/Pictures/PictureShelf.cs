using SkiaSharp;

namespace Engine.Drawing.Pictures;

/// <summary>
/// The cache of all pictures in use, each loaded once. When a scene ends, the pictures that no other scene asked for are disposed.
/// </summary>
static class PictureShelf
{
    sealed record Place(Picture Picture, HashSet<Scene?> Users)
    {
        /// <summary>Whether the scenes that use the picture wait for it before they begin.</summary>
        public bool IsAwaited { get; set; }
    }

    /// <summary>The height of the screen for which art is drawn.</summary>
    const float ArtHeight = 1080;

    const int FramesBetweenLooks = 15;

    static readonly Dictionary<string, Place> places = [];
    static readonly Dictionary<string, float> scales = [];
    static readonly List<SKImage> discarded = [];
    static List<Picture>? noted;
    static int frame;

    /// <summary>
    /// True if worker threads make pictures before they are drawn. Otherwise each is made when it is first drawn, the same way in every
    /// run.
    /// </summary>
    public static bool WorksAhead { get; set; }

    /// <summary>The scene that is being built, which then owns the pictures that are loaded; null: the live scene owns them.</summary>
    public static Scene? Builder { get; set; }

    /// <summary>Runs some work and returns all pictures that it loaded.</summary>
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

    /// <summary>The share of ready pictures among those for which the scene waits.</summary>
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

    /// <summary>Passes the pictures of one scene on to another.</summary>
    public static void HandOver(Scene from, Scene to)
    {
        foreach (var place in places.Values)
            if (place.Users.Remove(from)) place.Users.Add(to);
    }

    /// <summary>
    /// Disposes pixels that were replaced by better ones, but not before the next frame: somebody may still draw them in this one.
    /// </summary>
    public static void Discard(SKImage image) => discarded.Add(image);

    public static void BeginFrame()
    {
        foreach (var image in discarded) image.Dispose();
        discarded.Clear();
        FrameBudget.Renew();
        Mosaic.DropUnused();
        if (WorksAhead && ++frame % FramesBetweenLooks == 0) LookAround();
    }

    /// <summary>
    /// Tells each picture whether it is near a camera. A floor is many screens wide, and keeps pixels only for what a camera can reach
    /// soon.
    /// </summary>
    static void LookAround()
    {
        var near = Camera.Live.Select(camera => Box.Around(camera.View.Center, camera.View.Size * 2.2f)).ToArray();
        foreach (var renderer in Painter.InOrder)
            if (renderer is Sprite { Picture: { } picture } sprite) picture.Notice(Array.Exists(near, sprite.WorldBounds.Overlaps));
    }

    /// <summary>Has the pictures made that hang where a camera will soon look.</summary>
    public static void Expect(Box view)
    {
        foreach (var renderer in Painter.InOrder)
            if (renderer is Sprite { Picture: { } picture } sprite && sprite.WorldBounds.Overlaps(view)) picture.Notice(isNear: true);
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
