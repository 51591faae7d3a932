/*
 * Turns the panel's choice into the pattern to be raked, then reports the step.
 */
using Game.MiniGames.Garden.RockGarden.Ground;

namespace Game.MiniGames.Garden.RockGarden.Missions;

sealed class SelectSandPatternMission(ActionCamera camera, SelectableItemsPanel panel, SandPattern pattern) : GuidedMission
{
    protected override async Task Play()
    {
        camera.MoveByPreset(RockGardenScene.BesidePanel);
        // A choice starts the pattern unraked; id 0 becomes Type_1.
        await Choose(panel, id => pattern.SetPatternType((SandPatternType)id));
        CustomAnalyticsService.SendMinigameStepByCurrentScene(RockGardenAnalyticGameStep.SelectSandPattern);
    }
}
