/*
 * Builds one sideways-scrolling row of buttons for each item type and hands the buttons back by
 * type. Add lays out all rows at once and notes each button's hidden picture in a shared list.
 * When the component starts, a coroutine walks that list, photographs the doll in each skin and
 * lets the picture pop in. The list has to be full by then, so the component joins its node last.
 */
namespace Game.Characters.Creation;

/// <summary>The rows of hair, eyes, skin, dresses and shoes. Their pictures are taken when they are first seen, a few in each frame.</summary>
sealed class ThingRows : Component
{
    const float Width = 690, RowHeight = 160, Gap = 10, SlotSize = 146;
    const int PictureSize = 220, PicturesPerFrame = 3;

    static readonly Color lilac = Color.Hex("#F3E8FB");
    static readonly string[] tones = ["white", "light", "middle", "brown", "dark"];

    readonly List<(Image Image, ItemType Type, string Skin)> blank = [];
    DollPhotographer photographer = null!;

    public static IReadOnlyDictionary<ItemType, IReadOnlyList<CreatePersonController.Item>> Add(Node board, Vector2 middle)
    {
        var rows = board.AddFrame("Things", middle, new(Width, RowHeight * CreatePersonController.Rows.Count)).Node;
        var builder = new ThingRows { photographer = rows.Add(new DollPhotographer()) };
        // ToDictionary calls the function from AddRow for each type right away, so the list of
        // blank pictures is complete before the builder is added below.
        var items = CreatePersonController.Rows.ToDictionary(type => type, builder.AddRow(rows));
        rows.Add(builder);
        return items;
    }

    Func<ItemType, IReadOnlyList<CreatePersonController.Item>> AddRow(Node rows) => type =>
    {
        var number = CreatePersonController.Rows.ToList().IndexOf(type);
        // Places count down from the top edge to the row's middle: row 0 lies at -80, row 1 at
        // -240. Each list is 150 high, which leaves the gap of 10.
        var list = rows.AddList(type.ToString(), new(Width, RowHeight - Gap), new(0, -RowHeight * (number + 0.5f)), At.Top, isHorizontal: true, spacing: 0, rims: new(10, 2, 10, 0));
        (list.Node.Require<FrameMask>().Radius, list.Node.Require<Image>().Tint) = (40, lilac);
        return [.. SkinsOf(type).Select(skin => AddItem(list, type, skin))];
    };

    static IEnumerable<string> SkinsOf(ItemType type) => type == ItemType.Skin
        ? tones.Select(tone => SkinNames.Write("head", tone))
        : SkinNames.All(SkeletonData.Load("doll"), type).Where(skin => IsForSale(type, skin));

    /// <summary>Masters' clothes and swimsuits belong to other places.</summary>
    static bool IsForSale(ItemType type, string skin) => type != ItemType.Dress || skin.Contains("outfit_");

    CreatePersonController.Item AddItem(ScrollView row, ItemType type, string skin)
    {
        var button = row.Content.Node.AddButton("ui/panels/slot-normal", size: new(SlotSize), name: SkinNames.Read(skin).Name);
        var image = button.Node.AddImage("ui/panels/slot-normal", new(0, 3), new(SlotSize * 0.74f), name: "Picture");
        (image.TakesTouches, image.Node.Active) = (false, false);
        image.Node.Add(new FrameMask { Radius = 24 });
        blank.Add((image, type, skin));
        return new(button, skin, selected => button.Image!.Picture = Picture.Load(selected ? "ui/panels/slot-selected" : "ui/panels/slot-normal"), () => row.ScrollTo(button.Node));
    }

    protected override void OnStart() => Run(TakePictures());

    IEnumerator TakePictures()
    {
        for (var i = 0; i < blank.Count; i++)
        {
            var (image, type, skin) = blank[i];
            image.Picture = photographer.Take(type, skin, PictureSize);
            // Hidden until now, so the slot picture it was made with doesn't show inside the
            // button.
            image.Node.Active = true;
            image.Node.ScaleTo(1, 0.25f).From(Vector2.Zero).With(Ease.OutBack);
            // Waits a frame after indexes 2, 5, 8 and so on, which spreads the cost of the
            // photographs.
            if (i % PicturesPerFrame == PicturesPerFrame - 1) yield return null;
        }
    }
}
