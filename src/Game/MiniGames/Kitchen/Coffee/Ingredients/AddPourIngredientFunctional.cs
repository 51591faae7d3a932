using Game.MiniGames.Kitchen.Coffee.Data;
using Game.MiniGames.Kitchen.Coffee.Order;

namespace Game.MiniGames.Kitchen.Coffee.Ingredients;

/// <summary>The cup's part of adding an ingredient that is poured.</summary>
sealed class AddPourIngredientFunctional(GeneralIngredientType type, CoffeeCup cup,
    CoffeeLiquid coffeeLiquid) : AddIngredientFunctionalBase(type)
{
    const float AboveRim = 0.45f;

    /// <summary>The place of the pouring vessel's mouth, in the world.</summary>
    public Vector2 PourPoint => cup.Node.PointToWorld(cup.Rim + new Vector2(-0.2f, AboveRim));

    public CoffeeLiquid CoffeeLiquid => coffeeLiquid;
}
