namespace Game.Kit.Dragging;

/// <summary>A button of a panel out of which a thing can be pulled by holding it for a moment.</summary>
public sealed class DragNDropButton : Component, IPointerDown, IPointerUp
{
    const float DragStartDelay = 0.35f;

    Tween? pending;

    public event Action<DragNDropButton>? OnDragBegin;

    /// <summary>Makes the thing, with a <see cref="DragNDrop2D"/> on its node.</summary>
    public required Func<Node> ObjectPrefab { get; init; }

    public bool IsActive { get; set; } = true;

    /// <summary>Locked options give nothing away.</summary>
    public Func<bool> IsLocked { get; init; } = () => false;

    void IPointerDown.OnPointerDown(PointerEvent e)
    {
        if (!IsActive || IsLocked()) return;
        pending = Tween.Value(0, 1, DragStartDelay, _ => { }).InRealTime().BoundTo(Node).OnDone(() => OnDragBegin?.Invoke(this));
    }

    void IPointerUp.OnPointerUp(PointerEvent e) => pending?.Kill();

    protected override void OnDisable() => pending?.Kill();
}
