using Game.Kit.Missions;
using Game.Kit.Panels;

namespace Game.MiniGames.Kitchen.Soda.Missions;

sealed class ChoseIngredientMission(SelectableItemsPanel tastes, CarbonatedDrinksItemsController items, CarbonatedDrinksCameraService camera) : GuidedMission
{
    protected override Enum AnalyticsStep => CarbonatedDrinksAnalyticsStep.chose_ingredient;

    protected override async Task Play()
    {
        await camera.FocusOnGlassElementsCameraAnimate();
        await Choose(tastes, Add);
    }

    void Add(int id)
    {
        items.Glass.Drink.ColorTo(CarbonatedDrinksTasteData.All[id].DrinkColor);
        items.Glass.AddIngredients(CarbonatedDrinksTasteData.All[id].Ingredients);
    }

    public override Task Skip()
    {
        Add(0);
        return Task.CompletedTask;
    }
}
