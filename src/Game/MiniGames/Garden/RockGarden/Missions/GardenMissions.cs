using Game.MiniGames.Garden.RockGarden.Decor;

namespace Game.MiniGames.Garden.RockGarden.Missions;

/// <summary>Lets the child decorate the garden with stones, plants, ornaments, a path and a carpet, one panel after the other.</summary>
sealed class CustomizeGardenMission(ActionCamera camera, IReadOnlyList<SelectGardenObjectPanel> selectGardenObjectPanels) : GuidedMission
{
    protected override async Task Play()
    {
        foreach (var panel in selectGardenObjectPanels)
        {
            await camera.MoveByPresetAsync(panel.View);
            await Choose(panel.Panel, panel.Select);
        }
        CustomAnalyticsService.SendMinigameStepByCurrentScene(RockGardenAnalyticGameStep.GardenCustomization);
    }

    public override Task Skip()
    {
        foreach (var panel in selectGardenObjectPanels) panel.Select(0);
        return Task.CompletedTask;
    }
}

/// <summary>Lets the doll walk to the carpet, while the camera moves there. The reward is paid before.</summary>
sealed class RockGardenFinalCutSceneMission(ActionCamera camera, RockGardenCharacter character, Vector2 carpetPoint,
    MiniGameController game) : GuidedMission
{
    const float Way = 3.8f, Yoga = 2;

    protected override Task Play()
    {
        character.MoveToCarpet(carpetPoint);
        game.CompleteMiniGame<WellDoneState>(game.RewardCount, celebration: Way + Yoga);
        return camera.MoveByPresetAsync(ActionCameraPreset.Around(carpetPoint + new Vector2(0, 1.2f), new(10, 8.6f), Way));
    }
}
