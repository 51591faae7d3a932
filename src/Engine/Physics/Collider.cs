namespace Engine.Physics;

/// <summary>
/// A shape that others touch. It belongs to the nearest <see cref="Body"/> on its node or above; without a body it is fixed, but code may
/// still move it. Without a size of its own it fits the picture on its node.
/// </summary>
public abstract class Collider : Component
{
    [Kept("Caches compare this number, so it must never repeat.")]
    static int lastId;

    Convex[] shape = [];
    Convex[] placed = [];
    Box bounds;
    int placeVersion = -1;
    int treeVersion = -1;
    Body? body;
    bool isTrigger;
    float bounce, friction = 0.4f;

    /// <summary>Whether the collider only reports what touches it, so that nothing bounces off.</summary>
    public bool IsTrigger { get => isTrigger; set { isTrigger = value; SolidVersion++; } }

    /// <summary>The distance from the node's place, in the node's own units.</summary>
    public Vector2 Offset { get; set { field = value; ShapeChanged(); } }

    /// <summary>
    /// How fast things bounce off: 0 not at all, 1 as fast as they came. Of two colliders that meet, the higher value counts.
    /// </summary>
    public float Bounce { get => bounce; set { bounce = value; SolidVersion++; } }

    public float Friction { get => friction; set { friction = value; SolidVersion++; } }

    public Body? Body
    {
        get
        {
            if (treeVersion == Lifecycle.TreeVersion) return body;
            treeVersion = Lifecycle.TreeVersion;
            body = null;
            for (var node = Node; node != null && body == null; node = node.Parent)
                if (node.Get<Body>() is { IsLive: true } found) body = found;
            return body;
        }
    }

    /// <summary>The upright box around the collider in the world, up to date.</summary>
    public Box Bounds { get { Update(); return bounds; } }

    /// <summary>The collider's convex pieces in the world, up to date.</summary>
    internal Convex[] Pieces { get { Update(); return placed; } }

    /// <summary>The collider's convex pieces in the node's own units.</summary>
    internal Convex[] Shape { get { Update(); return shape; } }

    /// <summary>A number that grows with every change after which the physics library needs a new shape.</summary>
    internal int SolidVersion { get; private set; }

    internal readonly int Id = lastId++;
    internal readonly Solid Solid = new();
    internal int TouchCount;

    public bool Contains(Vector2 world) => Touches(Convex.Circle(world, 0));

    internal bool Touches(Convex other)
    {
        if (!Bounds.Overlaps(other.Bounds)) return false;
        foreach (var piece in placed)
            if (piece.Overlaps(other)) return true;
        return false;
    }

    internal bool Touches(Collider other)
    {
        foreach (var piece in other.Pieces)
            if (Touches(piece)) return true;
        return false;
    }

    /// <summary>
    /// Makes the shape in the node's own units, in convex pieces of at most eight corners; none while there is nothing to fit.
    /// </summary>
    private protected abstract Convex[] MakeShape();

    private protected void ShapeChanged()
    {
        (shape, placeVersion) = ([], -1);
        SolidVersion++;
    }

    private protected Box PictureBounds => Node.Get<Renderer>()?.Bounds is { Width: > 0 } found ? found : Box.Nothing;

    void Update()
    {
        if (placeVersion == Node.PlaceVersion) return;
        if (shape.Length == 0)
        {
            shape = MakeShape();
            placed = Array.ConvertAll(shape, piece => new Convex(piece.Points.Length, piece.Radius));
            bounds = Box.Nothing;
            if (shape.Length == 0) return;
        }
        var toWorld = Node.ToWorld;
        placeVersion = Node.PlaceVersion;
        for (var i = 0; i < shape.Length; i++)
        {
            placed[i].Place(shape[i], toWorld);
            bounds = i == 0 ? placed[i].Bounds : bounds.Join(placed[i].Bounds);
        }
    }

    protected internal override void OnCopied(Component original)
    {
        (TouchCount, treeVersion) = (0, -1);
        ShapeChanged();
    }

    protected internal override void OnEnable() => Physics.Add(this);

    protected internal override void OnDisable() => Physics.Remove(this);
}
