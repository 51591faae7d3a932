using Game.Kit.Missions;
using Game.Kit.Panels;

namespace Game.MiniGames.Kitchen.Soda.Missions;

sealed class ChoseGlassMission(SelectableItemsPanel glasses, CarbonatedDrinksItemsController items, CarbonatedDrinksCameraService camera) : GuidedMission
{
    protected override Enum AnalyticsStep => CarbonatedDrinksAnalyticsStep.chose_glass;

    protected override async Task Play()
    {
        await camera.ReturnToDefaultParams();
        await Choose(glasses, items.PutGlass);
    }

    public override Task Skip()
    {
        items.PutGlass(0);
        return Task.CompletedTask;
    }
}
