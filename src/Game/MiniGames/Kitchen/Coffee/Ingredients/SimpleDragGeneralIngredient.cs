using Game.MiniGames.Kitchen.Coffee.Order;

namespace Game.MiniGames.Kitchen.Coffee.Ingredients;

/// <summary>Fruit, ice or sweets, which leave the hand at once and drop into the cup.</summary>
sealed class SimpleDragGeneralIngredient : IngredientStyle
{
    protected override void StartAdd(CoffeeCup cup) => Node.Active = false;
}
