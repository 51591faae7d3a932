namespace Spares.Kit.Dragging;

/// <summary>Lets a tool that slides in and out be taken only while it is fully out. If it slides away, the finger loses it.</summary>
public sealed class DragNDrop2DWithRetractable : Component
{
    RetractableGameObject tool = null!;

    protected override void OnCreate() => tool = Node.Require<RetractableGameObject>();

    protected override void OnEnable()
    {
        tool.OnStartShow += Block;
        tool.OnStartHide += Block;
        tool.OnCompleteShow += Free;
    }

    protected override void OnDisable()
    {
        tool.OnStartShow -= Block;
        tool.OnStartHide -= Block;
        tool.OnCompleteShow -= Free;
    }

    void Block()
    {
        Node.Require<DragNDrop2D>().EnableDrag(false);
        Node.Require<DragNDrop2D>().StopDrag();
    }

    void Free() => Node.Require<DragNDrop2D>().EnableDrag(true);
}
