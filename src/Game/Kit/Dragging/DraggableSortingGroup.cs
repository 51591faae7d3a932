/*
 * Moves the node's sorting group to the drag layer and order when its item starts to be dragged,
 * and puts back the values noted at creation once the item has returned or is disabled.
 */
namespace Game.Kit.Dragging;

/// <summary>An item lies in front of everything while it is held.</summary>
public sealed class DraggableSortingGroup : Component
{
    SortingGroup group = null!;
    DragNDrop2D item = null!;
    (int Layer, int Order) home;

    public int DragSortingLayer { get; init; }
    public int DragSortingOrder { get; init; } = 1000;

    protected override void OnCreate()
    {
        // A new group takes over the renderer's order, or 0 without one, so that adding it keeps
        // the item's order.
        group = Node.Get<SortingGroup>() ?? Node.Add(new SortingGroup { SortingOrder = Node.Get<Renderer>()?.SortingOrder ?? 0 });
        item = Node.Require<DragNDrop2D>();
        // Noted only here, so SetDefault overwrites any order given to the group later.
        home = (group.SortingLayer, group.SortingOrder);
        item.OnStartDrag += SetDrag;
        item.OnReturnedBack += SetDefault;
        item.OnEnabled += HandleEnable;
    }

    protected override void OnDestroy()
    {
        item.OnStartDrag -= SetDrag;
        item.OnReturnedBack -= SetDefault;
        item.OnEnabled -= HandleEnable;
    }

    public void SetDrag() => (group.SortingLayer, group.SortingOrder) = (DragSortingLayer, DragSortingOrder);

    public void SetDefault() => (group.SortingLayer, group.SortingOrder) = home;

    public void HandleEnable(bool enabled)
    {
        if (!enabled) SetDefault();
    }
}
