using Game.MiniGames.Kitchen.Coffee.Order;

namespace Game.MiniGames.Kitchen.Coffee.Ingredients;

/// <summary>The base of the ways in which an ingredient gets from the child's hand into the cup.</summary>
abstract class IngredientStyle : Component
{
    /// <summary>The way from the cup's foot to the place on the counter where jars are put.</summary>
    static readonly Vector2 besideCup = new(2.9f, 0.95f);

    Node? shadow;

    protected GeneralCoffeeIngredient Ingredient => field ??= Node.Require<GeneralCoffeeIngredient>();

    protected override void OnEnable() => Ingredient.OnStartAdd += StartAdd;

    protected override void OnDisable()
    {
        Ingredient.OnStartAdd -= StartAdd;
        if (shadow is { IsAlive: true }) shadow.Active = false;
    }

    protected abstract void StartAdd(CoffeeCup cup);

    /// <summary>Puts a jar down beside the cup.</summary>
    protected Tween StandBeside(CoffeeCup cup, float seconds) => Node.MoveTo(cup.Node.PointToWorld(besideCup), seconds).OnDone(() =>
    {
        shadow ??= MakingCoffeeScene.Art.Put(Node, "cup-1-shadow", new(0, -0.98f), order: -2).Node;
        shadow.Active = true;
    });

    /// <summary>Returns the cup's part of the work. There is one of this kind for each ingredient of the recipe.</summary>
    protected T FunctionalOf<T>(CoffeeCup cup) where T : AddIngredientFunctionalBase =>
        cup.CoffeeReceiptCupPreset?.TryGetFunctional<T>(Ingredient.IngredientType)
        ?? throw new InvalidOperationException($"{this} finds nothing in the cup that takes {Ingredient.IngredientType}.");
}
