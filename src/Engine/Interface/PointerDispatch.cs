namespace Engine.Interface;

/// <summary>Turns pointer input into events for the nodes under the pointer.</summary>
sealed class PointerDispatch
{
    readonly PointerEvent e = new();
    Node? pressed, dragged, hovered;
    bool isDragging;
    int treeVersion;

    /// <summary>What the finger came down on, even if the press is the drag of a list by now.</summary>
    Node? meant;

    public void Step()
    {
        var hasChanged = Pointer.Moved != default || Pointer.WentDown || Pointer.WentUp || Pointer.Wheel != 0
            || treeVersion != Lifecycle.TreeVersion;
        if (!hasChanged) return;
        treeVersion = Lifecycle.TreeVersion;
        (e.Position, e.Moved) = (Pointer.Position, Pointer.Moved);
        var onInterface = Interface.Touched(e.Position);
        e.Target = onInterface ?? Touchables.InWorld(e.Position);
        if (!isDragging) Hover();
        if (Pointer.Wheel != 0) Turn();
        if (Pointer.WentDown) Press(onInterface != null);
        else if (e.Moved != default && (Pointer.IsDown || Pointer.WentUp)) Drag();
        if (isDragging)
        {
            e.Target = Interface.Touched(e.Position) ?? Touchables.InWorld(e.Position); // the dragged node has followed the pointer by now
            Hover();
        }
        if (Pointer.WentUp) Release();
    }

    void Hover()
    {
        var now = Touchables.Receiver(e.Target, static component => component is IPointerEnter or IPointerExit);
        if (now == hovered) return;
        Send<IPointerExit>(hovered, static (to, e) => to.OnPointerExit(e));
        hovered = now;
        Send<IPointerEnter>(hovered, static (to, e) => to.OnPointerEnter(e));
    }

    void Turn()
    {
        var list = Touchables.Receiver(e.Target, static component => component is IPointerWheel);
        Send<IPointerWheel>(list, static (to, e) => to.OnPointerWheel(e, Pointer.Wheel));
    }

    void Press(bool isOnInterface)
    {
        Pointer.IsOnInterface = isOnInterface;
        e.Start = e.Position;
        isDragging = e.IsDrag = false;
        var hasCaught = HasCaught(e.Target);
        pressed = meant = hasCaught ? null : Touchables.Receiver(e.Target, Touchables.IsPress);
        dragged = Touchables.Receiver(e.Target, Touchables.IsDrag);
        // A button waits for the release only to look free again. A thumb that lies on it holds nothing.
        Pointer.IsHolding = pressed?.Components.Any(static one => one is IPointerUp and not Button && !IsToy(one)) == true;
        Pointer.HasMet = hasCaught || pressed?.Components.Any(static one => Touchables.IsPress(one) && !IsToy(one)) == true;
        Send<IPointerDown>(pressed, static (to, e) => to.OnPointerDown(e));
    }

    static bool IsToy(Component component) => component is IToy { IsToy: true };

    /// <summary>Whether the finger has stopped a list that was gliding: then it means none of the things that rush by below it.</summary>
    static bool HasCaught(Node? node)
    {
        var hasCaught = false;
        for (; node != null; node = node.Parent)
            for (var i = 0; i < node.Components.Count; i++)
                if (node.Components[i] is IDragStart { } list && node.Components[i].IsLive) hasCaught |= list.Catch();
        return hasCaught;
    }

    void Drag()
    {
        if (dragged is not { IsLive: true }) return;
        if (!isDragging)
        {
            var isSame = pressed == null || pressed == dragged;
            if (!isSame && !HasMoved(dragged)) return;
            if (!isSame) LetGo();
            StartDrag(dragged);
        }
        Send<IDrag>(dragged, static (to, e) => to.OnDrag(e));
    }

