/*
 * Lets the player switch collections through a grid of buttons behind one button at the screen's
 * edge. AddTo builds both and ties them to the CategorySetter. A tap on a grid button marks it,
 * hands its type to the setter and closes the panel. The icon on the edge button follows later,
 * when the setter reports that the new pictures have been read.
 */
namespace Game.MiniGames.Fashion.Collections;

/// <summary>Twelve buttons, one for each collection. A button at the edge, which shows the present one, opens the panel.</summary>
sealed class CategoriesPanel : Component
{
    const int Columns = 4;
    const float SlotSize = 216, Seconds = 0.3f;

    readonly List<SelectableIdButton> _categoryToggles = [];
    Node _panel = null!;
    Image present = null!;

    public required CategorySetter _categorySetter { get; init; }

    public static void AddTo(Node root, Node canvas, CategorySetter setter)
    {
        var open = canvas.AddButton("ui/buttons/round-primary", position: new(-130, -124), size: new(200, 214), at: At.TopRight,
            name: "Categories");
        var panel = root.AddCanvas("CategoriesPanel", order: 30).Node;
        var categories = panel.Add(new CategoriesPanel { _categorySetter = setter });
        panel.Add(new ClosesOnBack(categories.Close));
        open.Clicked += categories.Open;
        // The first collection's icon is only a start value, until ShowPresent replaces it after
        // the first read.
        categories.present = open.Face!.Node.AddImage(CollectionDataProvider.All[0].Icon, size: new(118));
        (categories.present.KeepsShape, categories.present.TakesTouches) = (true, false);
        setter.OnCategoryUpdated += categories.ShowPresent;
    }

    protected override void OnCreate()
    {
        var blocker = Node.AddCurtain(Color.Hex("#4B2C6B").WithAlpha(0.4f), "Blocker");
        blocker.Node.Add(new Button()).Clicked += Close;
        // The 3 rows are fixed here and in AddToggle, so 4 columns hold at most 12 collections.
        _panel = Node.AddImage("ui/panels/dialogue", size: new(Columns * SlotSize + 220, 3 * SlotSize + 220), name: "Panel").Node;
        for (var i = 0; i < CollectionDataProvider.All.Length; i++) _categoryToggles.Add(AddToggle(CollectionDataProvider.All[i], i));
        Node.Active = false;
    }

    SelectableIdButton AddToggle(CollectionDataProvider provider, int number)
    {
        // Counts from the top left, around the panel's middle: number 0 lies at (-324, 216),
        // number 11 in column 3 and row 2 at (324, -216).
        var place = new Vector2((number % Columns - (Columns - 1) / 2f) * SlotSize, (1 - number / Columns) * SlotSize);
        var button = _panel.AddButton("ui/panels/slot-normal", position: place, size: new(SlotSize),
            name: provider.CollectionType.ToString());
        var picture = button.Face!.Node.AddImage(provider.Icon, size: new(140));
        (picture.KeepsShape, picture.TakesTouches) = (true, false);
        SelectedIconChanger.AddTo(button);
        var toggle = button.Node.Add(new SelectableIdButton { Data = (int)provider.CollectionType });
        toggle.OnSelected += Choose;
        button.Clicked += Close;
        return toggle;
    }

    void Choose(int type)
    {
        Mark(type);
        _categorySetter.SetCategory((CollectionType)type);
    }

    void Mark(int type)
    {
        foreach (var toggle in _categoryToggles) toggle.SetSelected(toggle.Id == type);
    }

    /// <summary>
    /// The setter's type must be one of All, because the result of the search is used without a
    /// null check.
    /// </summary>
    void ShowPresent() => present.Picture =
        Picture.Load(Array.Find(CollectionDataProvider.All, provider => provider.CollectionType == _categorySetter.CollectionType)!.Icon);

    FadesAway Whole => field ??= Node.Add<FadesAway>();

    public void Open()
    {
        Whole.Open();
        foreach (var toggle in _categoryToggles) toggle.Enable();
        // Marks afresh at each opening, since the type can also be set without a tap here, as at
        // the scene's start.
        Mark((int)_categorySetter.CollectionType);
        AudioController.PlaySound("sfx_central_panel_appearance");
        _panel.ScaleTo(1, Seconds).From(new(0.7f)).With(Ease.OutBack);
    }

    public void Close() => Whole.Close();
}
