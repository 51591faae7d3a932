namespace Common.Kit.Panels;

/// <summary>Draws the panel at the right edge: two columns of slots, and a list that scrolls when there are more than fit.</summary>
sealed class SidePanel
{
    const int Columns = 2, MostRows = 5;
    const float ColumnStep = 180, Rim = 50;
    const float SlotSize = 192, PictureSize = 132;

    /// <summary>The distance between rows. In a longer list the last visible row is cut in half, which shows that there is more.</summary>
    const float UsualRowStep = 184, RowStepOfLongList = 202;

    public const float Width = 416;

    readonly Node content;
    readonly float rowStep, top;

    /// <param name="rows">The least number of rows, so that panels which replace each other are equally high.</param>
    public SidePanel(Node canvas, int count, string name, int rows = 0)
    {
        var itemRows = RowsFor(count);
        rows = Math.Clamp(rows, Math.Min(itemRows, MostRows), MostRows);
        rowStep = itemRows > MostRows ? RowStepOfLongList : UsualRowStep;
        top = 8 + Math.Max(0, rows - itemRows) * rowStep / 2;
        var height = rows * UsualRowStep + 2 * Rim;
        Panel = canvas.AddImage("ui/panels/side-panel", size: new(Width, height), at: At.Right, name: name).Node;
        Panel.Frame.Pivot = At.Right;
        Mover = Panel.Add(new PanelMover { ShowPosition = default, HidePosition = new(Width + 40, 0) });
        var list = Panel.AddFrame("List", new(18, 0), new(Columns * ColumnStep + 16, height - 2 * Rim + 16)).Node;
        Window = list.Add(new FrameMask());
        content = list.Add("Content");
        var whole = content.Add(new Frame
        {
            Anchor = At.TopLeft, Pivot = At.TopLeft, Size = new(list.Frame.Size.X, itemRows * rowStep + 16),
        });
        if (itemRows <= MostRows) return;
        list.Add(new Image { Tint = Color.Clear });
        list.Add(new ScrollView { Content = whole });
    }

    public Node Panel { get; }
    public PanelMover Mover { get; }
    public FrameMask Window { get; }

    public static int RowsFor(int count) => (count + Columns - 1) / Columns;

    public SelectableItemsPanel Fill(IReadOnlyList<ChoiceItem> items, ApplyButton? apply)
    {
        var buttons = items.Select((item, i) => AddSlot(item, i, items.Count).Add(new SelectableIdButton { Data = item.Id })).ToArray();
        foreach (var button in buttons) button.Node.Add(new PulledChoice(button, button.Node.Require<LockView>().Icon));
        return Panel.Add(new SelectableItemsPanel { SelectButtons = buttons, Mover = Mover, VisionMask = Window, Apply = apply });
    }

    /// <summary>Returns the place of a slot. A last slot that is alone in its row stands in the middle.</summary>
    public Vector2 PlaceOf(int number, int count)
    {
        var isAlone = number == count - 1 && number % Columns == 0;
        var column = isAlone ? 0.5f : number % Columns;
        return new(8 + (column + 0.5f) * ColumnStep, -top - (number / Columns + 0.5f) * rowStep);
    }

    public Node AddSlot(ChoiceItem item, int number, int count)
    {
        item = LockedThings.Lock(item);
        var button = content.AddButton("ui/panels/slot-normal", position: PlaceOf(number, count), size: new(SlotSize), at: At.TopLeft,
            name: $"{Panel.Name}{item.Id}");
        var slot = button.Node;
        var icon = item.AddTo(button.Face!.Node, PictureSize);
        var view = SelectedIconChanger.AddTo(button);
        if (item.Price > 0) slot.Add(new ResourceBilling(item.Price));
        slot.Add(new ContentItem { StartType = item.Lock, UniqueID = item.UniqueID, SidekickID = item.SidekickID });
        slot.Add(new LockView { Icon = icon, Slot = view });
        return slot;
    }
}
