using SkiaSharp;

namespace Engine.Interface;

/// <summary>Everything on all canvases. The interface gets the pointer first; touches that it doesn't use go to the world below.</summary>
public static class Interface
{
    static readonly List<Canvas> canvases = [];
    static PointerDispatch Dispatcher => field ??= new();

    internal static void Add(Canvas canvas) => canvases.Add(canvas);

    internal static void Remove(Canvas canvas) => canvases.Remove(canvas);

    internal static void Dispatch() => Dispatcher.Step();

    internal static void Draw(SKCanvas surface)
    {
        Sort();
        for (var i = 0; i < canvases.Count; i++)
            if (!canvases[i].InWorld) canvases[i].DrawOnScreen(surface);
    }

    /// <summary>Sorts the canvases, those in the world first. The sorting is stable, and does nothing while the order is right.</summary>
    static void Sort()
    {
        for (var i = 1; i < canvases.Count; i++)
            for (var j = i; j > 0 && IsBehind(canvases[j], canvases[j - 1]); j--)
                (canvases[j], canvases[j - 1]) = (canvases[j - 1], canvases[j]);
    }

    static bool IsBehind(Canvas canvas, Canvas other) =>
        canvas.InWorld == other.InWorld ? canvas.SortingOrder < other.SortingOrder : canvas.InWorld;

    /// <summary>The top-most interface node that takes touches at a point of the screen.</summary>
    /// <param name="isCurtain">Which nodes to look through. Instead of them, what lies on the canvases behind is found.</param>
    public static Node? Touched(Vector2 screen, Predicate<Node>? isCurtain = null)
    {
        Sort();
        for (var i = canvases.Count - 1; i >= 0; i--)
            if (Touchables.InCanvas(canvases[i], screen) is { } node && isCurtain?.Invoke(node) != true) return node;
        return null;
    }

    /// <summary>Whether quick taps are the play at a point of the screen. What the scene's root says holds for the stage alone.</summary>
    internal static bool TakesQuickTaps(Vector2 screen)
    {
        var (button, stage) = (Touched(screen), World.Scene?.Root);
        var player = Touchables.Receiver(button ?? Touchables.InWorld(screen) ?? stage,
            component => component is IQuickTaps quick && quick.TakesQuickTaps(screen));
        return player != null && (button == null || player != stage);
    }

    /// <summary>Makes the present press drag this node from here on. An item leaves its list this way.</summary>
    public static void Grab(Node node) => Dispatcher.HandOver(node);

    /// <summary>
    /// The place of a node on the screen, in pixels from the lower left corner. The node may be in the world or in the interface; if it has
    /// a frame, this is the frame's middle.
    /// </summary>
    /// <param name="offset">The distance from that place, in units of the world or pixels of the canvas.</param>
    public static Vector2 PlaceOnScreen(Node node, Vector2 offset = default)
    {
        var place = node.Get<Frame>() is { } frame ? node.PointToWorld(frame.Area.Center) : node.WorldPosition;
        return Vector2.Transform(place + offset, ToScreen(node));
    }

    /// <summary>
    /// Where a finger would touch the node: like <see cref="PlaceOnScreen"/>, but on its collider if that lies elsewhere.
    /// </summary>
    internal static Vector2 TouchPlace(Node node)
    {
        var collider = node.Get<Frame>() == null ? node.GetBelow<Collider>(inactiveToo: false) : null;
        return collider == null || collider.Contains(node.WorldPosition)
            ? PlaceOnScreen(node) : Vector2.Transform(collider.Bounds.Center, ToScreen(node));
    }

    /// <summary>The <see cref="Node.WorldPosition"/> at which this node lies on a point of the screen.</summary>
    public static Vector2 PlaceFor(Node node, Vector2 screen) =>
        Matrix3x2.Invert(ToScreen(node), out var fromScreen) ? Vector2.Transform(screen, fromScreen) : node.WorldPosition;

    /// <summary>The matrix from the node's canvas, or from the world, to pixels of the screen, y upwards.</summary>
    public static Matrix3x2 ToScreen(Node node)
    {
        if (node.GetInParents<Canvas>() is { } canvas) return canvas.ToScreen;
        return (Camera.Main ?? throw new InvalidOperationException("There is no camera.")).ToScreenPixels;
    }
}
