namespace Game.Reception.Customization.Choosing;

/// <summary>Buttons for all kinds of things in the hall, of which one at most is on.</summary>
public sealed class CategoryTogglesController : Component
{
    const float Step = 124, Size = 146, PictureSize = 90;

    static readonly (ItemCategory Category, string Picture)[] all =
    [
        (ItemCategory.Wall, "room/hall-wall"), (ItemCategory.Floor, "room/hall-floor"), (ItemCategory.Carpet, "room/rug"),
        (ItemCategory.Chair, "room/sofa-back"),
        (ItemCategory.Table, "floor1/side-table"), (ItemCategory.Shelf, "floor1/make-up-shelf"), (ItemCategory.Light, "floor1/lamp-on"),
        (ItemCategory.Other, "room/plant"),
    ];

    const int Columns = 2;

    readonly Dictionary<ItemCategory, SelectedIconChanger> toggles = [];
    ItemCategory _currentCategory;

    /// <summary>Raised when another category was chosen.</summary>
    public event Action<ItemCategory>? OnSelected;

    /// <summary>The scale of the opened buttons: larger on wide screens, as far as there is room above the panel.</summary>
    public float FullScale
    {
        get
        {
            const float narrow = 1.3f, wide = 2.4f, most = 0.5f;
            var wanted = 1 + most * Math.Clamp((Screen.Aspect - narrow) / (wide - narrow), 0, 1);
            var room = Node.GetInParents<Canvas>()!.Frame.FullSize.Y + Node.Frame.Position.Y + Size / 2 - CustomizationPanel.Height;
            return MathF.Min(wanted, room / (Rows * Step));
        }
    }

    int Rows => (toggles.Count + Columns - 1) / Columns;

    /// <summary>Adds the buttons in two columns, from the given place downwards.</summary>
    /// <param name="present">The categories that this hall has.</param>
    public static CategoryTogglesController AddTo(Node canvas, IReadOnlySet<ItemCategory> present, Vector2 top)
    {
        var bar = canvas.AddFrame("Categories", top, at: At.TopLeft).Node;
        var controller = bar.Add(new CategoryTogglesController());
        foreach (var (category, picture) in all.Where(row => present.Contains(row.Category)))
        {
            var place = new Vector2(controller.toggles.Count % Columns, -controller.toggles.Count / Columns) * Step;
            var button = bar.AddButton("ui/panels/slot-normal", position: place, size: new(Size), name: category.ToString(),
                clicked: () => controller.SetIsOn(category));
            var image = button.Face!.Node.AddImage(picture, size: new(PictureSize));
            (image.KeepsShape, image.TakesTouches) = (true, false);
            controller.toggles[category] = SelectedIconChanger.AddTo(button);
        }
        return controller;
    }

    public void SetIsOn(ItemCategory category)
    {
        if (category == _currentCategory) return;
        SetIsOnWithoutNotify(category);
        OnSelected?.Invoke(category);
    }

    public void SetIsOnWithoutNotify(ItemCategory category)
    {
        _currentCategory = category;
        foreach (var (other, toggle) in toggles) toggle.SetSelected(other == category);
    }

    public void ClearState() => SetIsOnWithoutNotify(ItemCategory.None);
}
