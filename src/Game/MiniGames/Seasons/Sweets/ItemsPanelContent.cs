namespace Game.MiniGames.Seasons.Sweets;

/// <summary>The panel with the things for the sweet, which offers one type at a time.</summary>
sealed class ItemsPanelContent(EventKitchen kitchen)
{
    SelectableItemsPanel? panel;

    /// <summary>The child has chosen another thing than before.</summary>
    public event Action<SweetsItem>? OnSucceededClick;

    /// <summary>Shows the things of a type, after those of the last type have left.</summary>
    public void SetType(SweetType type)
    {
        Close();
        ChoiceItem[] items = [.. Enumerable.Range(0, SweetsItem.Count)
            .Select(number => new ChoiceItem(number, new SweetsItem(type, number).Button))];
        panel = new SidePanel(kitchen.Canvas, items.Length, type.ToString()).Fill(items, apply: null);
        panel.OnSelected += number => OnSucceededClick?.Invoke(new(type, number));
        kitchen.Panels.InstrumentPanel = panel.Mover;
        kitchen.Panels.Show();
        panel.Open(preselects: false);
    }

    public void Close()
    {
        panel?.Hide();
        panel = null;
    }

    /// <summary>Returns one of the visible things.</summary>
    public Node? PickForHint() => panel?.PickForHint()?.Node;
}
