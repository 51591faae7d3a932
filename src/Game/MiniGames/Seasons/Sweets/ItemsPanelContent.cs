namespace Game.MiniGames.Seasons.Sweets;

/// <summary>The panel out of which the sweet is decorated. It offers one type of things at a time.</summary>
sealed class ItemsPanelContent(EventKitchen kitchen)
{
    SelectableItemsPanel? panel;

    /// <summary>The child has chosen something else than before.</summary>
    public event Action<SweetsItem>? OnSucceededClick;

    /// <summary>Slides in with things of this type, after those of the type before have left.</summary>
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

    /// <summary>One of the things that are in sight.</summary>
    public Node? PickForHint() => panel?.PickForHint()?.Node;
}
