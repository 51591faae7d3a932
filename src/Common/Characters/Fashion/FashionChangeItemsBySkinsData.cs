using System.Text.Json;
using System.Text.Json.Serialization;

namespace Common.Characters.Fashion;

/// <summary>Which skin of the doll shows each thing to wear. Guests with random clothes and the fashion show choose from it.</summary>
public sealed class FashionChangeItemsBySkinsData(IReadOnlyList<SkinByItemTypeInFashionChangeItem> fashionChangeItems)
{
    const string File = "data/fashion-items.json";

    static readonly JsonSerializerOptions options = new(JsonSerializerOptions.Web) { Converters = { new JsonStringEnumConverter() } };

    static readonly Lazy<FashionChangeItemsBySkinsData> all = new(Load);

    /// <summary>Everything in the game that guests wear and shows are about.</summary>
    public static FashionChangeItemsBySkinsData All => all.Value;

    public IReadOnlyList<SkinByItemTypeInFashionChangeItem> FashionChangeItems => fashionChangeItems;

    /// <summary>The part of the doll that wears the thing, and its skin; null if the table lacks the thing.</summary>
    public (ItemType ItemType, string? Skin) GetSkinByFashionChangeItemData(FashionChangeItemData item)
    {
        var group = GroupOf(item.ChangeCategory);
        return (group.ItemType, group.GetSkinByData(item));
    }

    public FashionChangeItemData GetRandomFashionChangeItemData(FashionChangeCategory category) =>
        GroupOf(category).GetRandomChangeItemData();

    /// <param name="skin">The skin's name, from the front or from the side.</param>
    public bool IsHasSkin(string skin) => fashionChangeItems.Any(group => group.IsHasSkin(skin));

    /// <inheritdoc cref="IsHasSkin"/>
    public FashionChangeItemData GetDataBySkin(string skin) =>
        fashionChangeItems.FirstOrDefault(group => group.IsHasSkin(skin))?.GetDataBySkin(skin)
        ?? throw new ArgumentException($"Nothing to wear has the skin \"{skin}\".");

    public ItemType GetItemTypeByChangeType(FashionChangeCategory category) => GroupOf(category).ItemType;

    SkinByItemTypeInFashionChangeItem GroupOf(FashionChangeCategory category) =>
        fashionChangeItems.FirstOrDefault(group => group.ChangeCategory == category)
        ?? throw new ArgumentException($"The table of things to wear has no category {category}.");

    static FashionChangeItemsBySkinsData Load() =>
        new([.. JsonSerializer.Deserialize<Group[]>(Assets.ReadText(File), options)!.Select(group => group.Read())]);

    /// <summary>A category as the JSON file stores it.</summary>
    sealed record Group(FashionChangeCategory ChangeCategory, ItemType ItemType, Row[] Items)
    {
        public SkinByItemTypeInFashionChangeItem Read() =>
            new(ItemType, ChangeCategory, [.. Items.Select(row => row.Read(ChangeCategory))]);
    }

    sealed record Row(int Id, string Skin, Dictionary<FashionColor, float> Colors, FashionCategory[] Themes, int Price = 0)
    {
        public SkinByFashionChangeItemData Read(FashionChangeCategory category) =>
            new(new(category, Id, [.. Colors.Select(color => new ColorByPercentItem(color.Key, color.Value))], Themes), Skin, Price);
    }
}
