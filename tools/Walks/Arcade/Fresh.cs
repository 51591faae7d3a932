namespace Walks.Arcade;

/// <summary>A glass of juice from one fruit.</summary>
sealed class Fresh() : BarDish(DishType.Fresh);
