/*
 * Gives a collider a single rectangular piece, which the base class caches until size or offset
 * changes.
 */
namespace Engine.Physics;

public sealed class BoxCollider : Collider
{
    public BoxCollider() { }

    public BoxCollider(float width, float height) => Size = new(width, height);

    /// <summary>The box's size in the node's own units.</summary>
    public Vector2 Size { get; set { field = value; ShapeChanged(); } }

    private protected override Convex[] MakeShape()
    {
        var box = Size == default ? PictureBounds : Box.Around(default, Size);
        // Without width the shape stays empty, so the base class calls this again at each query
        // until a picture gives it one.
        return box.Width > 0 ? [Convex.Rectangle(new(box.Min + Offset, box.Max + Offset))] : [];
    }
}
