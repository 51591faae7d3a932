using SkiaSharp;

namespace Walks;

/// <summary>
/// Looks after the faces of dolls and spectators while a game is played, until it is disposed: each is to be seen whole or not at all. An
/// error is logged if a side of the screen or the interface half hides one for over 3 seconds while the view rests. On the floors, dolls go
/// their own ways.
/// </summary>
public sealed class FaceWatch : IDisposable
{
    const float Patience = 3;

    /// <summary>The seconds between two looks, and those while the view moves or something may be wrong.</summary>
    const float Interval = 1.2f, Soon = 0.4f;

    /// <summary>The share of the view's height from which on a face is what the child works on, so that the view goes into it.</summary>
    const float Near = 0.4f;

    /// <summary>The least alpha of what hides something, and the size in which pictures are looked at for it.</summary>
    const float Dense = 0.3f, Coarse = 0.3f;

    /// <summary>The size of a doll's face for each unit of her scale, and its middle from the head's bone, in pixels of the art.</summary>
    static readonly Vector2 dollsFace = new(1.9f, 1.7f), onHead = new(0, -110);

    /// <summary>
    /// The points of a face that are looked at, from its middle, as shares of half its size. Whatever hides half of it hides one of the
    /// first two.
    /// </summary>
    static readonly Vector2[] points =
        [new(-0.75f, -0.8f), new(0.75f, 0.8f), new(0.75f, -0.8f), new(-0.75f, 0.8f), new(-0.75f, 0), new(0.75f, 0)];

    readonly HeadlessHost host;
    readonly Func<string> where;

    /// <summary>The time since which each face is half hidden; endless once it was told.</summary>
    Dictionary<Node, double> since = [];
    Box view;
    double next;

    /// <param name="where">Tells the moment of the game, for the message.</param>
    public FaceWatch(HeadlessHost host, Func<string> where)
    {
        (this.host, this.where) = (host, where);
        host.Stepped += Look;
    }

    public void Dispose() => host.Stepped -= Look;

    void Look()
    {
        if (Time.RealNow < next && next - Time.RealNow < Interval) return;
        next = Time.RealNow + Soon;
        var before = since;
        since = [];
        if (World.Scene is not { } scene || Camera.Main is not { } camera || host.IsMinimised || Child.IsScreenCovered
            || SceneFloors.All.Any(floor => floor.ToString() == scene.Name)) return;
        var hasMoved = Vector2.Distance(camera.View.Min, view.Min) + Vector2.Distance(camera.View.Max, view.Max) > 0.02f * view.Height;
        view = camera.View;
        if (hasMoved || IsUnderway(scene)) return;
        foreach (var (who, face) in Faces(scene, camera))
        {
            if (CoverOf(face, camera) is not { } cover || IsInTheDark(face, scene, camera)) continue;
            var start = since[who] = before.GetValueOrDefault(who, Time.RealNow);
            if (Time.RealNow - start <= Patience) continue;
            since[who] = double.PositiveInfinity;
            Log.Error($"Half of a face is hidden by {cover}: {who.Parent?.Name}/{who.Name} in {scene.Name}{where()}");
        }
        if (since.Count == 0) next = Time.RealNow + Interval;
    }

    /// <summary>Whether the view goes along with somebody, who may pause anywhere on the way.</summary>
    static bool IsUnderway(Scene scene) =>
        scene.Root.GetBelow<CameraFollow2D>() is { Target: not null } && scene.Root.GetBelow<MiniGameController>() is { IsComplete: false };

    /// <summary>The faces on the stage. What is seen through a mask, such as a reflection, ends where the mask does.</summary>
    static IEnumerable<(Node Who, Box Face)> Faces(Scene scene, Camera camera)
    {
        foreach (var part in scene.Root.AllBelow<Component>(inactiveToo: false))
            if (part is Skeleton { Enabled: true, Mask: null, Tint.A: > Dense } doll && (camera.Layers >> doll.Node.Layer & 1) != 0
                && doll.Node.GetInParents<Canvas>() == null)
                yield return (doll.Node, Box.Around(doll.BoneToWorld("head", onHead), dollsFace * MathF.Abs(doll.Node.WorldScale.Y)));
            else if (part is Spectator animal && animal.Node.GetBelow<Skeleton>() == null) yield return (animal.Node, animal.Area.Face);
    }

    /// <summary>The name of what hides half of a face; null if most of it is seen, or next to nothing.</summary>
    static string? CoverOf(Box face, Camera camera)
    {
        if (!face.Overlaps(camera.View) || face.Height > Near * camera.View.Height) return null;
        var (hidden, seen, cover) = (0, 0, "");
        foreach (var point in points)
        {
            if (seen == 2 && hidden == 0) return null;
            var at = camera.ToScreen(face.Center + point * face.Size / 2);
            var isBeside = at.X < 0 || at.X > Screen.Width;
            var touched = isBeside ? null : Interface.Touched(at);
            if (!isBeside && (touched == null || IsCurtain(touched))) seen++;
            else if (isBeside || IsShownAt(touched!, at)) (hidden, cover) = (hidden + 1, touched?.Name ?? "the side of the screen");
        }
        return hidden >= 2 && hidden >= seen && seen >= 2 ? cover : null;
    }

    /// <summary>
    /// Whether nobody looks at a place: it is beside the win panel, or behind a question or cards with a dark curtain below them.
    /// </summary>
    static bool IsInTheDark(Box place, Scene scene, Camera camera)
    {
        if (scene.Root.GetBelow<WinPanel>()?.Node.Find("Banner") is { } banner
            && camera.ToScreen(place.Center).X > PlaceOf(banner).Min.X) return true;
        ReadOnlySpan<Vector2> corners = [new(0.01f), new(0.99f, 0.01f), new(0.99f)]; // in the fourth one is the house
        foreach (var corner in corners)
            if (Interface.Touched(Screen.Size * corner) is { } touched && touched.Get<Image>() is { Tint.A: > Dense } && IsCurtain(touched))
                return true;
        return false;
    }

    static bool IsCurtain(Node touched) => PlaceOf(touched).Size is var size && size.X > Screen.Width - 1 && size.Y > Screen.Height - 1;

    static Box PlaceOf(Node node) => node.Frame.Area.Transform(node.ToWorld * Interface.ToScreen(node));

    /// <summary>
    /// Whether what is touched at a point of the screen is also seen there, or the panel on which it lies. The touch area may reach
    /// farther, as beside a round button.
    /// </summary>
    static bool IsShownAt(Node touched, Vector2 screen)
    {
        for (var node = touched; node != null; node = node.Parent)
            if (node.Get<Image>() is { Tint.A: > Dense } image && !IsCurtain(node) && IsPainted(image.Picture, PlaceOf(node), screen))
                return true;
        return false;
    }

    static bool IsPainted(Picture? picture, Box place, Vector2 screen)
    {
        if (!place.Contains(screen)) return false;
        if (picture?.Pixels(Coarse) is not { } pixels) return true;
        var x = (int)((screen.X - place.Min.X) / place.Width * (pixels.Width - 1));
        var y = (int)((place.Max.Y - screen.Y) / place.Height * (pixels.Height - 1));
        using var one = new SKBitmap(1, 1);
        return pixels.ReadPixels(one.Info, one.GetPixels(), one.RowBytes, x, y) && one.GetPixel(0, 0).Alpha > 255 * Dense;
    }
}
