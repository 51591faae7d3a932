using static Game.MiniGames.Garden.Massage.MassageChairScene;

namespace Game.MiniGames.Garden.Massage.Panels;

/// <summary>Owns all panels that work the chair.</summary>
sealed class PanelController(Node canvas, Chair chair)
{
    public SelectActionChairPanel ActionChairPanel { get; } = SelectActionChairPanel.AddTo(canvas, chair);
    public SelectLevelPanel SelectLevelPanel { get; } = SelectLevelPanel.AddTo(canvas);
    public SelectAromaPanel SelectAromaPanel { get; } = SelectAromaPanel.AddTo(canvas);
    public ChairZonesSelectorPanel ChairZonesSelectorPanel { get; } = ChairZonesSelectorPanel.AddTo(chair);
    public MassageChairProgressBar ChairProgressBar { get; } = MassageChairProgressBar.AddTo(canvas);

    /// <summary>Whether the chair waits for a choice of any kind.</summary>
    public bool IsChoosing => ActionChairPanel.PanelMover.IsShown || SelectLevelPanel.PanelMover.IsShown
        || SelectAromaPanel.PanelMover.IsShown || ChairZonesSelectorPanel.PanelObject.Active;

    /// <summary>Hides all panels for good at the end of the game, whoever still asks for one.</summary>
    public void HideAllPanels()
    {
        SelectLevelPanel.Hide();
        ActionChairPanel.Close();
        SelectAromaPanel.Hide();
        ChairProgressBar.PanelMover.HidePanel();
        ChairZonesSelectorPanel.SetActiveSelectors(false);
    }

    /// <summary>Adds a panel at the right edge, one button for each picture.</summary>
    internal static SelectableItemsPanel Build(Node canvas, string name, string[] pictures, ApplyButton? apply = null) =>
        new SidePanel(canvas, pictures.Length, name).Fill([.. pictures.Select((picture, i) => new ChoiceItem(i, Art[picture]))], apply);
}
