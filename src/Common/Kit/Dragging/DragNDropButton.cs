namespace Common.Kit.Dragging;

/// <summary>
/// A button of a panel out of which a thing can be pulled: sideways at once, or by holding it for a moment. In a list that scrolls, moving
/// up and down scrolls. What was pulled no further than a finger slips was tapped. Locked by a <see cref="ContentItem"/> on its node, it
/// gives nothing away, and a tap tries to buy it.
/// </summary>
public sealed class DragNDropButton : Component, IPointerDown, IPointerUp, IPointerClick, IDragStart, IDrag, IDragEnd
{
    const float DragStartDelay = 0.35f;

    /// <summary>
    /// How far the finger has to move before its direction counts, in pixels of a screen that is 1080 pixels high. Less is enough to scroll
    /// with one that has been held for a moment, since a slow one isn't farther by then, or on a locked thing, which can't be pulled out.
    /// </summary>
    const float Unsure = 40, Slack = 20;

    /// <summary>How far a small finger slips while it taps, in the same pixels. It is half of a usual slot.</summary>
    const float Slip = 96;

    Tween? pending;
    Vector2 start;
    bool isSlip;

    public event Action<DragNDropButton>? OnDragBegin;

    /// <summary>Called at a tap on a button that isn't locked.</summary>
    public event Action<DragNDropButton>? OnTapped;

    /// <summary>Called at a tap while the button isn't active.</summary>
    public event Action<DragNDropButton>? OnTappedEarly;

    /// <summary>Creates the thing that is pulled out. Its node needs a <see cref="DragNDrop2D"/>.</summary>
    public required Func<Node> ObjectPrefab { get; init; }

    /// <summary>
    /// The thing's picture on the button. A copy of it is drawn in front of the panel until the thing has left the panel.
    /// </summary>
    public Image? Icon { get; init; }

    public bool IsActive { get; set; } = true;

    public bool IsLocked => Node.Get<ContentItem>() is { IsAvailable: false };

    ScrollView? List => field ??= Node.GetInParents<ScrollView>();

    void IPointerDown.OnPointerDown(PointerEvent e)
    {
        if (!IsActive || IsLocked) return;
        start = e.Position;
        pending = Tween.Value(0, 1, DragStartDelay, _ => { }).InRealTime().BoundTo(Node).OnDone(Hold);
    }

    void IPointerUp.OnPointerUp(PointerEvent e) => pending?.Kill();

    void IPointerClick.OnPointerClick(PointerEvent e)
    {
        if (!IsActive) OnTappedEarly?.Invoke(this);
        else
        {
            if (IsLocked) Node.Require<ContentItem>().Click();
            if (!IsLocked) OnTapped?.Invoke(this); // an option that was just bought is open now, and counts as tapped
        }
    }

    bool IDragStart.WasSlip => isSlip;

    /// <summary>A finger that slips while the last thing still flies has most likely tapped twice.</summary>
    void IDragStart.OnDragStart(PointerEvent e) => isSlip = IsActive;

    void IDrag.OnDrag(PointerEvent e)
    {
        var way = e.Position - e.Start;
        isSlip &= way.Length() < Slip * Screen.Height / 1080;
        if (way.Length() < (IsLocked ? Slack : Unsure) * Screen.Height / 1080 || Scrolls(way)) return;
        if (pending is { IsOver: false }) Begin();
    }

    void Hold()
    {
        var way = Pointer.Position - start;
        if (way.Length() < Slack * Screen.Height / 1080 || !Scrolls(way)) Begin();
    }

    /// <summary>Lets the finger scroll the list if it goes along it.</summary>
    bool Scrolls(Vector2 way)
    {
        if (List is not { IsLive: true } list || MathF.Abs(way.X) > 0.5f * way.Length()) return false;
        pending?.Kill();
        Interface.Grab(list.Node);
        return true;
    }

    /// <summary>Answers a finger that has pulled at a locked thing and left its slot, which is no tap any more.</summary>
    void IDragEnd.OnDragEnd(PointerEvent e)
    {
        var isLeft = !isSlip && (e.Position - e.Start).Length() >= Slack * Screen.Height / 1080;
        if (isLeft && IsActive && IsLocked && !Pointer.IsDown && !Pointer.HasGivenWay) Node.Require<ContentItem>().Refuse();
    }

    void Begin()
    {
        pending?.Kill();
        pending = null;
        OnDragBegin?.Invoke(this);
    }

    protected override void OnDisable() => pending?.Kill();
}
