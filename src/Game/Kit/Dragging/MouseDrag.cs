namespace Game.Kit.Dragging;

/// <summary>
/// An item that can be dragged about for fun. It moves a little beside the finger, so that it can be seen, and glides back
/// when it is let go.
/// </summary>
public sealed class MouseDrag : Component, IDragStart, IDrag, IDragEnd
{
    const float ReturnSeconds = 0.6f, DriftSpeed = 10;

    Vector2 home, grip, drift;
    Tween? returning;

    public event Action<MouseDrag>? OnDragStart, OnDragEnd, OnReturnedBack;

    public bool IsDragEnabled { get; set; } = true;

    /// <summary>True: the item stays where it is let go, instead of gliding back.</summary>
    public bool IsStay { get; set; }

    public bool IsDraggingNow { get; private set; }

    /// <summary>The item's distance from the finger while it is dragged.</summary>
    public Vector2 DragDelta { get; init; } = new(-1, 0);

    /// <summary>Makes the present place the one to which the item glides back.</summary>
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
