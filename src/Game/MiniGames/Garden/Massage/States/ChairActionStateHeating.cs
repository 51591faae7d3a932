/*
 * Leads from zone to level to apply. Entry shows the zone buttons, a chosen zone goes to
 * Chair.SelectHeatingZone, the chair's OnSelectedHeatingZone opens the level panel, and applying
 * brings back the action panel.
 */
using Game.MiniGames.Garden.Massage.Panels;

namespace Game.MiniGames.Garden.Massage.States;

/// <summary>Lets the child pick a zone, which warms up at once, and choose its level.</summary>
sealed class ChairActionStateHeating(Chair chair, PanelController panels) : ChairActionState(chair, panels)
{
    protected override void Initialize() => Chair.OnSelectedHeatingZone += AskForLevel;

    public override void Deinitialize() => Chair.OnSelectedHeatingZone -= AskForLevel;

    void AskForLevel(MassageChairHeatingZone zone) => Panels.SelectLevelPanel.SetSelectedActionByLevel(zone, canApply: true);

    protected override void EnterChairState()
    {
        Panels.ChairZonesSelectorPanel.SetActiveSelectors(true);
        Panels.ActionChairPanel.Hide();
        Panels.SelectLevelPanel.Hide();
        Panels.SelectLevelPanel.OnApplySelectedLevel += Panels.ActionChairPanel.Show;
        // Attached on entry and removed on exit, because the massage state uses the same zone
        // buttons and a tap there must not warm the zone as well.
        Panels.ChairZonesSelectorPanel.OnSelectedZone += Chair.SelectHeatingZone;
    }

    protected override void ExitChairState()
    {
        Panels.ChairZonesSelectorPanel.SetActiveSelectors(false);
        Panels.SelectLevelPanel.OnApplySelectedLevel -= Panels.ActionChairPanel.Show;
        Panels.ChairZonesSelectorPanel.OnSelectedZone -= Chair.SelectHeatingZone;
        Panels.SelectLevelPanel.Hide();
    }
}
