namespace Game.MiniGames.Fashion.Show;

/// <summary>Shows a hand in the changing room that taps on the next thing to do.</summary>
sealed class FashionShowHelper(FashionShowPanelsController panels) : GameHelperBase
{
    protected override void Subscribes()
    {
        panels.ChangingCategoriesPanel.PanelMover.OnShow += StartHelpSelectChangeCategory;
        panels.ChooseItemsPanel.PanelMover.OnShow += StartHelpSelectChangeItem;
        panels.ApplyButton.OnShow += StartHelpApplyButton;
        panels.ChangingCategoriesPanel.OnCompleteAllChangingCategory += CancelHint;
    }

    protected override void Unsubscribes()
    {
        panels.ChangingCategoriesPanel.PanelMover.OnShow -= StartHelpSelectChangeCategory;
        panels.ChooseItemsPanel.PanelMover.OnShow -= StartHelpSelectChangeItem;
        panels.ApplyButton.OnShow -= StartHelpApplyButton;
        panels.ChangingCategoriesPanel.OnCompleteAllChangingCategory -= CancelHint;
    }

    /// <summary>Points at a category that is left. When all are done, the green button is the next thing to do.</summary>
    public void StartHelpSelectChangeCategory()
    {
        if (!panels.ChangingCategoriesPanel.IsCompleteAllCategory) Ask(ShowHelpSelectChangeCategory);
    }

    public Action ShowHelpSelectChangeCategory() => TapOn(panels.ChangingCategoriesPanel.GetNonChangedCategory().Node);

    public void StartHelpSelectChangeItem() => Ask(ShowHelpSelectChangeItem);

    /// <summary>Points at the first thing that is open and not worn yet.</summary>
    public Action ShowHelpSelectChangeItem() =>
        TapOn(panels.ChooseItemsPanel.Shown.First(button => button.IsAvailable && !button.IsSelected).Node);

    public void StartHelpApplyButton() => Ask(ShowHelpApplyButton);

    public Action ShowHelpApplyButton() => TapOn(panels.ApplyButton.Node);

    static Action TapOn(Node button) => FingerTutorial.Repeat(HandGesture.Tap(button)).Stop;
}
