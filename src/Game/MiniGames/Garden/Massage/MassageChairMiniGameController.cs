/*
 * Turns each use of the chair into progress and ends the game when the bar is full. The chair's
 * three events lead to Count, with a step for analytics and a value from the progress service, and
 * Count adds the value to the bar. The bar raises OnProgressComplete when its fill has run to the
 * end, and that calls CompleteMiniGame.
 */
using Game.MiniGames.Garden.Massage.Panels;

namespace Game.MiniGames.Garden.Massage;

public enum MassageChairAnalyticGameStep { UseMassage, UseHiating, UseAroma }

/// <summary>Counts everything that the chair does, until the progress bar is full.</summary>
sealed class MassageChairMiniGameController(Chair chair, PanelController panels, MassageChairCharacter guest,
    MassageChairProgressService progress) : Component
{
    public required MiniGameController Game { get; init; }
    public required ActionCamera Camera { get; init; }

    protected override void OnEnable()
    {
        panels.ChairProgressBar.OnProgressComplete += CompleteMiniGame;
        chair.OnSelectedHeatingZone += CountHeating;
        chair.OnSelectedMassageZone += CountMassage;
        chair.OnSelectedAroma += CountAroma;
    }

    protected override void OnDisable()
    {
        panels.ChairProgressBar.OnProgressComplete -= CompleteMiniGame;
        chair.OnSelectedHeatingZone -= CountHeating;
        chair.OnSelectedMassageZone -= CountMassage;
        chair.OnSelectedAroma -= CountAroma;
    }

    protected override void OnStart()
    {
        panels.ChairProgressBar.PanelMover.ShowPanel();
        panels.ActionChairPanel.Show();
    }

    /// <summary>
    /// Asking for the value also counts the use, so ask once per event: the first warming of a zone
    /// gives 0.12, each later one 0.06.
    /// </summary>
    void CountHeating(MassageChairHeatingZone zone) =>
        Count(MassageChairAnalyticGameStep.UseHiating, progress.GetValueProgressHeating(zone.ChairZoneType));

    void CountMassage(ChairZoneType zone) => Count(MassageChairAnalyticGameStep.UseMassage, progress.GetValueProgressMassage(zone));

    void CountAroma() => Count(MassageChairAnalyticGameStep.UseAroma, progress.GetValueProgressAroma());

    void Count(MassageChairAnalyticGameStep step, float value)
    {
        CustomAnalyticsService.SendMinigameStepByCurrentScene(step);
        panels.ChairProgressBar.AddProgress(value);
    }

    void CompleteMiniGame()
    {
        const float seconds = 2.4f; // the time in which the doll enjoys the last touch
        // Also closes the action panel for good, so a late call of its Show, say from the scent's
        // timer, can't bring it back.
        panels.HideAllPanels();
        guest.Melt();
        // The move takes 1.6 seconds, less than the 2.4 of the celebration.
        Camera.MoveByPreset(ActionCameraPreset.Around(guest.Face, new(8.4f, 7.6f), duration: 1.6f));
        Game.CompleteMiniGame<WellDoneState>(Game.RewardCount, celebration: seconds);
    }
}
