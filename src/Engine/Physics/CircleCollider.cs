namespace Engine.Physics;

/// <summary>A round collider. It stays round when its node is stretched: the longer side counts.</summary>
public sealed class CircleCollider : Collider
{
    public CircleCollider() { }

    public CircleCollider(float radius) => Radius = radius;

    /// <summary>The circle's radius in the node's own units.</summary>
    public float Radius { get; set { field = value; ShapeChanged(); } }

    private protected override Convex[] MakeShape()
    {
        if (Radius > 0) return [Convex.Circle(Offset, Radius)];
        var box = PictureBounds;
        return box.Width > 0 ? [Convex.Circle(box.Center + Offset, MathF.Max(box.Width, box.Height) / 2)] : [];
    }
}
