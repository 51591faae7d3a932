namespace Common.Characters.Fashion;

/// <summary>A thing to wear and the doll's skin that shows it, under its name in either view.</summary>
/// <param name="Price">The price in diamonds for players; 0 for free things. Guests and judges don't pay.</param>
public sealed record SkinByFashionChangeItemData(FashionChangeItemData FashionChangeItemData, string Skin, int Price = 0);

/// <summary>All things of one category, and the part of the doll that wears them.</summary>
public sealed record SkinByItemTypeInFashionChangeItem(ItemType ItemType, FashionChangeCategory ChangeCategory,
    IReadOnlyList<SkinByFashionChangeItemData> FashionChangeItemDatas)
{
    public string? GetSkinByData(FashionChangeItemData item) =>
        FashionChangeItemDatas.FirstOrDefault(pair => pair.FashionChangeItemData == item)?.Skin;

    public FashionChangeItemData GetRandomChangeItemData() => Chance.Pick(FashionChangeItemDatas).FashionChangeItemData;

    public bool IsHasSkin(string skin) => Find(skin) != null;

    public FashionChangeItemData GetDataBySkin(string skin) =>
        Find(skin)?.FashionChangeItemData
            ?? throw new ArgumentException($"No thing of the category {ChangeCategory} has the skin \"{skin}\".");

    /// <summary>Finds the entry of a skin. Dyed hair counts as its undyed hairstyle.</summary>
    SkinByFashionChangeItemData? Find(string skin)
    {
        skin = HairDye.Split(skin).Hair;
        var (front, side) = (SkinNames.InView(skin, front: true), SkinNames.InView(skin, front: false));
        return FashionChangeItemDatas.FirstOrDefault(pair => pair.Skin == front || pair.Skin == side);
    }
}
