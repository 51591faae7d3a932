/*
 * Applies a colour picked in the panel to the sand, hands the matching dust colour to the
 * decoration spots, and reports the step when the choice is over.
 */
using Game.MiniGames.Garden.RockGarden.Decor;
using Game.MiniGames.Garden.RockGarden.Ground;

namespace Game.MiniGames.Garden.RockGarden.Missions;

/// <summary>Lets the child choose the sand's colour. The first one is chosen from the start.</summary>
sealed class SelectSandColorMission(SelectableItemsPanel panel, Sand sand, IReadOnlyList<GardenObjectTarget> targets) : GuidedMission
{
    protected override async Task Play()
    {
        await Choose(panel, Put);
        CustomAnalyticsService.SendMinigameStepByCurrentScene(RockGardenAnalyticGameStep.SelectSandColor);
    }

    void Put(int id)
    {
        // Must go first: ParticlesColor below is derived from the colour set here.
        sand.SetColorData(SandByColorData.All[id]);
        foreach (var target in targets) target.ChangeSandColor(sand.ParticlesColor);
    }

    public override Task Skip()
    {
        Put(0);
        return Task.CompletedTask;
    }
}
