using static Game.MiniGames.Workshops.Cosmetics.CosmeticIngredientType;

namespace Game.MiniGames.Workshops.Cosmetics;

/// <summary>A thing that can be made, with its card, and the ingredients in the order in which they go into the bowl.</summary>
sealed record CosmeticTypeData(CosmeticsType Type, string Card, params CosmeticIngredientType[] Recipe)
{
    public static readonly IReadOnlyList<CosmeticTypeData> All =
    [
        new(CosmeticsType.Blush, "card-blush", MineralPowder, Clay, Talc, EssentialOil),
        new(CosmeticsType.EyeShadow, "card-eye-shadow", Clay, OliveOil, MineralPowder, Glitter),
        new(CosmeticsType.Lipstick, "card-lipstick", CoconutButter, Honey, EssentialOil, Glitter),
        new(CosmeticsType.Cream, "card-cream", CoconutButter, OliveOil, Honey, EssentialOil),
    ];

    /// <summary>The ingredient's picture at the left edge.</summary>
    public static string IconOf(CosmeticIngredientType ingredient) => CosmeticsCreationScene.Art["step-" + ingredient switch
    {
        Honey => "honey",
        CoconutButter => "coconut",
        OliveOil => "oil",
        Clay => "clay",
        Glitter => "glitter",
        EssentialOil => "essence",
        MineralPowder => "minerals",
        Talc => "talc",
        _ => throw new ArgumentOutOfRangeException(nameof(ingredient), ingredient, null),
    }];
}
