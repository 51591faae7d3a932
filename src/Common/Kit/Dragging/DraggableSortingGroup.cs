/*
 * Hooks the order switches inherited from SortingGroupHandler to the item's drag events; letting
 * go restores nothing, so the item stays in front until it has returned or its drag is disabled.
 */
namespace Common.Kit.Dragging;

/// <summary>Draws an item in front of everything while it is held.</summary>
public sealed class DraggableSortingGroup : SortingGroupHandler
{
    DragNDrop2D item = null!;

    public DraggableSortingGroup() => TargetSortingOrder = 1000;

    protected override void OnCreate()
    {
        // Must come first: it fills the group and the home order that the handlers subscribed
        // below use.
        base.OnCreate();
        item = Node.Require<DragNDrop2D>();
        item.OnStartDrag += SetTargetState;
        item.OnReturnedBack += SetDefaultState;
        item.OnEnabled += HandleEnable;
    }

    protected override void OnDestroy()
    {
        item.OnStartDrag -= SetTargetState;
        item.OnReturnedBack -= SetDefaultState;
        item.OnEnabled -= HandleEnable;
    }

    public void HandleEnable(bool enabled)
    {
        if (!enabled) SetDefaultState();
    }
}
