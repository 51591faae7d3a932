namespace Walks.Arcade;

/// <summary>A salad of leaves, slices and a sauce.</summary>
sealed class Salad() : BarDish(DishType.Salads);
