namespace Game.MiniGames.Kitchen.Soda.Missions;

sealed class ChoseGlassMission(SelectableItemsPanel glasses, CarbonatedDrinksItemsController items, CarbonatedDrinksCameraService camera)
    : ChoiceMission(glasses)
{
    protected override Enum AnalyticsStep => CarbonatedDrinksAnalyticsStep.chose_glass;

    protected override Task Prepare() => camera.ReturnToDefaultParams();

    protected override void Put(int id) => items.PutGlass(id);
}
