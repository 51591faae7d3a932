namespace Game.MiniGames.Kitchen.Coffee.Data;

/// <summary>The kinds of toppings.</summary>
enum CoffeeCustomizeComponentType
{
    WhippedCream = 0, Powder = 1, Tube = 2, Other = 3,
}

/// <summary>One topping. All toppings of one kind are offered together.</summary>
sealed record CoffeeCustomizeComponentData(CoffeeCustomizeComponentType IngredientType, int GroupId, int Id) : CoffeeComponentData
{
    const int OfEachKind = 6;

    static readonly string[] treats = ["cookie", "strawberry", "lollipop", "doughnut", "cherries", "butterfly"];

    public static readonly IReadOnlyList<CoffeeCustomizeComponentData> All =
    [
        .. Enum.GetValues<CoffeeCustomizeComponentType>()
            .SelectMany(type => Enumerable.Range(0, OfEachKind).Select(id => new CoffeeCustomizeComponentData(type, 0, id))),
    ];

    public override int ID => GenerateID((int)IngredientType, GroupId, Id);

    public string Picture => IngredientType switch
    {
        CoffeeCustomizeComponentType.WhippedCream => $"cream-{Id}",
        CoffeeCustomizeComponentType.Powder => $"powder-{Id}",
        CoffeeCustomizeComponentType.Tube => $"tube-{Id}",
        _ => $"icons/{treats[Id]}",
    };

    /// <summary>Whether this is a cream that looks at the child. Powders lie round its face.</summary>
    public bool HasFace => this is { IngredientType: CoffeeCustomizeComponentType.WhippedCream, Id: 3 or 4 };

    /// <summary>The picture on the topping's button. Creams and powders are shown on a cup.</summary>
    public string Button => IngredientType <= CoffeeCustomizeComponentType.Powder ? "button-" + Picture : Picture;

    public static CoffeeCustomizeComponentByType Step(CoffeeCustomizeComponentType type) =>
        new([.. All.Where(topping => topping.IngredientType == type)]);
}

/// <summary>One step of decorating, in which the child picks one of several toppings of the same kind.</summary>
sealed record CoffeeCustomizeComponentByType(IReadOnlyList<CoffeeCustomizeComponentData> IngredientsData)
{
    public CoffeeCustomizeComponentType IngredientType => IngredientsData[0].IngredientType;
}
