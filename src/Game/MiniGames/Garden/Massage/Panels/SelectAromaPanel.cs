namespace Game.MiniGames.Garden.Massage.Panels;

/// <summary>The panel with a small bottle for each scent.</summary>
sealed class SelectAromaPanel : Component
{
    public event Action<Aroma>? OnSelectAroma;

    public required SelectableItemsPanel Items { get; init; }

    public PanelMover PanelMover => Items.Mover;
    public IReadOnlyList<SelectableIdButton> AromaButtons => Items.SelectButtons;

    public static SelectAromaPanel AddTo(Node canvas)
    {
        var items = PanelController.Build(canvas, "Aroma", [.. Aroma.All.Select(aroma => "scent-" + aroma.Name)]);
        return items.Node.Add(new SelectAromaPanel { Items = items });
    }

    protected override void OnCreate() => Items.OnSelected += scent => OnSelectAroma?.Invoke(Aroma.All[scent]);

    public void Show()
    {
        PanelMover.ShowPanel();
        Items.Open(preselects: false);
        Pointer.SeesAnew(amongButtons: true); // the chair's other lights stay beside the one that was tapped
    }

    public void Hide() => Items.Hide();
}
