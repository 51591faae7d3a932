/*
 * Sets the level of one target, which SetSelectedActionByLevel hands over. A chosen level acts on
 * the target at once through SwitchSelectedLevel; the apply button just hides the panel and raises
 * OnApplySelectedLevel, so there is nothing to confirm or undo.
 */
namespace Game.MiniGames.Garden.Massage.Panels;

/// <summary>The panel to choose how warm a zone is. Each zone keeps its own level.</summary>
sealed class SelectLevelPanel : Component
{
    static readonly string[] pictures = ["warm-1", "warm-2", "warm-3"];

    /// <summary>
    /// Null until the first target is handed over, and kept after the panel is hidden.
    /// </summary>
    ISelectableLevelAction? currentSelectable;

    public event Action? OnApplySelectedLevel;

    public required SelectableItemsPanel Items { get; init; }

    public PanelMover PanelMover => Items.Mover;
    public ApplyButton ApplyButton => Items.Apply!;

    /// <summary>The buttons of the levels; the first one is level 1.</summary>
    public IReadOnlyList<SelectableIdButton> ActionLevelButtons => Items.SelectButtons;

    public static SelectLevelPanel AddTo(Node canvas)
    {
        var items = PanelController.Build(canvas, "Level", pictures, ApplyButton.AddTo(canvas, "LevelApply"));
        return items.Node.Add(new SelectLevelPanel { Items = items });
    }

    protected override void OnCreate()
    {
        Items.OnSelected += level =>
        {
            AudioController.PlaySound("massage-heat");
            SwitchSelectedLevel(level);
        };
        ApplyButton.OnClicked += ApplySelectedLevel;
    }

    public void SetSelectedActionByLevel(ISelectableLevelAction? target, bool canApply)
    {
        if (target == null) return;
        currentSelectable = target;
        Items.Open(preselects: false);
        // Levels count from 1 and buttons from 0, so level 2 marks button 1. A level outside 1 to
        // 3 has no button and would throw.
        ActionLevelButtons[target.CurrentSelectedLevel - 1].SetSelected(true);
        // Sets the kept level at once, so the target works before any button is tapped.
        target.SetLevelAction(target.CurrentSelectedLevel);
        if (canApply) ShowApplyButton();
        else ApplyButton.Hide();
        PanelMover.ShowPanel();
    }

    /// <param name="button">The button's index; 0 is level 1.</param>
    public void SwitchSelectedLevel(int button) => currentSelectable?.SetLevelAction(button + 1);

    public void ShowApplyButton() => ApplyButton.Show();

    void ApplySelectedLevel()
    {
        Hide();
        // Raised after hiding, so a listener can bring up the next panel without this one being
        // told to hide afterwards.
        OnApplySelectedLevel?.Invoke();
    }

    public void Hide() => Items.Hide();
}
