namespace Common.Kit.Accessories;

/// <summary>The kinds of accessories that can be made. Each has a collection of pictures of the same name, but for the eggs.</summary>
public enum AccessoryType
{
    None = 0, Bags = 1, Bandages = 2, Belts = 3, Bottles = 4, Bows = 5, Glasses = 6, Hats = 7, Shoes = 8, Tiaras = 9, Eggs = 10,
}

public static class SceneLoaderParams
{
    /// <summary>The kind that is made next in the accessory workshop.</summary>
    public static AccessoryType AccessoryType { get; set; } = AccessoryType.Bags;
}
