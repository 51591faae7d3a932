namespace Spares.Kit.Dragging;

/// <summary>A tool that slides in and out can be taken only while it stands there; sliding away takes it out of the hand.</summary>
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
