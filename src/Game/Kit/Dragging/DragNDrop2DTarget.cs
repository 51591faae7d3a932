namespace Game.Kit.Dragging;

/// <summary>A place to which things can be brought.</summary>
public class DragNDrop2DTarget : Component;

/// <summary>Notices with a trigger of its own what is brought to it.</summary>
public sealed class DragNDrop2DTargetCollider : DragNDrop2DTarget, ITriggerEnter, ITriggerExit
{
    protected override void OnCreate() => Node.Require<Collider>().IsTrigger = true;

    public void OnTriggerEnter(Collider other) => other.Node.Get<DragNDrop2DByTargets>()?.AddCurrentCanDropTarget(this);

    public void OnTriggerExit(Collider other) => other.Node.Get<DragNDrop2DByTargets>()?.RemoveCurrentCanDropTarget(this);
}
