namespace Common.Kit.Photos;

/// <summary>The collections of pictures that the player makes. The names are those of the files, so they never change.</summary>
public enum CollectionType
{
    None = 0,
    PhotoRoom = 1,
    Dresses = 2,
    Bags = 3,
    Bandages = 4,
    Belts = 5,
    Bottles = 6,
    Bows = 7,
    Glasses = 8,
    Hats = 9,
    Shoes = 10,
    Tiaras = 11,
    Hair = 12,
}

public static class StaticData
{
    /// <summary>The collection that the gallery shows first.</summary>
    public static CollectionType SelectedCollection { get; set; } = CollectionType.PhotoRoom;
}
