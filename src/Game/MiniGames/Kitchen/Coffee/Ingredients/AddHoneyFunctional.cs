using Game.MiniGames.Kitchen.Coffee.Data;
using Game.MiniGames.Kitchen.Coffee.Order;

namespace Game.MiniGames.Kitchen.Coffee.Ingredients;

/// <summary>The cup's part of adding honey.</summary>
sealed class AddHoneyFunctional(GeneralIngredientType type, CoffeeCup cup) : AddIngredientFunctionalBase(type)
{
    /// <summary>The place of the dipper above the cup, in the world.</summary>
    public Vector2 SpoonContainer => cup.Node.PointToWorld(cup.Rim + new Vector2(0, 0.75f));

    /// <summary>The height at which the honey lands, in the world.</summary>
    public float Surface => cup.Node.PointToWorld(new(0, cup.HeightAt(0.15f))).Y;
}
