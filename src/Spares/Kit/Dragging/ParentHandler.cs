namespace Spares.Kit.Dragging;

/// <summary>Moves its node between two parents, such as the shelf and the tray, without changing its place.</summary>
public sealed class ParentHandler(Node targetParent) : Component
{
    Node defaultParent = null!;

    protected override void OnCreate() => defaultParent = Node.Parent!;

    public void SetTargetState() => Node.SetParent(targetParent);

    public void SetDefaultState() => Node.SetParent(defaultParent);
}
