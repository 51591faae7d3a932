namespace Common.Kit.Dragging;

/// <summary>A thing that is drawn at one of two places among the others: its own, or another one.</summary>
public class SortingGroupHandler : Component
{
    SortingGroup group = null!;
    (int Layer, int Order) home;

    public int TargetSortingLayer { get; init; }
    public int TargetSortingOrder { get; init; }

    protected override void OnCreate()
    {
        group = Node.Get<SortingGroup>() ?? Node.Add(new SortingGroup { SortingOrder = Node.Get<Renderer>()?.SortingOrder ?? 0 });
        home = (group.SortingLayer, group.SortingOrder);
    }

    public void SetTargetState() => (group.SortingLayer, group.SortingOrder) = (TargetSortingLayer, TargetSortingOrder);

    public void SetDefaultState() => (group.SortingLayer, group.SortingOrder) = home;
}
