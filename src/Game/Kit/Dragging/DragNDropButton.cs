using Game.Kit.Locks;

namespace Game.Kit.Dragging;

/// <summary>
/// A button of a panel out of which a thing can be pulled by holding it for a moment. Locked by a <see cref="ContentItem"/> on its node, it
/// gives nothing away, and a tap tries to buy it.
/// </summary>
public sealed class DragNDropButton : Component, IPointerDown, IPointerUp, IPointerClick
{
    const float DragStartDelay = 0.35f;

    Tween? pending;

    public event Action<DragNDropButton>? OnDragBegin;

    /// <summary>Makes the thing, with a <see cref="DragNDrop2D"/> on its node.</summary>
    public required Func<Node> ObjectPrefab { get; init; }

    public bool IsActive { get; set; } = true;

    public bool IsLocked => Node.Get<ContentItem>() is { IsAvailable: false };

    void IPointerDown.OnPointerDown(PointerEvent e)
    {
        if (!IsActive || IsLocked) return;
        pending = Tween.Value(0, 1, DragStartDelay, _ => { }).InRealTime().BoundTo(Node).OnDone(() => OnDragBegin?.Invoke(this));
    }

    void IPointerUp.OnPointerUp(PointerEvent e) => pending?.Kill();

    void IPointerClick.OnPointerClick(PointerEvent e)
    {
        if (IsActive && IsLocked) Node.Require<ContentItem>().Click();
    }

    protected override void OnDisable() => pending?.Kill();
}
