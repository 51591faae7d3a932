namespace Game.Reception.Halls;

/// <summary>Whoever is on it is drawn there, however high the seat is.</summary>
public sealed class SeatDepth(int order) : Component
{
    public int SortingOrder => order;
}

/// <summary>Keeps something that moves in front of what stands behind it. Its node's 0, 0 is where it touches the floor.</summary>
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
