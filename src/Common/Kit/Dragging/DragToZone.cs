namespace Common.Kit.Dragging;

/// <summary>
/// An item that the child carries to a place, or taps to let it fly there. A miss brings it back to where it stood when it was enabled. It
/// can't be moved before <see cref="Enable"/>, nor after <see cref="Disable"/>, which also takes it out of the hand.
/// </summary>
public sealed class DragToZone : Component
{
    bool isEnabled;
    Tween? flight;

    /// <summary>
    /// Whether the child chooses one of several places that lie side by side. The item then arrives only when it is let go, at the nearest
    /// one, and not at the first that it passes.
    /// </summary>
    public bool WaitsForDrop { get; set; }

    /// <summary>
    /// Whether the item also flies to its place when the child touches that place instead. Only for an item that is the only one to be
    /// brought there now.
    /// </summary>
    public bool ComesWhenPlaceIsTouched { get; set; }

    public event Action<DragNDrop2DTarget>? OnSuccessDrag;
    public event Action? OnPicked, OnDropped;

    public DragNDrop2D DragNDrop => field ??= Node.Require<DragNDrop2D>();

    /// <summary>True while the child holds the item over its place.</summary>
    public bool IsOverPlace => isEnabled && DragNDrop.IsDragged && Targets.CurrentDrop2DTarget != null;

    DragNDrop2DByTargets Targets => field ??= Node.Require<DragNDrop2DByTargets>();

    /// <summary>Adds everything that an item of this kind needs to a node with a collider.</summary>
    public static DragToZone AddTo(Node item, Vector2 dragOffset = default)
    {
        if (item.Get<Collider>() == null) item.Add<BoxCollider>();
        item.Add(new DragNDrop2D { DragOffset = dragOffset });
        item.Add<DragNDrop2DByTargets>();
        item.Add<DraggableSortingGroup>();
        return item.Add<DragToZone>();
    }

    protected override void OnStart()
    {
        if (!isEnabled) DragNDrop.EnableDrag(false);
    }

    public void Enable()
    {
        flight?.Kill();
        if (!isEnabled) Subscribe(true);
        DragNDrop.EnableDrag(true);
        DragNDrop.SaveCurrentPositionAsReturn();
    }

    public void Disable()
    {
        flight?.Kill();
        if (isEnabled) Subscribe(false);
        DragNDrop.EnableDrag(false);
    }

    public void AddAndShowTargetZone(DragZoneObject zone)
    {
        Targets.AddTarget(zone.DragZone);
        zone.Show();
    }

    public void RemoveAndHideTargetZone(DragZoneObject zone)
    {
        Targets.RemoveTarget(zone.DragZone);
        zone.Hide();
    }

    void Subscribe(bool enable)
    {
        isEnabled = enable;
        if (enable)
        {
            DragNDrop.OnStartDrag += PickUp;
            DragNDrop.OnEndDrag += Drop;
            Targets.OnCompleteDragToTarget += Touch;
            return;
        }
        DragNDrop.OnStartDrag -= PickUp;
        DragNDrop.OnEndDrag -= Drop;
        Targets.OnCompleteDragToTarget -= Touch;
    }

    /// <summary>An item that already touches its place arrives as soon as it is taken.</summary>
    void PickUp()
    {
        OnPicked?.Invoke();
        if (Targets.CurrentDrop2DTarget is { } reached) Touch(reached);
    }

    /// <summary>
    /// Handles a touched place. It counts only while the item is dragged: a place that appears under a resting item was not reached by the
    /// child.
    /// </summary>
    void Touch(DragNDrop2DTarget target)
    {
        if (DragNDrop.IsDragged && isEnabled && !WaitsForDrop) OnSuccessDrag?.Invoke(target);
    }

    void Drop()
    {
        OnDropped?.Invoke();
        if (!isEnabled) return;
        var reached = WaitsForDrop ? Targets.NearestTarget : Targets.CurrentDrop2DTarget == null ? Targets.ReachedTarget : null;
        if (reached == null && !DragNDrop.WasTapped && Targets.CurrentDrop2DTarget == null) reached = Targets.UndershotTarget;
        if (reached != null) OnSuccessDrag?.Invoke(reached);
        else if (DragNDrop.WasTapped && OnSuccessDrag != null && Targets.Targets.Any(target => target.IsLive))
            FlyTo(Targets.Targets.First(target => target.IsLive));
        else DragNDrop.ReturnToBackPosition();
    }

    protected override void OnUpdate()
    {
        if (!ComesWhenPlaceIsTouched || !isEnabled || !Pointer.WentDown || Pointer.IsOnInterface) return;
        if (DragNDrop is not { IsInteractable: true, IsDragged: false } || Input.ItemUnderPointer != null) return;
        if (Targets.TargetUnder(Camera.Main!.ToWorld(Pointer.Position)) is not { } place) return;
        AudioController.PlaySound(DragNDrop.PickUpSound);
        OnPicked?.Invoke();
        OnDropped?.Invoke();
        FlyTo(place);
    }

    DragNDrop2DInputSystem Input => field ??= Node.Scene!.Root.GetBelow<DragNDrop2DInputSystem>()!;

    void FlyTo(DragNDrop2DTarget place)
    {
        flight = DragNDrop.FlyTo(place.Node.WorldPosition).OnDone(() =>
        {
            DragNDrop.EnableDrag(true);
            if (place.IsLive) OnSuccessDrag?.Invoke(place);
            else DragNDrop.ReturnToBackPosition();
        });
    }
}
