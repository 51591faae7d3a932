namespace Common.Kit.Dragging;

/// <summary>A place to which things can be brought.</summary>
public class DragNDrop2DTarget : Component
{
    /// <summary>
    /// Whether a point in the world lies in the place, or on the thing that the place is part of, such as the bowl with the ring over its
    /// mouth.
    /// </summary>
    public bool Has(Vector2 point) => Node.Get<Collider>()?.Contains(point) == true
        || (Node.Parent is { Parent: not null } vessel && Covers(vessel, point));

    /// <summary>Whether a thing with all its parts covers a point in the world.</summary>
    public static bool Covers(Node thing, Vector2 point) =>
        thing.AllBelow<Sprite>(inactiveToo: false).Any(part => part.Enabled && part.WorldBounds.Contains(point));
}

/// <summary>A target with a trigger collider, which notices the items that touch it.</summary>
public sealed class DragNDrop2DTargetCollider : DragNDrop2DTarget, ITriggerEnter, ITriggerExit
{
    protected override void OnCreate() => Node.Require<Collider>().IsTrigger = true;

    public void OnTriggerEnter(Collider other) => other.Node.Get<DragNDrop2DByTargets>()?.AddCurrentCanDropTarget(this);

    public void OnTriggerExit(Collider other) => other.Node.Get<DragNDrop2DByTargets>()?.RemoveCurrentCanDropTarget(this);
}
