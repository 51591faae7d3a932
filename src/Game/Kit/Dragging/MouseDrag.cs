namespace Game.Kit.Dragging;

/// <summary>
/// Something on the side that can be carried about for fun. It drifts a little beside the finger, so that it can be seen, and glides back
/// when it is let go.
/// </summary>
public sealed class MouseDrag : Component, IDragStart, IDrag, IDragEnd
{
    const float ReturnSeconds = 0.6f, DriftSpeed = 10;

    Vector2 home, grip, drift;
    Tween? returning;

    public event Action<MouseDrag>? OnDragStart, OnDragEnd, OnReturnedBack;

    public bool IsDragEnabled { get; set; } = true;

    /// <summary>It stays where it is let go.</summary>
    public bool IsStay { get; set; }

    public bool IsDraggingNow { get; private set; }

    /// <summary>Where it drifts to, from the finger.</summary>
    public Vector2 DragDelta { get; init; } = new(-1, 0);

    /// <summary>From now on it comes back to where it is now.</summary>
    public void StoreAgainDefaultPosition() => home = Node.Position;

    protected override void OnCreate() => StoreAgainDefaultPosition();

    void IDragStart.OnDragStart(PointerEvent e)
    {
        if (!IsDragEnabled) return;
        returning?.Kill();
        (IsDraggingNow, grip, drift) = (true, Node.WorldPosition - e.PlaceFor(Node), default);
        OnDragStart?.Invoke(this);
    }

    void IDrag.OnDrag(PointerEvent e) { }

    protected override void OnUpdate()
    {
        if (!IsDraggingNow) return;
        drift += (DragDelta - drift) * Math.Min(1, DriftSpeed * Time.Delta);
        Node.WorldPosition = Interface.PlaceFor(Node, Pointer.Position) + grip + drift;
    }

    void IDragEnd.OnDragEnd(PointerEvent e)
    {
        if (!IsDraggingNow) return;
        IsDraggingNow = false;
        OnDragEnd?.Invoke(this);
        if (!IsStay) returning = Node.MoveLocalTo(home, ReturnSeconds).OnDone(() => OnReturnedBack?.Invoke(this));
    }
}
