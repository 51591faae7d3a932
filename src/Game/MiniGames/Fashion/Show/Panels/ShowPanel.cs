namespace Game.MiniGames.Fashion.Show.Panels;

/// <summary>Builds the panels at the right edge, with two columns of slots.</summary>
static class ShowPanel
{
    public const float SlotSize = 184, Width = 416;

    public static PanelMover AddTo(Node canvas, string name, float height)
    {
        var panel = canvas.AddImage("ui/panels/side-panel", size: new(Width, height), at: At.Right, name: name).Node;
        panel.Frame.Pivot = At.Right;
        return panel.Add(new PanelMover { ShowPosition = default, HidePosition = new(Width + 40, 0) });
    }

    /// <summary>Adds a panel with three rows.</summary>
    public static PanelMover AddSmall(Node canvas, string name) => AddTo(canvas, name, 3 * SlotSize + 100);

    public static Button AddSlot(PanelMover panel, int number, string name) =>
        panel.Node.AddButton("ui/panels/slot-normal", position: new(10 + (number % 2 - 0.5f) * (SlotSize - 4), (1 - number / 2) * SlotSize),
            size: new(SlotSize), name: name);
}
