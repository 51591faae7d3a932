using Game.MiniGames.Kitchen.Coffee.Order;

namespace Game.MiniGames.Kitchen.Coffee.Ingredients;

/// <summary>Fruit, ice, sweets: they leave the hand at once and drop into the cup, which sees to the rest.</summary>
sealed class SimpleDragGeneralIngredient : IngredientStyle
{
    protected override void StartAdd(CoffeeCup cup) => Node.Active = false;
}
