namespace Game.MiniGames.IceCream.Sorbet;

/// <summary>The icons of the recipe panel at the left edge.</summary>
enum SorbetRecipeItem { Unknown = 0, Honey = 1, Pusher = 2, Spatula = 3 }

enum SorbetAnalyticsStep
{
    add_honey = 0,
    choose_cookies = 1,
    choose_fruits = 2,
    mash_ingredients = 3,
    move_tray_to_fridge = 4,
    place_sorbet_on_plate = 5,
}
