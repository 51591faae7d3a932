namespace Game.MiniGames.IceCream.Creamy;

/// <summary>The icons of the recipe panel at the left edge.</summary>
enum CreamyRecipeItem { Unknown = 0, Milk = 1, Sugar = 2, Cream = 3 }

enum CreamyAnalyticsStep
{
    add_milk = 0,
    add_cream = 1,
    add_sugar = 2,
    chose_cone = 3,
    chose_syrup = 4,
    cream_machine_lever_activate = 5,
    press_cream_machine_button = 6,
}
