/*
 * A slot in the panel's row that shows one look and puts it on the thing when clicked. AddTo
 * builds the slot, stacks the look's pictures in it, makes the stack pullable and adds this
 * component last. The button doesn't change the thing itself but passes its ID to SetView, which
 * the panel supplies.
 */
namespace Game.Reception.Customization.Choosing;

/// <summary>One look to choose from; its picture is the thing itself, and can be pulled onto it.</summary>
public sealed class CustomizationButton : SelectableButton
{
    const float Size = 232, PictureSize = 172;

    public required CustomizationData Look { get; init; }
    public required Item Item { get; init; }

    /// <summary>Puts the look on the thing.</summary>
    public required Action<int> SetView { get; init; }

    public int ID => Look.ID;

    public Button Button => Node.Require<Button>();

    public static CustomizationButton AddTo(Node row, CustomizationData look, Item item, Vector2 place, Action<int> setView)
    {
        var button = row.AddButton("ui/panels/slot-normal", position: place, size: new(Size), name: $"Look{look.ID}");
        Image? whole = null;
        // The first picture is added to the button's face and becomes the whole; later ones are
        // added below it, so pulling the first takes all of them along.
        foreach (var part in look.Portrait) Add(part, PictureSize);
        // The sign of a feast is half as large, 86 against 172, and comes after the portrait so
        // that it doesn't become the whole.
        if (look.Feast != Event.None) Utils.Try(() => Add(Picture.Load($"{look.Feast.Pack}/hang-0"), PictureSize / 2), "Look of a feast");
        button.Node.Add(new PulledChoice(button, whole!) { Tray = row.Parent });
        return button.Node.Add(new CustomizationButton
        {
            Look = look, Item = item, SetView = setView,
            SelectedHighlight = SelectedIconChanger.AddTo(button)
        });

        void Add(Picture picture, float size)
        {
            // No picture takes touches, so they reach the button.
            var image = (whole?.Node ?? button.Face!.Node).AddImage(picture, size: new(size));
            (image.KeepsShape, image.TakesTouches, image.Mode) = (true, false, ImageMode.Simple);
            whole ??= image;
        }
    }

    protected override void OnClick()
    {
        SetView(ID);
        AnalyticsDataItems.Used_ReceptionCustomization.AddItem(ID, Item.ToString());
        Log.Info($"Item used: {ID}_{Item}");
    }
}
