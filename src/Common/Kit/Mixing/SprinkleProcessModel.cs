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

    /// <summary>
    /// Whether something falls out of the thing, which belongs into the vessel of which the place is part. The thing is then held over the
    /// vessel's mouth, also by a finger that is lower.
    /// </summary>
    public bool Falls { get; init; }

    bool IsHeldOver
    {
        get
        {
            var thing = item.DragNDrop;
            if (!Falls || !thing.IsDragged || !thing.IsInteractable) return item.IsOverPlace;
            return place.Node.Require<Collider>().Bounds.Overlaps(thing.GraspArea) || place.DragZone.Has(thing.GraspArea.Center);
        }
    }

    /// <summary>Where a thing is held out of which something falls. The helping hand shows the lowest height.</summary>
    Box OverMouth
    {
        get
        {
            var (area, height) = (place.Node.Require<Collider>().Bounds, place.Node.WorldPosition.Y - Grip.Y);
            return new(area.Min with { Y = height }, area.Max with { Y = float.PositiveInfinity });
        }
    }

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
        item.DragNDrop.HeldIn = null;
    }

    /// <summary>Called when the thing is on its way home.</summary>
    void WorkAfterTap()
    {
        var thing = item.DragNDrop;
        var isAtPlace = thing.Node.Require<DragNDrop2DByTargets>().ReachedTarget != null;
        if (!thing.WasTapped && (isOver || !isAtPlace)) return; // a quick hand lets go before the thing has followed it to the place
        var goal = isAtPlace ? thing.Goal : place.Node.WorldPosition - Grip;
        thing.FlyTo(Falls ? OverMouth.Clamp(goal) : goal).OnDone(() =>
        {
            thing.EnableDrag(true);
            afterTap = TapSeconds;
        });
    }

    protected override void OnUpdate()
    {
        if (item.DragNDrop.IsDragged) afterTap = 0;
        Turn(IsHeldOver || afterTap > 0);
        item.DragNDrop.HeldIn = isOver && Falls ? OverMouth : null;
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
