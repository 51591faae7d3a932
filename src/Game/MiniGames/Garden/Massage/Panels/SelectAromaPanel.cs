namespace Game.MiniGames.Garden.Massage.Panels;

/// <summary>The panel with a small bottle for each scent.</summary>
sealed class SelectAromaPanel : Component
{
    public event Action<Aroma>? OnSelectAroma;

    public required PanelMover PanelMover { get; init; }
    public required IReadOnlyList<AromaPanelButton> AromaButtons { get; init; }

    public static SelectAromaPanel AddTo(Node canvas)
    {
        var (mover, buttons) = PanelController.Build(canvas, "Aroma", [.. Aroma.All.Select(aroma => "scent-" + aroma.Name)],
            (slot, i) => slot.Add(new AromaPanelButton
            {
                AromaMaterial = Aroma.All[i],
                SelectedHighlight = slot.Require<SelectedIconChanger>()
            }));
        return mover.Node.Add(new SelectAromaPanel { PanelMover = mover, AromaButtons = buttons });
    }

    protected override void OnCreate()
    {
        foreach (var button in AromaButtons) button.OnSelected += Select;
    }

    /// <summary>Chooses a scent. After one tap the panel is leaving, and ignores further ones.</summary>
    void Select(Aroma aroma)
    {
        if (PanelMover.IsShown) OnSelectAroma?.Invoke(aroma);
    }

    public void Show() => PanelMover.ShowPanel();

    public void Hide() => PanelMover.HidePanel();
}
