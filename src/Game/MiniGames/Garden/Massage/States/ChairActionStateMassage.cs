/*
 * Sends the chosen zone to Chair.SelectVibroZone and brings the action panel back when the guest's
 * massage animation is complete.
 */
using Game.MiniGames.Garden.Massage.Panels;

namespace Game.MiniGames.Garden.Massage.States;

/// <summary>Lets the child pick a zone, which is then kneaded for a while.</summary>
sealed class ChairActionStateMassage(Chair chair, PanelController panels, MassageChairCharacter guest) : ChairActionState(chair, panels)
{
    protected override void EnterChairState()
    {
        Panels.ActionChairPanel.Hide();
        Panels.ChairZonesSelectorPanel.SetActiveSelectors(true);
        Panels.ChairZonesSelectorPanel.OnSelectedZone += Chair.SelectVibroZone;
        guest.OnCompleteMassageAnimation += Panels.ActionChairPanel.Show;
    }

    protected override void ExitChairState()
    {
        // Matters when the state is left before a zone is chosen; after a choice the buttons are
        // already hidden.
        Panels.ChairZonesSelectorPanel.SetActiveSelectors(false);
        Panels.ChairZonesSelectorPanel.OnSelectedZone -= Chair.SelectVibroZone;
        guest.OnCompleteMassageAnimation -= Panels.ActionChairPanel.Show;
    }
}
