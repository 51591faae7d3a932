namespace Game.MiniGames.Kitchen.Soda.Missions;

sealed class ChoseIngredientMission(
    SelectableItemsPanel tastes, CarbonatedDrinksItemsController items, CarbonatedDrinksCameraService camera) : ChoiceMission(tastes)
{
    protected override Enum AnalyticsStep => CarbonatedDrinksAnalyticsStep.chose_ingredient;

    protected override Task Prepare() => camera.FocusOnGlassElementsCameraAnimate();

    protected override void Put(int id)
    {
        items.Glass.Drink.ColorTo(CarbonatedDrinksTasteData.All[id].DrinkColor);
        items.Glass.AddIngredients(CarbonatedDrinksTasteData.All[id].Ingredients);
    }
}
