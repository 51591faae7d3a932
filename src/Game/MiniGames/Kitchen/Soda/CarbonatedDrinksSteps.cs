/*
 * Numbers the recipe steps shown to the player and the steps for analytics, whose values follow
 * the scene's list of missions.
 */
namespace Game.MiniGames.Kitchen.Soda;

/// <summary>The steps at the left edge.</summary>
enum CarbonatedDrinkRecipeStage { Unknown = 0, PourWater = 1, AddCarbon = 2, AddIce = 3 }

enum CarbonatedDrinksAnalyticsStep
{
    chose_glass = 1,
    add_water_into_glass = 2,
    add_carbon_into_glass = 3,
    add_ice_into_glass = 4,
    chose_ingredient = 5,
    chose_umbrella = 6,
    chose_straw = 7,
}
