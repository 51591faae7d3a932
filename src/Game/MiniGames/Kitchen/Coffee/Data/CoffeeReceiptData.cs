namespace Game.MiniGames.Kitchen.Coffee.Data;

enum CoffeeType
{
    CocoaWithMilk = 0, HotChocolate = 1, Cappuccino = 2, SakuraLatte = 3, LavenderRaf = 4, BumbleCoffee = 5, CaramelMacchiato = 6,
    CoffeeWithCandies = 7, MatchaLatte = 8, CoffeeMocca = 9,
}

enum GeneralIngredientType
{
    Cocoa = 0, Milk = 1, Coffee = 2, Caramel = 3, Chocolate = 4, OrangeJuice = 5, Crema = 6, Honey = 7, OrangeSlices = 8, Ice = 9,
    TopOrangeSlice = 10, SakuraPowder = 11, LavenderPowder = 12, MatchaTeaPowder = 13, SakuraFlower = 14, Candies = 15,
}

/// <summary>The recipe of one coffee that a guest may order.</summary>
/// <param name="GeneralIngredients">The ingredients in the order in which they are added, each once.</param>
/// <param name="CustomizeComponents">The steps of decorating.</param>
/// <param name="Layers">The layers that show in the cup, from its bottom up.</param>
sealed record CoffeeReceiptData(CoffeeType CoffeeType, CoffeeCupData CoffeeCupData, IReadOnlyList<GeneralIngredientType> GeneralIngredients,
    IReadOnlyList<CoffeeCustomizeComponentByType> CustomizeComponents, IReadOnlyList<CoffeeLayer> Layers)
{
    /// <summary>Whether the coffee is hot, and so steams.</summary>
    public bool IsHot { get; init; } = true;
}

/// <param name="Level">The layer's upper edge, as a share of the cup's height.</param>
/// <param name="Color">The layer's final colour. An ingredient that clouds the layer below it brings a colour of its own first.</param>
sealed record CoffeeLayer(GeneralIngredientType Ingredient, float Level, Color Color)
{
    /// <summary>Whether the ingredient comes from a spoon.</summary>
    public bool IsPowder { get; init; }

    /// <summary>The colour of the cloud that runs ahead of the layer; null for a layer that stays clear.</summary>
    public Color? Cloud { get; init; }

    /// <summary>The colours that lower layers take on from this one, by the layers' numbers.</summary>
    public IReadOnlyList<(int Layer, Color Color)> Stains { get; init; } = [];
}
