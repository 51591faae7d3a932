namespace Spares.Kit.Dragging;

/// <summary>
/// A thing that belongs to one of two others, such as the shelf and the tray, and keeps its place when it changes between them.
/// </summary>
public sealed class ParentHandler(Node targetParent) : Component
{
    Node defaultParent = null!;

    protected override void OnCreate() => defaultParent = Node.Parent!;

    public void SetTargetState() => Node.SetParent(targetParent);

    public void SetDefaultState() => Node.SetParent(defaultParent);
}
