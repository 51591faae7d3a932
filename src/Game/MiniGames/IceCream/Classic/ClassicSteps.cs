namespace Game.MiniGames.IceCream.Classic;

/// <summary>The icons of the recipe panel at the left edge.</summary>
enum IceCreamRecipeItem { Unknown = 0, Egg = 1, Sugar = 2, Milk = 3, BowlSpoon = 4, IceCreamSpoon = 5 }

enum IceCreamAnalyticsStep
{
    add_decor = 0,
    add_egg = 1,
    add_milk = 2,
    add_sugar = 3,
    chose_cone = 4,
    chose_taste = 5,
    freeze_in_fridge = 6,
    put_ice_cream_into_cone = 7,
    stir_plate_mix = 8,
}
