using Game.MiniGames.Garden.RockGarden.Decor;

namespace Game.MiniGames.Garden.RockGarden.Missions;

/// <summary>Lets the child decorate the garden with stones, plants, ornaments, a path and a carpet, one panel after the other.</summary>
sealed class CustomizeGardenMission(ActionCamera camera, IReadOnlyList<SelectGardenObjectPanel> selectGardenObjectPanels) : GuidedMission
{
    protected override async Task Play()
    {
        await camera.MoveByPresetAsync(RockGardenScene.BesidePanel);
        foreach (var panel in selectGardenObjectPanels) await Choose(panel.Panel, panel.Select);
        CustomAnalyticsService.SendMinigameStepByCurrentScene(RockGardenAnalyticGameStep.GardenCustomization);
    }

    public override Task Skip()
    {
        foreach (var panel in selectGardenObjectPanels) panel.Select(0);
        return Task.CompletedTask;
    }
}
