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

/// <summary>One coffee that a guest may order.</summary>
/// <param name="GeneralIngredients">In the order in which they are added; each once.</param>
/// <param name="CustomizeComponents">The steps of decorating.</param>
/// <param name="Layers">What is seen of them in the cup, from its bottom up.</param>
sealed record CoffeeReceiptData(CoffeeType CoffeeType, CoffeeCupData CoffeeCupData, IReadOnlyList<GeneralIngredientType> GeneralIngredients,
    IReadOnlyList<CoffeeCustomizeComponentByType> CustomizeComponents, IReadOnlyList<CoffeeLayer> Layers)
{
    /// <summary>Cold ones don't steam.</summary>
    public bool IsHot { get; init; } = true;
}

/// <summary>One layer of a coffee.</summary>
/// <param name="Ingredient">What it is made of.</param>
/// <param name="Level">Up to which share of the cup's height it reaches.</param>
/// <param name="Color">In the end; an ingredient that clouds what is below it brings a colour of its own first.</param>
sealed record CoffeeLayer(GeneralIngredientType Ingredient, float Level, Color Color)
{
    /// <summary>It comes from a spoon.</summary>
    public bool IsPowder { get; init; }

    /// <summary>The colour of a cloud that runs ahead of it; null for a layer that stays clear.</summary>
    public Color? Cloud { get; init; }

    /// <summary>The colours that the layers below it take on, by their number.</summary>
    public IReadOnlyList<(int Layer, Color Color)> Stains { get; init; } = [];
}