    /// <summary>
    /// Whether the pointer has moved so far that a press becomes the drag of a parent, such as the list around a pressed button.
    /// </summary>
    bool HasMoved(Node parent)
    {
        for (var i = 0; i < parent.Components.Count; i++)
            if (parent.Components[i] is IDragStart { } list && parent.Components[i].IsLive)
                return HasMoved(list.DragAxes, list.IgnoresSlips ? Pointer.LongestSlip : Pointer.Slack);
        return HasMoved(Vector2.One);
    }

    bool HasMoved(Vector2 axes, float slack = Pointer.Slack) =>
        ((e.Position - e.Start) * axes).Length() >= slack * Screen.Height / 1080;

    static bool HasSlipped(Node? node) => node is { IsLive: true }
        && node.Components.Any(static component => component is IDragStart { WasSlip: true } && component.IsLive);

    void StartDrag(Node node)
    {
        dragged = node;
        isDragging = e.IsDrag = Pointer.IsHolding = true;
        Send<IDragStart>(dragged, static (to, e) => to.OnDragStart(e));
    }

    /// <summary>Makes the present press drag this node, and nothing else any more.</summary>
    public void HandOver(Node node)
    {
        if (!Pointer.IsDown) return;
        if (isDragging) Send<IDragEnd>(dragged, static (to, e) => to.OnDragEnd(e));
        LetGo();
        StartDrag(node);
    }

    void Release()
    {
        Pointer.WasTap &= Pointer.WasQuickTap || IsTapped(meant); // who leaves a button slowly has changed its mind
        var clicked = !Pointer.HasGivenWay && (!isDragging || !HasMoved(Vector2.One)) && IsTapped(pressed) ? pressed : null;
        if (isDragging && !Pointer.HasGivenWay && HasSlipped(dragged)) clicked = meant;
        Pointer.HasSlipped = clicked != null && Pointer.Reach >= Pointer.Slack && MayMeanOther(clicked);
        LetGo();
        Send<IPointerClick>(clicked, static (to, e) => to.OnPointerClick(e));
        if (isDragging && dragged is { IsLive: true })
        {
            if (Touchables.Receiver(e.Target, static component => component is IDrop) is { } place && place != dragged)
                Send<IDrop>(place, static (to, e) => to.OnDrop(e));
            Send<IDragEnd>(dragged, static (to, e) => to.OnDragEnd(e));
        }
        isDragging = e.IsDrag = false;
        dragged = null;
    }

    /// <summary>
    /// Whether the press ends on the node on which it began. A quick tap may slip off it, unless something else lies there by now.
    /// </summary>
    bool IsTapped(Node? node) => node == Touchables.Receiver(e.Target, Touchables.IsPress) || (Pointer.WasQuickTap
        && node == Touchables.Receiver(Interface.Touched(e.Start) ?? Touchables.InWorld(e.Start), Touchables.IsPress));

    /// <summary>
    /// Whether a finger that has slipped may have meant something else than to tap this node: to scroll the list around it, to pull it out,
    /// or only what it has tapped right before. In a list, a stroke always may, also one that comes back.
    /// </summary>
    bool MayMeanOther(Node clicked) => (isDragging && clicked != dragged) || !IsTapped(clicked) || Pointer.IsRepeated
        || (Touchables.Receiver(clicked.Parent, Touchables.IsDrag) is { } list && (Pointer.WasStroke || HasMoved(list)));

    void LetGo()
    {
        var node = pressed;
        pressed = null;
        Send<IPointerUp>(node, static (to, e) => to.OnPointerUp(e));
    }

    /// <summary>Sends an event to a node, unless it was switched off or destroyed meanwhile.</summary>
    void Send<T>(Node? node, Action<T, PointerEvent> call) where T : class
    {
        if (node is not { IsLive: true }) return;
        for (var i = 0; i < node.Components.Count; i++)
        {
            if (node.Components[i] is not T { } receiver || !node.Components[i].IsLive) continue;
            try
            {
                call(receiver, e);
            }
            catch (Exception exception)
            {
                Guard.Report(exception, $"{receiver}, {typeof(T).Name}");
            }
        }
    }
}
