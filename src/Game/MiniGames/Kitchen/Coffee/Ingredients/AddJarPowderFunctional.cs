using Game.MiniGames.Kitchen.Coffee.Data;
using Game.MiniGames.Kitchen.Coffee.Order;

namespace Game.MiniGames.Kitchen.Coffee.Ingredients;

/// <summary>The cup's part of adding powder from a jar.</summary>
sealed class AddJarPowderFunctional(GeneralIngredientType type, CoffeeCup cup) : AddIngredientFunctionalBase(type)
{
    /// <summary>The place where the spoon tips, in the world.</summary>
    public Vector2 AddSpoonPoint => cup.Node.PointToWorld(cup.Rim + new Vector2(0, 0.35f));
}
