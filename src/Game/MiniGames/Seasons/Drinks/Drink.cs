using Game.MiniGames.Seasons.Drinks.Recipes;
using Game.MiniGames.Seasons.Drinks.Tools;

namespace Game.MiniGames.Seasons.Drinks;

/// <summary>
/// The base of the drinks. <see cref="Make"/> is the recipe, written from top to bottom: each thing that the child does is one awaited
/// line.
/// </summary>
abstract class Drink : Component
{
    /// <summary>The place of the glass beside an open panel.</summary>
    public const float Aside = -2;

    /// <summary>The level of a finished drink, as a share of the glass.</summary>
    protected const float Full = 0.84f;

    /// <summary>The child has put the last thing on the drink.</summary>
    public event Action? Finish;

    /// <summary>The drink stands in the middle, to be admired.</summary>
    public event Action? IsPresented;

    public Glass Glass { get; set; } = null!;
    public ContentItemsController Toppings { get; set; } = null!;

    public static Drink Of(DrinkType type) => type switch
    {
        DrinkType.CoffeeWithMilk => new CoffeeWithMilk(),
        DrinkType.CocoaWithMarshmallows => new CocoaWithMarshmallows(),
        DrinkType.HotChocolateWithCream => new HotChocolateWithCream(),
        DrinkType.FruitMocktail => new FruitMocktail(),
        DrinkType.Eggnog => new Eggnog(),
        DrinkType.TeaWithHoneyAndCinnamon => new TeaWithHoneyAndCinnamon(),
        DrinkType.OrangeHotMocktail => new OrangeMocktail(),
        DrinkType.BakedMilkWithCaramelAndGingerbread => new BakedMilkWithCaramel(),
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, null),
    };

    public void Init() => Run(async () =>
    {
        await Make();
        Finish?.Invoke();
        await MoveX(0);
        IsPresented?.Invoke();
    });

    protected abstract Task Make();

    protected Task ShowCard() => WithMat(0, Glass.MoveSettings.ShowElement());

    protected Task HideCard() => WithMat(0, Glass.MoveSettings.HideElement());

    protected Task MoveX(float x) => WithMat(x, Glass.MoveSettings.MoveX(x));

    Task WithMat(float x, Tween move)
    {
        Glass.Mat.MoveXTo(x, 1).With(Ease.InOutSine);
        return move.AsTask();
    }

    /// <summary>Lets the child pour something into the glass.</summary>
    /// <param name="becomes">The drink's final colour, if it isn't the mixture of both.</param>
    /// <param name="process">Called when the drink begins to change.</param>
    protected Task Pour(PourStyle style, float level, Color? becomes = null, Action? process = null) =>
        Pour(PouringElement.AddTo(Node, style), Glass.Liquid, level, becomes, process);

    protected Task Pour(PouringElement tool, Liquid into, float level, Color? becomes = null, Action? process = null)
    {
        (tool.Into, tool.Level, tool.Becomes) = (into, level, becomes);
        return tool.Use(tool.Above(Glass.Opening), process);
    }

    /// <summary>Lets the child take a topping, which is put on the drink at once.</summary>
    protected Task Take(DishType kind) => Toppings.Take(kind, number => Glass.Put(kind, number));

    /// <summary>Lets the child try toppings, and confirm one.</summary>
    protected Task Choose(DishType kind) => Toppings.Choose(kind, number => Glass.Put(kind, number));
}
