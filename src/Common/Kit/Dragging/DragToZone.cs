namespace Common.Kit.Dragging;

/// <summary>
/// An item that the child carries to a place. It also flies there by itself if the child taps either of them. A miss brings it back to where
/// it stood when it was enabled. It can't be moved before <see cref="Enable"/>, nor after <see cref="Disable"/>, which also takes it out of
/// the hand.
/// </summary>
public sealed class DragToZone : Component
{
    bool isEnabled;

    /// <summary>
    /// Whether the child chooses one of several places that lie side by side. The item then arrives only when it is let go, at the nearest
    /// one, and not at the first that it passes.
    /// </summary>
    public bool WaitsForDrop { get; set; }

    /// <summary>
    /// The vessel out of which the item was filled. A touch of it is a tap on the item, because a child also takes more out of the vessel
    /// itself.
    /// </summary>
    public Node? Source { get; set; }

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
        item.Add(new DragNDrop2D { DragOffset = dragOffset, IsNext = true });
        item.Add<DragNDrop2DByTargets>();
        item.Add<DraggableSortingGroup>();
        return item.Add<DragToZone>();
    }

    /// <summary>Tools that work only while they are held don't come when their place is touched.</summary>
    protected override void OnCreate() =>
        DragNDrop.IsNeededAt = finger => isEnabled && OnSuccessDrag != null
            && (Targets.TargetAt(finger) != null || (Source is { IsLive: true } source && DragNDrop2DTarget.Covers(source, finger)));

    protected override void OnStart()
    {
        if (!isEnabled) DragNDrop.EnableDrag(false);
    }

    public void Enable()
    {
        if (!isEnabled) Subscribe(true);
        DragNDrop.EnableDrag(true);
        DragNDrop.SaveCurrentPositionAsReturn();
    }

    public void Disable()
    {
        if (isEnabled) Subscribe(false);
        if (DragNDrop.IsDragged) Pointer.SetFree(); // it has arrived, and stays there for what follows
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
        var reached = WaitsForDrop ? Targets.NearestTarget : Targets.CurrentDrop2DTarget == null ? Targets.DropTarget : null;
        if (OnSuccessDrag == null) DragNDrop.ReturnToBackPosition(); // a tool that works only while it is held
        else if (reached != null) OnSuccessDrag(reached);
        else if (DragNDrop.WasTapped && (Targets.TargetAt(DragNDrop.Touched) ?? Targets.Targets.FirstOrDefault(one => one.IsLive))
            is { } place) FlyTo(place);
        else DragNDrop.ReturnToBackPosition();
    }

    /// <summary>Lets the item fly to a place and arrive there, as if the child had tapped it.</summary>
    public void FlyTo(DragNDrop2DTarget place) => DragNDrop.FlyTo(place.Node.WorldPosition).OnDone(() =>
    {
        DragNDrop.EnableDrag(true);
        if (place.IsLive) OnSuccessDrag?.Invoke(place);
        else DragNDrop.ReturnToBackPosition();
    });
}
