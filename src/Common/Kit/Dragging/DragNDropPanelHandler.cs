namespace Common.Kit.Dragging;

/// <summary>
/// Lets things be pulled out of a panel's buttons into the world. The panel's list doesn't scroll meanwhile. Hidden things are reused.
/// </summary>
public sealed class DragNDropPanelHandler(DragNDrop2DInputSystem inputSystem, Node objectParent) : Component
{
    const float GrowSeconds = 0.3f, ShrinkSeconds = 0.5f;

    readonly Dictionary<DragNDropButton, List<(DragNDrop2D Item, Vector2 Size)>> containers = [];
    DragNDrop2D? lastDragged;
    Tween? sizing;
    bool isOut;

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
        isOut = true;
        if (List != null) List.Enabled = false;
        item.OnEndDrag += Drop;
        inputSystem.ForciblyDrag(item);
        OnDraggedStarted?.Invoke(item);
    }

    /// <summary>Takes a thing out of its button without a drag.</summary>
    public DragNDrop2D TakeOut(DragNDropButton button)
    {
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
        ReleaseList();
        OnDraggedDropped?.Invoke(lastDragged!);
    }

    /// <summary>Ends the drag of a thing that was taken out of the hand because it has arrived: no release will come for it.</summary>
    protected override void OnUpdate()
    {
        if (isOut && lastDragged is not { IsLive: true, IsDragged: true }) ReleaseList();
    }

    void ReleaseList()
    {
        isOut = false;
        lastDragged!.OnEndDrag -= Drop;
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
