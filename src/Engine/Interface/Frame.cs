namespace Engine.Interface;

/// <summary>
/// The place of an interface node in its parent's frame, in pixels of the canvas's reference, y upwards. Anchors are shares of the
/// parent's size: (0, 0) is its lower left corner. The node's own position, scale and rotation stay free to be moved and tweened.
/// </summary>
public sealed class Frame : Component
{
    static readonly Vector2 half = new(0.5f);

    Vector2 anchorMin = half, anchorMax = half, pivot = half, size, fullSize, position;
    Vector2 origin;
    bool isPlaced;

    /// <summary>Raised when the frame's whole size has changed.</summary>
    public event Action? Resized;

    public Vector2 AnchorMin { get => anchorMin; set { anchorMin = value; Follow(); } }
    public Vector2 AnchorMax { get => anchorMax; set { anchorMax = value; Follow(); } }

    /// <summary>Sets both anchors to one point, so that the frame keeps its size.</summary>
    public Vector2 Anchor { get => anchorMin; set { anchorMin = anchorMax = value; Follow(); } }

    /// <summary>The point of the frame that lies on the node's place and stays when it turns or grows; a share of its size.</summary>
    public Vector2 Pivot
    {
        get => pivot;
        set
        {
            if (pivot == value) return;
            pivot = value;
            Follow();
            TellChildren();
        }
    }

    /// <summary>The way from the anchors to the pivot.</summary>
    public Vector2 Position
    {
        get => isPlaced ? Node.Position - origin : position;
        set
        {
            if (isPlaced) Node.Position = origin + value;
            else position = value;
        }
    }

    /// <summary>The frame's own size. Where the anchors lie apart, the room between them is added to it.</summary>
    public Vector2 Size { get => size; set { size = value; Follow(); } }

    /// <summary>The frame's whole size, with the room between the anchors.</summary>
    public Vector2 FullSize => fullSize;

    /// <summary>The area that the frame covers, in the node's own space.</summary>
    public Box Area => new(-pivot * fullSize, (Vector2.One - pivot) * fullSize);

    /// <summary>A frame that covers the parent's frame, except for a rim.</summary>
    public static Frame Filling(float rim = 0) => new() { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One, Size = new(-2 * rim) };

    /// <summary>Makes this frame cover the parent's, except for rims at the left, top, right and bottom.</summary>
    public Frame Inset(Vector4 rims)
    {
        (anchorMin, anchorMax) = (Vector2.Zero, Vector2.One);
        Size = new(-rims.X - rims.Z, -rims.Y - rims.W);
        Position = new Vector2(rims.X, rims.W) + (pivot * Size);
        return this;
    }

    protected internal override void OnPlaced()
    {
        if (!isPlaced)
        {
            if (Node.Get<Frame>() != this) throw new InvalidOperationException($"\"{Node.Path}\" already has a frame.");
            position += Node.Position;
        }
        Follow();
    }

    /// <summary>Computes the frame's place and size anew, and those of children that depend on it.</summary>
    void Follow()
    {
        if (!HasNode) return;
        var kept = Position;
        var room = Node.Parent?.Get<Frame>()?.Area ?? default;
        Vector2 from = room.Min + room.Size * anchorMin, to = room.Min + room.Size * anchorMax;
        origin = from + (to - from) * pivot;
        isPlaced = true;
        Node.Position = origin + kept;
        var full = Vector2.Max(Vector2.Zero, size + to - from);
        if (full == fullSize) return;
        fullSize = full;
        TellChildren();
        Resized?.Invoke();
    }

    void TellChildren()
    {
        if (!HasNode) return;
        for (var i = 0; i < Node.Children.Count; i++) Node.Children[i].Get<Frame>()?.Follow();
    }
}
