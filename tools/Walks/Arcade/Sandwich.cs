namespace Walks.Arcade;

/// <summary>Layers between two halves of bread.</summary>
sealed class Sandwich() : BarDish(DishType.Sandwich);
