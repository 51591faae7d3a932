namespace Spares.Kit.Dragging;

/// <summary>
/// A toy that can be dragged. Several can be dragged at once, each by its own finger. It moves a little beside the finger, so that it can
/// be seen, and glides back when it is let go.
/// </summary>
public sealed class MouseDrag : Component
{
    const long Mouse = -1;
    const float ReturnSeconds = 0.6f, DriftSpeed = 10, Near = 0.01f;

    readonly List<long> known = [];
    Touch? held;
    Vector2 home, grip, drift;
    float returned;
    bool isPaused;

    /// <summary>Events of all such toys together.</summary>
    public static event Action<MouseDrag>? OnSTouchDown, OnSToushDragTryToDrag, OnSTouchDragInPause, OnSTouchDrag, OnSStationary,
        OnSStay, OnSReturnedBack;

    public event Action<MouseDrag>? OnDragStart, OnTouchDragUpdate, OnReturnedBack;

    /// <summary>Raised when the toy is let go, with everything that lies under its middle, the top-most first.</summary>
    public event Action<MouseDrag, IReadOnlyList<Collider>>? OnDragEnd;

    /// <inheritdoc cref="OnDragEnd"/>
    public static event Action<MouseDrag, IReadOnlyList<Collider>>? OnSTouchUp;

    public event Action<MouseDrag, bool>? OnEnableDisableDrag;

    public bool IsDragEnabled { get; private set; } = true;

    /// <summary>Whether the toy can only be taken where nothing lies over it.</summary>
    public bool IsCastOnlyUpperCollider { get; init; }

    /// <summary>Whether the toy stays where it is let go, instead of gliding back.</summary>
    public bool IsStay { get; set { field = value; IsBack &= !value; } }

    /// <summary>True while the toy glides back.</summary>
    public bool IsBack { get; set; }

    public bool IsDraggingNow => held != null;

    /// <summary>The finger that holds the toy; -1 is the mouse, or none.</summary>
    public long TouchId => held?.Finger ?? Mouse;

    /// <summary>The distance between the toy and the finger while it is dragged.</summary>
    public Vector2 DragDelta { get; init; } = new(-1, 0);

    /// <summary>The place in the world to which the toy glides back. It moves with the parent.</summary>
    public Vector2 DefaultPosition
    {
        get => Node.Parent?.PointToWorld(home) ?? home;
        set => home = Node.Parent?.FromWorld(value) ?? value;
    }

    /// <summary>Makes the present place the one to which the toy glides back.</summary>
    public void StoreAgainDefaultPosition() => home = Node.Position;

    /// <summary>Stops the toy, in the hand or on the way back, until the pause ends.</summary>
    public void SetPause(bool pause) => isPaused = pause;

    /// <summary>Attaches the toy to the last finger that touched the screen, wherever that is.</summary>
    public void SimulateMouseDown() => Take(Pointer.Touches.Count > 0 ? Pointer.Touches[^1] : new(Mouse, Pointer.Position));

    protected override void OnStart() => StoreAgainDefaultPosition();

    protected override void OnDisable() => held = null;

    protected override void OnUpdate()
    {
        Feel(Pointer.Touches.Count > 0 ? Pointer.Touches : Pointer.IsDown ? [new(Mouse, Pointer.Position)] : []);
        if (isPaused) return;
        if (IsBack) GlideBack();
        if (IsStay) OnSStay?.Invoke(this);
    }

    void Feel(IReadOnlyList<Touch> fingers)
    {
        foreach (var finger in fingers)
            if (!known.Contains(finger.Finger) && IsDragEnabled && IsHitMe(finger.Position)) Take(finger);
            else if (held?.Finger == finger.Finger) Drag(finger);
        known.Clear();
        known.AddRange(fingers.Select(finger => finger.Finger));
        if (held is { } holding && !known.Contains(holding.Finger)) LetGo();
    }

    bool IsHitMe(Vector2 screen)
    {
        if (Interface.Touched(screen) != null) return false;
        var hits = Physics.At(Camera.Main!.ToWorld(screen));
        return (IsCastOnlyUpperCollider ? hits.Take(1) : hits).Any(hit => hit.Node == Node);
    }

    void Take(Touch finger)
    {
        (held, grip, drift) = (finger, Node.WorldPosition - Camera.Main!.ToWorld(finger.Position), default);
        OnSTouchDown?.Invoke(this);
        OnDragStart?.Invoke(this);
    }

    void Drag(Touch finger)
    {
        if (held == finger) OnSStationary?.Invoke(this);
        held = finger;
        OnSToushDragTryToDrag?.Invoke(this);
        if (!IsDraggingNow || !IsDragEnabled) return;
        IsBack = false;
        if (isPaused)
        {
            OnSTouchDragInPause?.Invoke(this);
            return;
        }
        drift += (DragDelta - drift) * Math.Min(1, DriftSpeed * Time.Delta);
        Node.WorldPosition = Camera.Main!.ToWorld(finger.Position) + grip + drift;
        OnSTouchDrag?.Invoke(this);
        OnTouchDragUpdate?.Invoke(this);
    }

    void LetGo(bool tell = true)
    {
        (held, IsBack, returned) = (null, !IsStay, 0);
        if (!tell) return;
        var hits = Physics.At(Node.WorldPosition);
        OnSTouchUp?.Invoke(this, hits);
        OnDragEnd?.Invoke(this, hits);
    }

    /// <summary>Sets whether the toy can be dragged. If a finger holds it when dragging is switched off, it is let go.</summary>
    /// <param name="isUseMouseUpEvents">Whether this raises the events for letting go.</param>
    public void SetEnableDisableDrag(bool enabled, bool isUseMouseUpEvents = true)
    {
        IsDragEnabled = enabled;
        if (!enabled && IsDraggingNow) LetGo(isUseMouseUpEvents);
        OnEnableDisableDrag?.Invoke(this, enabled);
    }

    void GlideBack()
    {
        returned += Time.Delta / ReturnSeconds;
        Node.Position = Vector2.Lerp(Node.Position, home, Math.Min(1, returned));
        if (Vector2.Distance(Node.Position, home) >= Near) return;
        (Node.Position, IsBack) = (home, false);
        OnSReturnedBack?.Invoke(this);
        OnReturnedBack?.Invoke(this);
    }
}
