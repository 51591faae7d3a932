namespace Common.Kit.Dragging;

/// <summary>A place to which things can be brought.</summary>
public class DragNDrop2DTarget : Component;

/// <summary>A target with a trigger collider, which notices the items that touch it.</summary>
public sealed class DragNDrop2DTargetCollider : DragNDrop2DTarget, ITriggerEnter, ITriggerExit
{
    protected override void OnCreate() => Node.Require<Collider>().IsTrigger = true;

    public void OnTriggerEnter(Collider other) => other.Node.Get<DragNDrop2DByTargets>()?.AddCurrentCanDropTarget(this);

    public void OnTriggerExit(Collider other) => other.Node.Get<DragNDrop2DByTargets>()?.RemoveCurrentCanDropTarget(this);
}
