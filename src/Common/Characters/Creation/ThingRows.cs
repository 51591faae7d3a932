/*
 * Builds one sideways-scrolling row for each type in CreatePersonController.Rows, stacked
 * downwards in that order, and returns each row's items under their type. The rows share one
 * DollPhotographer, which takes the pictures one at a time, so the buttons are all there before
 * their pictures pop up.
 */
namespace Common.Characters.Creation;

/// <summary>The rows of hair, eyes, skin, dresses and shoes.</summary>
static class ThingRows
{
    const float Width = 690, RowHeight = 160, Gap = 10, SlotSize = 146;

    static readonly Color lilac = Color.Hex("#F3E8FB");
    static readonly string[] tones = ["white", "light", "middle", "brown", "dark"];

    public static IReadOnlyDictionary<ItemType, IReadOnlyList<CreatePersonController.Item>> Add(Node board, Vector2 middle)
    {
        var rows = board.AddFrame("Things", middle, new(Width, RowHeight * CreatePersonController.Rows.Count)).Node;
        var photographer = rows.Add(new DollPhotographer());
        return CreatePersonController.Rows.Select((type, number) => (type, AddRow(rows, type, number, photographer))).ToDictionary();
    }

    static IReadOnlyList<CreatePersonController.Item> AddRow(Node rows, ItemType type, int number, DollPhotographer photographer)
    {
        // Rows hang from the top by their middles: row 0 lies at -80, row 1 at -240. The list is
        // lower than RowHeight by Gap, which leaves 10 between rows.
        var list = rows.AddList(type.ToString(), new(Width, RowHeight - Gap), new(0, -RowHeight * (number + 0.5f)), At.Top,
            isHorizontal: true, spacing: 0, rims: new(10, 2, 10, 0));
        (list.Node.Require<FrameMask>().Radius, list.Node.Require<Image>().Tint) = (40, lilac);
        return [.. SkinsOf(type).Select(skin => AddItem(list, type, skin, photographer))];
    }

    /// <summary>
    /// Skin tones are written as head skins, in the order of the table. For other types false sorts
    /// before true, so "basic" skins come first, and the stable sort keeps the rest in their order.
    /// </summary>
    static IEnumerable<string> SkinsOf(ItemType type) => type == ItemType.Skin
        ? tones.Select(tone => SkinNames.Write("head", tone))
        : SkinNames.All(SkeletonData.Load("doll"), type).Where(skin => IsForSale(type, skin)).OrderBy(skin => !skin.Contains("basic"));

    /// <summary>Masters' clothes and swimsuits aren't offered here: other scenes hand them out.</summary>
    static bool IsForSale(ItemType type, string skin) => type != ItemType.Dress || skin.Contains("outfit_");

    static CreatePersonController.Item AddItem(ScrollView row, ItemType type, string skin, DollPhotographer photographer)
    {
        var button = row.Content.Node.AddButton("ui/panels/slot-normal", size: new(SlotSize), name: SkinNames.Read(skin).Name);
        photographer.AddPicture(button, type, skin);
        var highlight = SelectedIconChanger.AddTo(button);
        return new(button, skin, highlight, () => row.ScrollTo(button.Node));
    }
}
