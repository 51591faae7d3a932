namespace Common.Kit.Mixing;

/// <summary>
/// Sprinkling: the process fills for as long as the child holds something over its place, such as a watering can or a jar of glitter. If
/// the child lets go, the thing glides home and the progress stays. If the child rubs the place itself, the thing comes to its finger.
/// </summary>
/// <param name="share">The share that one second adds.</param>
public sealed class SprinkleProcessModel(DragToZone item, DragZoneObject place, float share) : FillProcess(share)
{
    ComesToFinger? coming;
    bool isOver;

    /// <summary>The way from the thing's place to the point where the helping hand takes it.</summary>
    public Vector2 Grip { get; init; }

    public override void StartHint(DefaultHintService hints, Node? at) => hints.StartDragNDropHintToDragZone(item, place, Grip);

    protected override void Listen(bool listen)
    {
        if (listen)
        {
            item.AddAndShowTargetZone(place);
            item.Enable();
            coming = item.Node.Add(new ComesToFinger(at => place.Node.IsLive && place.Node.Require<Collider>().Contains(at))
            {
                Offset = item.DragNDrop.KeepsGrip ? -Grip : null,
            });
            return;
        }
        coming?.Destroy();
        item.Disable();
        item.RemoveAndHideTargetZone(place);
        Turn(over: false);
    }

    protected override void OnUpdate()
    {
        Turn(item.IsOverPlace);
        if (isOver) GoOn(Time.Delta);
    }

    void Turn(bool over)
    {
        if (over == isOver) return;
        isOver = over;
        if (over) Begin();
        else LetGo();
    }
}
