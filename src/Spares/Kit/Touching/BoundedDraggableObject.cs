namespace Spares.Kit.Touching;

/// <summary>A body that can be dragged within a circle and falls when it is let go.</summary>
public sealed class BoundedDraggableObject : Component, IDragStart, IDrag, IDragEnd
{
    Body body = null!;

    /// <summary>The middle of the circle.</summary>
    public required Node DragZone { get; init; }

    public float Radius { get; init; } = 1.5f;

    protected override void OnCreate() => body = Node.Require<Body>();

    public Vector2 ClampPosition(Vector2 point)
    {
        var way = point - DragZone.WorldPosition;
        return way.Length() > Radius ? DragZone.WorldPosition + Vector2.Normalize(way) * Radius : point;
    }

    public void OnDragStart(PointerEvent e) => body.Kind = BodyKind.Kinematic;

    public void OnDrag(PointerEvent e) => body.MoveTo(ClampPosition(e.PlaceFor(Node)));

    public void OnDragEnd(PointerEvent e) => body.Kind = BodyKind.Dynamic;
}
