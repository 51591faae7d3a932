namespace Game.MiniGames.IceCream.ShavedIce;

/// <summary>The icons of the recipe panel at the left edge.</summary>
enum ShavedIceRecipeItem { Unknown = 0, Water = 1, Sugar = 2, BowlSpoon = 3 }

enum ShavedIceAnalyticsStep
{
    add_sugar = 0,
    choose_cup = 1,
    chose_syrup = 2,
    crush_ice_in_blender = 3,
    drop_ice_into_cup = 4,
    mix_sugar_and_water = 5,
    pour_water = 6,
    pour_mix_into_tray = 7,
    drop_ice_into_blender = 8,
    put_tray_in_fridge = 9,
}
