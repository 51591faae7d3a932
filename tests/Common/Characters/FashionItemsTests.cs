using System.Text.RegularExpressions;

namespace Tests.Common.Characters;

public class FashionItemsTests
{
    static readonly FashionChangeItemsBySkinsData items = FashionChangeItemsBySkinsData.All;

    [Fact]
    public void Everything_to_wear_is_known_by_its_skin_in_both_views_and_drawn()
    {
        var doll = SkeletonData.Load("doll");
        foreach (var category in Enum.GetValues<FashionChangeCategory>())
        {
            var item = items.GetRandomFashionChangeItemData(category);
            var (type, skin) = items.GetSkinByFashionChangeItemData(item);
            Assert.Equal(items.GetItemTypeByChangeType(category), type);
            Assert.Same(item, items.GetDataBySkin(SkinNames.InView(skin!, front: true)));
            Assert.Same(item, items.GetDataBySkin(SkinNames.InView(skin!, front: false)));
        }
        foreach (var group in items.FashionChangeItems)
        {
            var listed = group.FashionChangeItemDatas.Select(pair => pair.Skin).ToList();
            var drawn = SkinNames.All(doll, group.ItemType);
            Assert.Empty(listed.Except(drawn));
            var forgotten = drawn.Except(listed).Where(IsNumbered).ToList();
            Assert.True(forgotten.Count == 0, $"data/fashion-items.json lacks {string.Join(", ", forgotten)}. No fashion show would have it.");
        }

        static bool IsNumbered(string skin) // unlike swimwear and the masters' clothes
        {
            var (part, name) = SkinNames.Read(skin);
            return Regex.IsMatch(name, $@"^{part}_\d+$");
        }
    }

    [Fact]
    public void A_color_or_theme_that_a_thing_lacks_counts_for_nothing()
    {
        var item = new FashionChangeItemData(FashionChangeCategory.Hat, 0, [new(FashionColor.Red, 70)], [FashionCategory.Winter]);
        Assert.Equal((70, 0), (item.GetPercentByColor(FashionColor.Red), item.GetPercentByColor(FashionColor.Blue)));
        Assert.True(item.HasContainCategory(FashionCategory.Winter) && !item.HasContainCategory(FashionCategory.Beach));
        Assert.Null(items.GetSkinByFashionChangeItemData(item).Skin);
        Assert.False(items.IsHasSkin("front_hats/front_hat_99"));
        Assert.True(items.IsHasSkin(new HairDye(2).NameFor("front_hair/front_hair_1")));
    }
}
