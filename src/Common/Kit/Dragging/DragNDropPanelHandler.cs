namespace Common.Kit.Dragging;

/// <summary>
/// Lets things be pulled out of a panel's buttons into the world. The panel's list doesn't scroll meanwhile. Hidden things are reused.
/// </summary>
public sealed class DragNDropPanelHandler(DragNDrop2DInputSystem inputSystem, Node objectParent) : Component
{
    const float GrowSeconds = 0.3f, ShrinkSeconds = 0.5f;

    readonly Dictionary<DragNDropButton, List<(DragNDrop2D Item, Vector2 Size)>> containers = [];
    DragNDrop2D? lastDragged, held;
    Tween? sizing;

    public event Action<DragNDrop2D>? OnDraggedStarted, OnDraggedDropped;

    /// <summary>The button out of which the latest thing was pulled.</summary>
    public DragNDropButton? LastButton { get; private set; }

    ScrollView? List => field ??= Node.GetBelow<ScrollView>();

    protected override void OnStart()
    {
        foreach (var button in Node.AllBelow<DragNDropButton>())
        {
            containers[button] = [];
            button.OnDragBegin += PullOut;
        }
    }

    void PullOut(DragNDropButton button)
    {
        var item = TakeOut(button);
        item.EnableDrag(true);
        held = item;
        if (List != null) List.Enabled = false;
        item.OnEndDrag += Drop;
        inputSystem.ForciblyDrag(item);
        OnDraggedStarted?.Invoke(item);
    }

    /// <summary>
    /// Takes a thing out of its button without a drag. If the button was held until the thing came, and then let go like a tap, it is that
    /// thing.
    /// </summary>
    public DragNDrop2D TakeOut(DragNDropButton button)
    {
        if (button == LastButton && held is { IsLive: true, IsDragged: true }) return held;
        var (item, size) = Take(button);
        (lastDragged, LastButton) = (item, button);
        item.Node.WorldPosition = Interface.PlaceFor(item.Node, Interface.PlaceOnScreen(button.Node));
        item.Node.Scale = size * 0.4f;
        item.Node.Active = true;
        sizing = item.Node.ScaleTo(size, GrowSeconds).With(Ease.OutBack);
        if (button.Icon != null) PulledPicture.Show(button.Icon, item, Node);
        return item;
    }

    /// <summary>Returns a hidden thing of this button, or a new one, in its original size.</summary>
    (DragNDrop2D Item, Vector2 Size) Take(DragNDropButton button)
    {
        var made = containers[button];
        made.RemoveAll(one => !one.Item.IsAlive);
        var free = made.FindIndex(one => !one.Item.Node.Active);
        if (free >= 0) return made[free];
        var node = objectParent.Add(button.ObjectPrefab());
        made.Add((node.Require<DragNDrop2D>(), node.Scale));
        return made[^1];
    }

    void Drop()
    {
        var dropped = held!;
        ReleaseList();
        OnDraggedDropped?.Invoke(dropped);
    }

    /// <summary>Ends the drag of a thing that was taken out of the hand because it has arrived: no release will come for it.</summary>
    protected override void OnUpdate()
    {
        if (held is { IsLive: false } or { IsDragged: false }) ReleaseList();
    }

    void ReleaseList()
    {
        held!.OnEndDrag -= Drop;
        held = null;
        if (List != null) List.Enabled = true;
    }

    /// <summary>Lets the latest thing shrink and vanish. It is used again for the next pull.</summary>
    public void HideLastDragged()
    {
        if (lastDragged?.Node is not { } node) return;
        sizing?.Kill();
        sizing = node.ScaleTo(0, ShrinkSeconds).With(Ease.InBack).OnDone(() => node.Active = false);
    }
}
