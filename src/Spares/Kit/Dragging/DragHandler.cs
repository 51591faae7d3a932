namespace Spares.Kit.Dragging;

/// <summary>
/// An item of a list that a sideways movement pulls out onto the canvas; moving up and down only scrolls the list. Let go, it glides back.
/// One that is locked by a <see cref="ContentItem"/> on its node, or by <see cref="OnUnlock"/>, stays where it is.
/// </summary>
public class DragHandler : Component, IPointerDown
{
    /// <summary>How far a sideways movement has to go, in pixels of a screen that is 1080 pixels high.</summary>
    const float Sideways = 150;

    const float ReturnSeconds = 0.25f;

    Node startParent = null!, holder = null!;
    Vector2 startPos, pressedAt;
    int startIndex;
    bool isHolding, isLocked;
    Tween? returning;

    /// <summary>The item that is being dragged now, if any.</summary>
    public static DragHandler? ItemBeingDragged { get; private set; }

    public bool CanDrag { get; private set; }

    protected ScrollView? List => field ??= Node.GetInParents<ScrollView>();

    public bool IsLocked => isLocked || Node.Get<ContentItem>() is { IsAvailable: false };

    public void OnUnlock(bool unlocked) => isLocked = !unlocked;

    public void OnPointerDown(PointerEvent e) => (isHolding, pressedAt) = (!IsLocked, e.Position);

    /// <summary>Called when the item has just left its list.</summary>
    protected virtual void OnBeginDrag() { }

    /// <summary>Called when the item is let go. Return true to keep it where it is; otherwise it glides back.</summary>
    protected virtual bool OnEndDrag() => false;

    protected override void OnUpdate()
    {
        if (!isHolding) return;
        if (!Pointer.IsDown) LetGo();
        else if (CanDrag) Node.WorldPosition = Interface.PlaceFor(Node, Pointer.Position);
        else if (MathF.Abs(Pointer.Position.X - pressedAt.X) > Sideways * Screen.Height / 1080) PullOut();
    }

    void PullOut()
    {
        if (returning is { IsOver: false }) returning.Kill(); // keep the old home: the item has not reached it yet
        else (startParent, startPos, startIndex) = (Node.Parent!, Node.Position, Node.SiblingIndex);
        holder = Node.GetInParents<Canvas>()!.Node;
        if (List != null) List.Enabled = false;
        CanDrag = true;
        ItemBeingDragged = this;
        Node.SetParent(holder);
        OnBeginDrag();
    }

    void LetGo()
    {
        isHolding = false;
        if (!CanDrag) return;
        CanDrag = false;
        ItemBeingDragged = null;
        if (List != null) List.Enabled = true;
        if (OnEndDrag()) return;
        Node.SetParent(startParent);
        Node.SiblingIndex = startIndex;
        returning = Node.MoveLocalTo(startPos, ReturnSeconds);
    }

    protected override void OnDisable()
    {
        if (ItemBeingDragged == this) ItemBeingDragged = null;
        if (CanDrag && List is { IsAlive: true } list) list.Enabled = true;
        isHolding = CanDrag = false;
    }
}
