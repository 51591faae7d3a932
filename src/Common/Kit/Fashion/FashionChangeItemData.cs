namespace Common.Kit.Fashion;

/// <summary>The theme of a fashion show.</summary>
public enum FashionCategory
{
    Beach = 0, Casual = 1, Halloween = 2, Party = 3, Sport = 4, Winter = 5,
}

/// <summary>A part of the look that a changing room changes.</summary>
public enum FashionChangeCategory
{
    Clothes = 0, Hair = 1, Hat = 2, Shoes = 3, Brows = 4, Lipstick = 5,
}

public enum FashionColor
{
    White = 0, Red = 1, Green = 2, Orange = 3, Blue = 4, Violet = 5, Pink = 6, Black = 7,
}

/// <summary>The share of one colour in a thing, in percent.</summary>
public sealed record ColorByPercentItem(FashionColor FashionColor, float PercentColor);

/// <summary>One thing to wear: its colours, and the themes that it suits.</summary>
public sealed class FashionChangeItemData(FashionChangeCategory changeCategory, int id,
    IReadOnlyList<ColorByPercentItem> colorsByPercentItem, IReadOnlyList<FashionCategory> fashionCategories)
{
    public FashionChangeCategory ChangeCategory => changeCategory;

    /// <summary>The thing's number within its category.</summary>
    public int ID => id;

    public bool HasContainCategory(FashionCategory category) => fashionCategories.Contains(category);

    /// <summary>Returns the colour's share in percent; 0 for a colour that the thing lacks.</summary>
    public float GetPercentByColor(FashionColor color) =>
        colorsByPercentItem.FirstOrDefault(part => part.FashionColor == color)?.PercentColor ?? 0;

    public override string ToString() => $"{changeCategory} {id}";
}
