namespace Game.Reception.Halls;

/// <summary>Gives the sorting order to a doll on this seat, however high the seat is.</summary>
public sealed class SeatDepth(int order) : Component
{
    public int SortingOrder => order;
}

/// <summary>
/// Sorts a moving figure by its place, so that it is in front of what stands behind it. The node's 0, 0 is where the figure touches the
/// floor.
/// </summary>
public sealed class SortsByPlace : Component
{
    int shown = int.MinValue;
    SortingGroup group = null!;

    protected override void OnCreate() => group = Node.Get<SortingGroup>() ?? Node.Add(new SortingGroup());

    protected override void OnEnable() => shown = int.MinValue;

    protected override void OnLateUpdate()
    {
        var order = Node.GetInParents<SeatDepth>()?.SortingOrder ?? FloorDepth.At(Node.WorldPosition.Y) + FloorDepth.Seated;
        if (order != shown) group.SortingOrder = shown = order;
    }
}
