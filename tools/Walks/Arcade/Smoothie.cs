namespace Walks.Arcade;

/// <summary>A smoothie of several ingredients, which are blended one after the other.</summary>
sealed class Smoothie() : BarDish(DishType.Smoothie);
