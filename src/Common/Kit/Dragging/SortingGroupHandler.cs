/*
 * Remembers the sorting layer and order that the node's group has at creation, so that callers can
 * swap in the target pair and later restore them.
 */
namespace Common.Kit.Dragging;

/// <summary>Switches a thing between two sorting orders: its own, and another one.</summary>
public class SortingGroupHandler : Component
{
    SortingGroup group = null!;
    (int Layer, int Order) home;

    public int TargetSortingLayer { get; init; }
    public int TargetSortingOrder { get; init; }

    protected override void OnCreate()
    {
        // A group added here takes over the order of the node's renderer, or 0 without one.
        group = Node.Get<SortingGroup>() ?? Node.Add(new SortingGroup { SortingOrder = Node.Get<Renderer>()?.SortingOrder ?? 0 });
        home = (group.SortingLayer, group.SortingOrder);
    }

    /// <summary>
    /// Sets the layer too: if TargetSortingLayer is left out, the group moves to layer 0.
    /// </summary>
    public void SetTargetState() => (group.SortingLayer, group.SortingOrder) = (TargetSortingLayer, TargetSortingOrder);

    public void SetDefaultState() => (group.SortingLayer, group.SortingOrder) = home;
}
