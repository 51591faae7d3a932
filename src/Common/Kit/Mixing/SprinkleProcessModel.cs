namespace Common.Kit.Mixing;

/// <summary>
/// Sprinkling: the process fills for as long as the child holds something over its place, such as a watering can or a jar of glitter. If
/// the child lets go, the thing glides home and the progress stays. If the child rubs the place itself, the thing comes to its finger. After
/// a short tap on either, it works there for a moment.
/// </summary>
/// <param name="share">The share that one second adds.</param>
public sealed class SprinkleProcessModel(DragToZone item, DragZoneObject place, float share) : FillProcess(share)
{
    /// <summary>The seconds for which the thing works after a tap.</summary>
    const float TapSeconds = 0.5f;

    ComesToFinger? coming;
    bool isOver;
    float afterTap;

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
            item.DragNDrop.OnEndDrag += WorkAfterTap;
            return;
        }
        item.DragNDrop.OnEndDrag -= WorkAfterTap;
        afterTap = 0;
        coming?.Destroy();
        item.Disable();
        item.RemoveAndHideTargetZone(place);
        Turn(over: false);
    }

    /// <summary>Called when the thing is on its way home.</summary>
    void WorkAfterTap()
    {
        var thing = item.DragNDrop;
        var isAtPlace = thing.Node.Require<DragNDrop2DByTargets>().ReachedTarget != null;
        if (!thing.WasTapped && (isOver || !isAtPlace)) return; // a quick hand lets go before the thing has followed it to the place
        thing.FlyTo(isAtPlace ? thing.Goal : place.Node.WorldPosition - Grip).OnDone(() =>
        {
            thing.EnableDrag(true);
            afterTap = TapSeconds;
        });
    }

    protected override void OnUpdate()
    {
        if (item.DragNDrop.IsDragged) afterTap = 0;
        Turn(item.IsOverPlace || afterTap > 0);
        if (isOver) GoOn(Time.Delta);
        if (afterTap > 0 && (afterTap -= Time.Delta) <= 0) item.DragNDrop.ReturnToBackPosition();
    }

    void Turn(bool over)
    {
        if (over == isOver) return;
        isOver = over;
        if (over) Begin();
        else LetGo();
    }
}
