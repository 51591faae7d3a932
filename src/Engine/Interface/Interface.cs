using SkiaSharp;

namespace Engine.Interface;

/// <summary>All canvases together. Takes the pointer first; what it does not use goes to the world below.</summary>
public static class Interface
{
    static readonly List<Canvas> canvases = [];
    static PointerDispatch pointer = new();

    internal static void Add(Canvas canvas) => canvases.Add(canvas);

    internal static void Remove(Canvas canvas) => canvases.Remove(canvas);

    internal static void Dispatch() => pointer.Step();

    internal static void Draw(SKCanvas surface)
    {
        Sort();
        for (var i = 0; i < canvases.Count; i++)
            if (!canvases[i].InWorld) canvases[i].DrawOnScreen(surface);
    }

    /// <summary>Those in the world first. Stable, and without work while the order is right.</summary>
    static void Sort()
    {
        for (var i = 1; i < canvases.Count; i++)
            for (var j = i; j > 0 && IsBehind(canvases[j], canvases[j - 1]); j--)
                (canvases[j], canvases[j - 1]) = (canvases[j - 1], canvases[j]);
    }

    static bool IsBehind(Canvas canvas, Canvas other) =>
        canvas.InWorld == other.InWorld ? canvas.SortingOrder < other.SortingOrder : canvas.InWorld;

    /// <summary>The top-most interface node that takes touches at a point of the screen.</summary>
    public static Node? Touched(Vector2 screen)
    {
        Sort();
        for (var i = canvases.Count - 1; i >= 0; i--)
            if (Touchables.InCanvas(canvases[i], screen) is { } node) return node;
        return null;
    }

    /// <summary>The press that is going on now drags this node from here on: how an item leaves its list.</summary>
    public static void Grab(Node node) => pointer.HandOver(node);

    /// <summary>
    /// Where a node of the world or of the interface is on the screen, in pixels from the lower left corner; the middle of its frame, if it
    /// has one.
    /// </summary>
    /// <param name="offset">From there, in units of the world or pixels of the canvas.</param>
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

    /// <summary>From the world to pixels of the screen, y upwards, for the canvas or the stage on which the node is.</summary>
    public static Matrix3x2 ToScreen(Node node)
    {
        if (node.GetInParents<Canvas>() is { } canvas) return canvas.ToScreen;
        return (Camera.Main ?? throw new InvalidOperationException("There is no camera.")).ToScreenPixels;
    }

    internal static void Reset()
    {
        canvases.Clear();
        pointer = new();
        InputField.Reset();
    }
}
