namespace Game.MiniGames.Seasons.Drinks;

/// <summary>The layers of toppings. Sticks stand behind the cream, and things on the rim are in front of the glass.</summary>
enum ToppingLayer { Cream = 0, Strewn = 1, Beside = 2, Afloat = 4, Stick, Rim }

/// <param name="X">The distance from the middle of the drink's surface, or from that of the rim.</param>
sealed record ToppingPlace(ToppingLayer Layer, float X = 0, float Y = 0, float Turn = 0, float Scale = 1)
{
    static readonly ToppingPlace[]
        cream = [new(ToppingLayer.Cream)], strewn = [new(ToppingLayer.Strewn)], rim = [new(ToppingLayer.Rim, 1.08f, 0, -10)];

    public bool IsOnRim => Layer == ToppingLayer.Rim;

    public Vector2 Offset => new(X, Y);

    public static string PictureOf(DishType kind, int number) => $"{kind.ToString().ToLowerInvariant().Replace('_', '-')}-{number}";

    /// <summary>Returns the picture on a topping's button. Long and flat toppings have a picture of their own for it.</summary>
    public static string ButtonOf(DishType kind, int number) =>
        WinterDrinksScene.Art[PictureOf(kind, number) + (Of(kind)[0].Layer is ToppingLayer.Stick or ToppingLayer.Strewn ? "-button" : "")];

    /// <summary>Returns the places of a kind of topping; some kinds have several pieces.</summary>
    public static ToppingPlace[] Of(DishType kind) => kind switch
    {
        DishType.Cream or DishType.HotCream => cream,
        DishType.CoffeeDecoration or DishType.HotDecoration or DishType.Milk_Decoration => strewn,
        DishType.Lemon => rim,
        DishType.Candy => [new(ToppingLayer.Rim, 1.06f, -0.62f, -10)],
        DishType.Orange => [.. rim, new(ToppingLayer.Afloat, -0.62f, 0.1f, 14, 0.62f)],
        DishType.Marshmallow =>
        [
            new(ToppingLayer.Afloat, -0.88f, 0.08f, 12, 0.92f), new(ToppingLayer.Afloat, 0.88f, 0.1f, -10, 0.92f),
            new(ToppingLayer.Afloat, -0.46f, -0.04f, -6, 0.96f), new(ToppingLayer.Afloat, 0.46f, -0.06f, 8, 0.96f),
            new(ToppingLayer.Afloat, 0, -0.14f, 2, 1),
        ],
        DishType.Tubule or DishType.Milk_Wafer_Tubes => [new(ToppingLayer.Stick, 0.72f, 0, -14, 0.86f)],
        DishType.HotTubule => [new(ToppingLayer.Stick, -0.72f, 0, 14, 0.86f), new(ToppingLayer.Stick, 0.76f, 0, -12, 0.86f)],
        DishType.Lollipop or DishType.Cinnamon => [new(ToppingLayer.Stick, -0.5f, 0, 13, 0.86f)],
        DishType.Milk_Cookie => [new(ToppingLayer.Beside, -0.46f, 0.16f, 10, 0.86f)],
        _ => throw new ArgumentOutOfRangeException(nameof(kind), kind, "No drink has it."),
    };

    public static string SoundOf(DishType kind) => kind switch
    {
        DishType.Cream or DishType.HotCream => "cream",
        DishType.CoffeeDecoration or DishType.HotDecoration or DishType.Milk_Decoration => "powder",
        DishType.Marshmallow => "bubbles",
        _ => "pop-2",
    };
}
