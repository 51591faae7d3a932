namespace Game.MiniGames.Seasons.Drinks;

/// <summary>The kinds of toppings. There are four of each, except for <see cref="CreamCofee"/>, which no drink has.</summary>
enum DishType
{
    Milk_Cookie = 0,
    Milk_Decoration = 1,
    Milk_Wafer_Tubes = 2,
    Lollipop = 3,
    Candy = 4,
    Marshmallow = 5,
    Tubule = 6,
    Cream = 7,
    HotCream = 8,
    HotTubule = 9,
    HotDecoration = 10,
    Lemon = 11,
    Cinnamon = 12,
    Orange = 13,
    CreamCofee = 14,
    CoffeeDecoration = 15,
}
