namespace Common.Kit.Dragging;

/// <summary>
/// Switches one more collider on and off together with its item's drag, such as the tip of a tool that works only in the hand.
/// </summary>
public sealed class DraggableCollider(Collider collider) : Component
{
    protected override void OnEnable() => Node.Require<DragNDrop2D>().OnEnabled += EnableCollider;

    protected override void OnDisable() => Node.Require<DragNDrop2D>().OnEnabled -= EnableCollider;

    public void EnableCollider(bool enable) => collider.Enabled = enable;
}
