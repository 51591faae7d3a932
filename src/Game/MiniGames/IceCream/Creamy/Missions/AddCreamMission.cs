/*
 * Pours the cream into the hopper up to level 1, which Take scales to 0.78 of the liquid behind
 * the window.
 */
namespace Game.MiniGames.IceCream.Creamy.Missions;

sealed class AddCreamMission(Pack cream, CreamMachine machine, DefaultCameraService camera) : RecipeMission(camera)
{
    protected override Enum AnalyticsStep => CreamyAnalyticsStep.add_cream;

    protected override Task Play() =>
        Add(cream.Ingredient, machine.Zone, () => machine.Take(cream.Spout, 1), CreamyRecipeItem.Cream, CreamyRecipe.ItemsShow,
            CreamyRecipe.ItemsAdd, CreamyRecipe.Usual);
}
