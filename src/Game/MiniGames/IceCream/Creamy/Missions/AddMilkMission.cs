/*
 * Pours milk to level 0.6, shown as 0.6 * 0.78 = 0.468. An empty machine takes the milk's colour
 * at once.
 */
namespace Game.MiniGames.IceCream.Creamy.Missions;

sealed class AddMilkMission(Pack milk, CreamMachine machine, DefaultCameraService camera) : RecipeMission(camera)
{
    protected override Enum AnalyticsStep => CreamyAnalyticsStep.add_milk;

    protected override Task Play() =>
        Add(milk.Ingredient, machine.Zone, () => machine.Take(milk.Spout, 0.6f), CreamyRecipeItem.Milk, CreamyRecipe.ItemsShow,
            CreamyRecipe.ItemsAdd);
}
