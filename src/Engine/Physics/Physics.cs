namespace Engine.Physics;

/// <summary>The point at which a ray meets a collider; a ray that starts inside meets it at once.</summary>
public readonly record struct RayHit(Collider Collider, Vector2 Point, Vector2 Normal, float Distance);

/// <summary>
/// Physics of the current scene: gravity, layers, and queries. Queries see every node where it is now and return all colliders that are
/// hit, the top-most first. Their layers are bits of node layers.
/// </summary>
public static class Physics
{
    static readonly List<Collider> colliders = [];
    static PhysicsRules rules = new();

    /// <summary>The settings of the current scene, or of the one that is being built. They end with that scene.</summary>
    internal static PhysicsRules Rules
    {
        get => rules;
        set
        {
            if (rules != value) IgnoredVersion++;
            rules = value;
        }
    }

    /// <summary>Gravity in units per second, per second. Every scene begins with that of the earth.</summary>
    public static Vector2 Gravity { get => rules.Gravity; set => rules.Gravity = value; }

    [field: Kept("Caches compare this number, so it must never repeat.")]
    internal static int IgnoredVersion { get; private set; }

    /// <summary>Lets things on these two node layers pass through each other without any report, until the scene ends.</summary>
    public static void IgnoreLayers(int a, int b, bool ignore = true)
    {
        var ignored = rules.Ignored;
        ignored[a] = ignore ? ignored[a] | 1 << b : ignored[a] & ~(1 << b);
        ignored[b] = ignore ? ignored[b] | 1 << a : ignored[b] & ~(1 << a);
        IgnoredVersion++;
    }

    public static bool MayTouch(Collider a, Collider b) => (rules.Ignored[a.Node.Layer] & 1 << b.Node.Layer) == 0;

    public static Collider[] At(Vector2 point, int layers = -1) => Find(Convex.Circle(point, 0), layers);

    public static Collider[] InCircle(Vector2 center, float radius, int layers = -1) => Find(Convex.Circle(center, radius), layers);

    public static Collider[] InBox(Box box, int layers = -1) => Find(Convex.Rectangle(box), layers);

    /// <summary>All colliders that overlap this one, which need not be switched on.</summary>
    public static Collider[] Touching(Collider collider, int layers = -1)
    {
        var bounds = collider.Bounds;
        List<Collider>? found = null;
        foreach (var other in colliders)
            if (other != collider && IsOn(other, layers) && other.Bounds.Overlaps(bounds) && other.Touches(collider))
                (found ??= []).Add(other);
        return FrontFirst(found);
    }

    public static RayHit[] Ray(Vector2 from, Vector2 direction, float length, int layers = -1)
    {
        if (direction == Vector2.Zero) throw new ArgumentException("A ray needs a direction.");
        direction = Vector2.Normalize(direction);
        var around = new Box(Vector2.Min(from, from + direction * length), Vector2.Max(from, from + direction * length));
        List<RayHit>? found = null;
        foreach (var collider in colliders)
            if (IsOn(collider, layers) && collider.Bounds.Overlaps(around) && Hit(collider, from, direction, length) is { } hit)
                (found ??= []).Add(hit);
        if (found == null) return [];
        var hits = found.ToArray();
        DrawOrder.SortFrontFirst(hits, hit => hit.Collider.Node);
        return hits;
    }

    static RayHit? Hit(Collider collider, Vector2 from, Vector2 direction, float length)
    {
        RayHit? nearest = null;
        foreach (var piece in collider.Pieces)
            if (piece.IsHit(from, direction, length, out var distance, out var normal) && !(nearest?.Distance <= distance))
                nearest = new(collider, from + direction * distance, normal, distance);
        return nearest;
    }

    static Collider[] Find(Convex shape, int layers)
    {
        List<Collider>? found = null;
        foreach (var collider in colliders)
            if (IsOn(collider, layers) && collider.Touches(shape)) (found ??= []).Add(collider);
        return FrontFirst(found);
    }

    static bool IsOn(Collider collider, int layers) => (layers & 1 << collider.Node.Layer) != 0;

    static Collider[] FrontFirst(List<Collider>? found)
    {
        if (found == null) return [];
        var hits = found.ToArray();
        DrawOrder.SortFrontFirst(hits, collider => collider.Node);
        return hits;
    }

    internal static void Add(Collider collider) => colliders.Add(collider);

    internal static void Remove(Collider collider)
    {
        colliders.Remove(collider);
        collider.Solid.Remove();
        Touches.EndAll(collider);
    }

    internal static void Step(float seconds)
    {
        Dynamics.Step(colliders, seconds);
        if (colliders.Count == 0) return;
        Triggers.Look(colliders);
        Touches.Report();
    }
}
