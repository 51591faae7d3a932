namespace Walks.Arcade;

/// <summary>Several ingredients are blended one after the other.</summary>
sealed class Smoothie() : BarDish(DishType.Smoothie);
