namespace Game.MiniGames.IceCream.FrozenJuice;

/// <summary>The icons of the recipe panel at the left edge.</summary>
enum FrozenJuiceRecipeItem { Unknown = 0, Water = 1, Sugar = 2 }

enum FrozenJuiceAnalyticsStep
{
    blend_ingredients = 0,
    chose_ice_cream_form = 1,
    chose_stick = 2,
    fill_form_with_liquid = 3,
    add_ingredients = 4,
    add_sugar = 5,
    pour_water = 6,
    put_juice_into_freezer = 7,
}
