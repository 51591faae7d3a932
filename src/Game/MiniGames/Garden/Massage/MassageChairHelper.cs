/*
 * Starts a finger hint for whatever panel has just been shown: one button picked by chance, or the
 * apply button of the level panel. The hint is asked for in the panel's OnShow event and cancelled
 * when a massage zone is chosen. Apart from that, a touch on the doll while no zone can be chosen
 * makes the live buttons hop. Subscribes and Unsubscribes must name the same pairs, or a handler
 * stays attached.
 */
using Game.MiniGames.Garden.Massage.Panels;

namespace Game.MiniGames.Garden.Massage;

/// <summary>
/// Points at the next button after a pause. While the chair kneads, there is no hint. Who touches the doll first sees the buttons hop.
/// </summary>
sealed class MassageChairHelper(PanelController panels, Chair chair) : GameHelperBase
{
    protected override void Subscribes()
    {
        panels.SelectLevelPanel.PanelMover.OnShow += HintLevel;
        panels.ChairZonesSelectorPanel.OnShow += HintZone;
        panels.SelectAromaPanel.PanelMover.OnShow += HintAroma;
        panels.ActionChairPanel.PanelMover.OnShow += HintAction;
        panels.ChairZonesSelectorPanel.OnTouchedEarly += LetButtonsHop;
        chair.OnSelectedMassageZone += Rest;
    }

    protected override void Unsubscribes()
    {
        panels.SelectLevelPanel.PanelMover.OnShow -= HintLevel;
        panels.ChairZonesSelectorPanel.OnShow -= HintZone;
        panels.SelectAromaPanel.PanelMover.OnShow -= HintAroma;
        panels.ActionChairPanel.PanelMover.OnShow -= HintAction;
        panels.ChairZonesSelectorPanel.OnTouchedEarly -= LetButtonsHop;
        chair.OnSelectedMassageZone -= Rest;
    }

    /// <summary>
    /// Points at the apply button and not at a level, since the zone's current level is already
    /// marked and set when this panel opens.
    /// </summary>
    void HintLevel() => StartTapHint(panels.SelectLevelPanel.ApplyButton.Node);

    void HintZone() => StartTapHintOnAny([.. panels.ChairZonesSelectorPanel.HeatingZoneSelectors.Select(button => button.Node)]);

    void HintAroma() => StartTapHintOnAny([.. panels.SelectAromaPanel.AromaButtons.Select(button => button.Node)]);

    void HintAction() => StartTapHintOnAny([.. panels.ActionChairPanel.CategoryButtons.Select(button => button.Node)]);

    /// <summary>
    /// Goes through the buttons of three panels and skips those that are not live, so with no live
    /// button a touch does nothing.
    /// </summary>
    void LetButtonsHop()
    {
        foreach (var button in (SelectableIdButton[])[.. panels.ActionChairPanel.CategoryButtons,
            .. panels.SelectLevelPanel.ActionLevelButtons, .. panels.SelectAromaPanel.AromaButtons])
            if (button.IsLive) button.Node.DoJelly();
    }

    /// <summary>Points at one of the buttons, another one each time.</summary>
    void StartTapHintOnAny(Node[] buttons) =>
        Ask(() => FingerTutorial.Repeat(HandGesture.Tap(Chance.Pick(buttons))).Stop, isReady: () => buttons[0].IsLive);

    void Rest(ChairZoneType zone) => CancelHint();
}
