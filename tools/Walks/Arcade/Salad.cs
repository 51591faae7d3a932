namespace Walks.Arcade;

/// <summary>Leaves, slices and a sauce come into a bowl.</summary>
sealed class Salad() : BarDish(DishType.Salads);
