using Game.Kit.Fingers;
using Game.Kit.Hints;

namespace Game.MiniGames.Fashion.Show;

/// <summary>In the changing room, the hand shows what to tap next.</summary>
sealed class FashionShowHelper(FashionShowPanelsController fashionShowPanelsController) : GameHelperBase
{
    protected override void Subscribes()
    {
        fashionShowPanelsController.ChangingCategoriesPanel.PanelMover.OnShow += StartHelpSelectChangeCategory;
        fashionShowPanelsController.ChooseItemsPanel.PanelMover.OnShow += StartHelpSelectChangeItem;
        fashionShowPanelsController.ApplyButton.OnShow += StartHelpApplyButton;
        fashionShowPanelsController.ChangingCategoriesPanel.OnCompleteAllChangingCategory += CancelHint;
    }

    protected override void Unsubscribes()
    {
        fashionShowPanelsController.ChangingCategoriesPanel.PanelMover.OnShow -= StartHelpSelectChangeCategory;
        fashionShowPanelsController.ChooseItemsPanel.PanelMover.OnShow -= StartHelpSelectChangeItem;
        fashionShowPanelsController.ApplyButton.OnShow -= StartHelpApplyButton;
        fashionShowPanelsController.ChangingCategoriesPanel.OnCompleteAllChangingCategory -= CancelHint;
    }

    public void StartHelpSelectChangeCategory() => Ask(ShowHelpSelectChangeCategory);

    public Action ShowHelpSelectChangeCategory() => TapOn(fashionShowPanelsController.ChangingCategoriesPanel.GetNonChangedCategory().Node);

    public void StartHelpSelectChangeItem() => Ask(ShowHelpSelectChangeItem);

    /// <summary>On the middle of the list, where there is always something to tap.</summary>
    public Action ShowHelpSelectChangeItem() =>
        TapOn(fashionShowPanelsController.ChooseItemsPanel.Shown.First(button => button.IsAvailable && !button.IsSelected).Node);

    public void StartHelpApplyButton() => Ask(ShowHelpApplyButton);

    public Action ShowHelpApplyButton() => TapOn(fashionShowPanelsController.ApplyButton.Node);

    static Action TapOn(Node button) => FingerTutorial.Repeat(Gesture.Tap(button)).Stop;
}
