/*
 * Keeps what all ways of adding share, namely the ingredient, the start and the finish, while For
 * picks the subclass by the ingredient's style.
 */
using Game.MiniGames.Kitchen.Coffee.Data;
using Game.MiniGames.Kitchen.Coffee.Order;

namespace Game.MiniGames.Kitchen.Coffee.Ingredients;

/// <summary>Describes how the cup takes an ingredient: where the tool goes, what fills, and what drops in.</summary>
abstract class AddIngredientFunctionalBase(GeneralIngredientType canBeAddedIngredient)
{
    public event Action? OnCompleteAdd;

    public bool IsAdded { get; private set; }

    protected GeneralIngredientType IngredientType => canBeAddedIngredient;

    public bool IsCurrentIngredient(GeneralIngredientType type) => type == canBeAddedIngredient;

    public virtual void StartAdd() { }

    /// <summary>
    /// An override has to call this, or the ingredient never counts as added. The flag is set
    /// before the event, so handlers already see it.
    /// </summary>
    public virtual void FinishAdd()
    {
        IsAdded = true;
        OnCompleteAdd?.Invoke();
    }

    /// <summary>
    /// A poured ingredient needs a layer in the coffee, or First throws. Styles without an arm of
    /// their own drop in.
    /// </summary>
    public static AddIngredientFunctionalBase For(GeneralIngredientType type, CoffeeCup cup, CoffeeReceiptCupPreset coffee) =>
        IngredientKit.All[type].Style switch
        {
            AddStyle.Pour or AddStyle.Kettle =>
                new AddPourIngredientFunctional(type, cup, coffee.Layers.First(layer => layer.Layer.Ingredient == type)),
            AddStyle.Jar => new AddJarPowderFunctional(type, cup),
            AddStyle.Honey => new AddHoneyFunctional(type, cup),
            _ => new DropIngredientsFunctional(type, cup, coffee),
        };
}
