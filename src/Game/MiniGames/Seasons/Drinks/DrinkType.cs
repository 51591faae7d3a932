namespace Game.MiniGames.Seasons.Drinks;

/// <summary>The drinks in the order of their cards.</summary>
enum DrinkType
{
    CoffeeWithMilk = 0,
    CocoaWithMarshmallows = 1,
    HotChocolateWithCream = 2,
    FruitMocktail = 3,
    Eggnog = 4,
    TeaWithHoneyAndCinnamon = 5,
    OrangeHotMocktail = 6,
    BakedMilkWithCaramelAndGingerbread = 7,
}
