namespace Walks.Arcade;

/// <summary>One fruit becomes a glass of juice.</summary>
sealed class Fresh() : BarDish(DishType.Fresh);
