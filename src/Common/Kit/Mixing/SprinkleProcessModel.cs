namespace Common.Kit.Mixing;

/// <summary>
/// It fills for as long as the child holds something over its place: a watering can, a jar of glitter. Let go, the thing glides home, and
/// what was done stays. Whoever rubs the place itself gets the thing under its finger.
/// </summary>
/// <param name="share">The share that one second adds.</param>
public sealed class SprinkleProcessModel(DragToZone item, DragZoneObject place, float share) : FillProcess(share)
{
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
            return;
        }
        item.Disable();
        item.RemoveAndHideTargetZone(place);
        Turn(over: false);
    }

    DragNDrop2DInputSystem Input => field ??= Node.Scene!.Root.GetBelow<DragNDrop2DInputSystem>()!;

    void ComeToFinger()
    {
        var tool = item.DragNDrop;
        if (!Pointer.WentDown || Pointer.IsOnInterface) return;
        if (tool is not { IsInteractable: true, IsDragged: false } || !place.Node.IsLive) return;
        if (!place.Node.Require<Collider>().Contains(Camera.Main!.ToWorld(Pointer.Position)) || Input.ItemUnderPointer != null) return;
        var keepsGrip = tool.KeepsGrip;
        if (keepsGrip) (tool.KeepsGrip, tool.DragOffset) = (false, -Grip);
        Input.ForciblyDrag(tool);
        tool.KeepsGrip = keepsGrip;
    }

    protected override void OnUpdate()
    {
        ComeToFinger();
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
