namespace Walks.Arcade;

/// <summary>A sandwich with several layers.</summary>
sealed class Sandwich() : BarDish(DishType.Sandwich);
