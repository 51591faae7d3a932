/*
 * Builds a sliding panel in two steps. The constructor makes the frame, the masked list and its
 * scrolling content, with all sizes worked out from the number of items. Fill then puts one slot
 * per item into that content and hands the buttons, mover and mask to a SelectableItemsPanel on
 * the same node. Both steps share the row step, so Fill needs as many items as the constructor was
 * told.
 */
using Game.Economy;
using Game.Kit.Locks;

namespace Game.Kit.Panels;

/// <summary>Draws the panel at the right edge: two columns of slots, and a list that scrolls when there are more than fit.</summary>
sealed class SidePanel
{
    const int Columns = 2, MostRows = 5;
    const float ColumnStep = 172, SlotSize = 160, Width = 408, Rim = 52;

    /// <summary>In a longer list the last row is cut in half, which tells that there is more.</summary>
    const float UsualRowStep = 188, RowStepOfLongList = 207;

    readonly Node panel, content;
    readonly PanelMover mover;
    readonly FrameMask window;
    readonly float rowStep;

    public SidePanel(Node canvas, int count, string name)
    {
        // Rounds up, so that an odd item gets a row of its own: 7 items make (7 + 1) / 2 = 4 rows.
        var rows = (count + Columns - 1) / Columns;
        rowStep = rows > MostRows ? RowStepOfLongList : UsualRowStep;
        // Uses the usual step for long lists too: the panel stops growing at 5 * 188 + 104 = 1044,
        // while rows 207 apart push the fifth one partly out of the window.
        var height = Math.Min(rows, MostRows) * UsualRowStep + 2 * Rim;
        panel = canvas.AddImage("ui/panels/side-panel", size: new(Width, height), at: At.Right, name: name).Node;
        panel.Frame.Pivot = At.Right;
        // With the pivot at the right, the zero position is flush with the edge; hidden, the panel
        // stands 40 further out than its own width.
        mover = panel.Add(new PanelMover { ShowPosition = default, HidePosition = new(Width + 40, 0) });
        var list = panel.AddFrame("List", new(18, 0), new(Columns * ColumnStep + 8, height - 2 * Rim + 16)).Node;
        window = list.Add(new FrameMask());
        list.Add(new Image { Tint = Color.Clear });
        content = list.Add("Content");
        var whole = content.Add(new Frame { Anchor = At.TopLeft, Pivot = At.TopLeft, Size = new(list.Frame.Size.X, rows * rowStep + 16) });
        list.Add(new ScrollView { Content = whole, Vertical = rows > MostRows });
    }

    /// <summary>
    /// Adds to what is there and clears nothing, so it is meant for one call per panel.
    /// </summary>
    public SelectableItemsPanel Fill(IReadOnlyList<ChoiceItem> items, ApplyButton apply)
    {
        var buttons = items.Select((item, i) => AddSlot(item, PlaceOf(i, items.Count))).ToArray();
        return panel.Add(new SelectableItemsPanel { SelectButtons = buttons, Mover = mover, VisionMask = window, Apply = apply });
    }

    /// <summary>A last one that is alone in its row stands in the middle.</summary>
    Vector2 PlaceOf(int number, int count)
    {
        // Numbers start at 0, so an even last number has no neighbour. Of 5 items, number 4 gets
        // column 0.5 and x = 4 + 1 * 172 = 176, half of the list's width of 352.
        var isAlone = number == count - 1 && number % Columns == 0;
        var column = isAlone ? 0.5f : number % Columns;
        return new(4 + (column + 0.5f) * ColumnStep, -8 - (number / Columns + 0.5f) * rowStep);
    }

    SelectableIdButton AddSlot(ChoiceItem item, Vector2 place)
    {
        var button = content.AddButton("ui/panels/slot-normal", position: place, size: new(SlotSize), at: At.TopLeft, name: $"{panel.Name}{item.Id}");
        var slot = button.Node;
        var icon = button.Face!.Node.AddImage(item.Picture, size: button.Face.FullSize);
        (icon.KeepsShape, icon.TakesTouches) = (true, false);
        if (item.Motif != null) icon.Node.AddImage(item.Motif, new(0, -0.11f * button.Face.FullSize.Y), button.Face.FullSize * 0.56f).TakesTouches = false;
        var view = SelectedIconChanger.AddTo(button);
        // A price of 0 adds no billing, which leaves the cost to the lock type.
        if (item.Price > 0) slot.Add(new ResourceBilling(item.Price));
        slot.Add(new ContentItem { StartType = item.Lock, UniqueID = item.UniqueID, SidekickID = item.SidekickID, Rarity = item.Rarity });
        slot.Add(new LockView { Icon = icon, Slot = view });
        return slot.Add(new SelectableIdButton { Data = item.Id });
    }
}
