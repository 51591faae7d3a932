namespace Game.MiniGames.Fashion.Show;

/// <summary>Shows a hand that taps on the next thing to do: in the changing room, and on the catwalk on the pose that is wished for.</summary>
sealed class FashionShowHelper(FashionShowPanelsController panels, FashionShowPlayer player) : GameHelperBase
{
    /// <summary>Seconds until the hand shows a pose: soon, unless the child got the last one right.</summary>
    const float Soon = 1, Later = 5;

    int rightPoses;

    protected override void Subscribes()
    {
        panels.ChangingCategoriesPanel.PanelMover.OnShow += StartHelpSelectChangeCategory;
        panels.ChooseItemsPanel.PanelMover.OnShow += StartHelpSelectChangeItem;
        panels.ApplyButton.OnShow += StartHelpApplyButton;
        panels.ChangingCategoriesPanel.OnCompleteAllChangingCategory += CancelHint;
        player.OnNeedSetNextPose += StartHelpSelectPose;
        player.OnCompleteAllFashionPose += CancelHint;
    }

    protected override void Unsubscribes()
    {
        panels.ChangingCategoriesPanel.PanelMover.OnShow -= StartHelpSelectChangeCategory;
        panels.ChooseItemsPanel.PanelMover.OnShow -= StartHelpSelectChangeItem;
        panels.ApplyButton.OnShow -= StartHelpApplyButton;
        panels.ChangingCategoriesPanel.OnCompleteAllChangingCategory -= CancelHint;
        player.OnNeedSetNextPose -= StartHelpSelectPose;
        player.OnCompleteAllFashionPose -= CancelHint;
    }

    /// <summary>Points at a category that is left. When all are done, the green button is the next thing to do.</summary>
    public void StartHelpSelectChangeCategory()
    {
        if (!panels.ChangingCategoriesPanel.IsCompleteAllCategory) Ask(ShowHelpSelectChangeCategory);
    }

    public Action ShowHelpSelectChangeCategory() => TapOn(panels.ChangingCategoriesPanel.GetNonChangedCategory().Node);

    public void StartHelpSelectChangeItem() => Ask(ShowHelpSelectChangeItem);

    /// <summary>Points at a thing that is open and not worn yet, if possible at one that is in sight.</summary>
    public Action ShowHelpSelectChangeItem()
    {
        var things = panels.ChooseItemsPanel.Shown.Where(button => button.IsAvailable && !button.IsSelected).Select(button => button.Node);
        return TapOn(things.FirstOrDefault(thing => new FingerPlace(thing, default).IsReachable) ?? things.First());
    }

    public void StartHelpApplyButton() => Ask(ShowHelpApplyButton);

    public Action ShowHelpApplyButton() => TapOn(panels.ApplyButton.Node);

    void StartHelpSelectPose(FashionCharacterPoseData pose)
    {
        Patience = player.CorrectFashionPoseCount > rightPoses ? Later : Soon;
        rightPoses = player.CorrectFashionPoseCount;
        var poses = panels.FashionCharacterPosesPanel;
        var wished = poses.buttons.First(button => button.fashionCharacterPoseData == pose).button;
        Ask(() => TapOn(wished.Node), isReady: () => poses.PanelMover.IsShown && wished.Interactable);
    }

    static Action TapOn(Node button) => FingerTutorial.Repeat(HandGesture.Tap(button)).Stop;
}
