namespace Game.MiniGames.Garden.Massage.Panels;

/// <summary>The panel to choose how warm a zone is. Each zone keeps its own level.</summary>
sealed class SelectLevelPanel : Component
{
    static readonly string[] pictures = ["warm-1", "warm-2", "warm-3"];

    ISelectableLevelAction? currentSelectable;

    public event Action? OnApplySelectedLevel;

    public required PanelMover PanelMover { get; init; }
    public required ApplyButton ApplyButton { get; init; }

    /// <summary>The buttons of the levels; the first one is level 1.</summary>
    public required IReadOnlyList<OneOfManyButton> ActionLevelButtons { get; init; }

    public static SelectLevelPanel AddTo(Node canvas)
    {
        var (mover, buttons) = PanelController.Build(canvas, "Level", pictures, (slot, i) => slot.Add(new OneOfManyButton()));
        return mover.Node.Add(new SelectLevelPanel
        {
            PanelMover = mover, ActionLevelButtons = buttons,
            ApplyButton = ApplyButton.AddTo(canvas, "LevelApply")
        });
    }

    protected override void OnCreate()
    {
        foreach (var button in ActionLevelButtons) button.OnSucceededClick += SwitchSelectedLevel;
        ApplyButton.OnClicked += ApplySelectedLevel;
    }

    public void SetSelectedActionByLevel(ISelectableLevelAction? target, bool canApply)
    {
        if (target == null) return;
        currentSelectable = target;
        for (var i = 0; i < ActionLevelButtons.Count; i++) ActionLevelButtons[i].SetSelected(i == target.CurrentSelectedLevel - 1);
        target.SetLevelAction(target.CurrentSelectedLevel);
        if (canApply) ShowApplyButton();
        else ApplyButton.Hide();
        PanelMover.ShowPanel();
    }

    void SwitchSelectedLevel()
    {
        AudioController.PlaySound("massage-heat");
        SwitchSelectedLevel(ActionLevelButtons.TakeWhile(button => !button.IsSelected).Count());
    }

    /// <param name="button">The button's index; 0 is level 1.</param>
    public void SwitchSelectedLevel(int button) => currentSelectable?.SetLevelAction(button + 1);

    public void ShowApplyButton() => ApplyButton.Show();

    void ApplySelectedLevel()
    {
        Hide();
        OnApplySelectedLevel?.Invoke();
    }

    public void Hide()
    {
        ApplyButton.Hide();
        PanelMover.HidePanel();
    }
}
