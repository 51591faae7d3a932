/*
 * Holds the row of looks for one thing at a time, together with the category buttons and the
 * button that opens and closes the tray. LoadButtons clears the old row, waits for the looks and
 * fills the row, then raises OnLoaded; the listener is expected to call Show afterwards. A tap on
 * a look comes back through SetView, which changes the thing of the latest load and saves it.
 * Events of the toggles and of the show state are passed on, so listeners need to know only the
 * panel.
 */
namespace Game.Reception.Customization.Choosing;

/// <summary>The tray with the looks of the chosen thing. A tap on one of them puts it on, and keeps it for good.</summary>
public sealed class CustomizationPanel : Component
{
    /// <summary>The panel's height, of the 1080 pixels of a usual screen.</summary>
    internal const float Height = 270;

    const float Step = 226, TrayFoot = 24, ButtonHigh = 66;

    readonly List<CustomizationButton> _spawnedButtons = [];
    /// <summary>
    /// Set by LoadButtons before any button exists, which SetView relies on. It stays set when the
    /// tray hides.
    /// </summary>
    CustomizedItem? _customizationItem;
    Routine? _loadingRoutine;

    /// <summary>Raised when all looks can be seen on their buttons.</summary>
    public event Action? OnLoaded;

    public event Action? OnHidePanel;
    public event Action<ItemCategory>? OnCategorySelected;

    public required PanelShowState ShowState { get; init; }
    public required CategoryTogglesController Toggles { get; init; }
    public required Node Row { get; init; }

    public IReadOnlyList<CustomizationButton> SpawnedButtons => _spawnedButtons;

    public static CustomizationPanel AddTo(Node canvas, IReadOnlySet<ItemCategory> categories)
    {
        var tray = canvas.AddImage("ui/roster/tray", at: At.Bottom, name: "Tray").Node;
        // The tray is anchored to both lower corners, so it stretches with the canvas while its
        // height stays fixed. The category buttons are added to the canvas instead and aren't part
        // of the tray.
        tray.Frame.Pivot = At.Bottom;
        (tray.Frame.AnchorMin, tray.Frame.AnchorMax, tray.Frame.Size) = (At.BottomLeft, At.BottomRight, new(36, Height));
        var toggles = CategoryTogglesController.AddTo(canvas, categories, CornerPlace.Left(0.27f, 1.16f));
        var button = tray.AddButton("ui/buttons/round-positive", "icons/paintbrush", position: new(-110, ButtonHigh), size: new(150, 160),
            at: At.TopRight, name: "Furnish");
        var state = tray.Add(new PanelShowState
        {
            Panel = tray.Frame, Toggles = toggles, HideShowButton = button, Symbol = button.Face!.Node.GetBelow<Image>()!,
        });
        return tray.Add(new CustomizationPanel
        {
            ShowState = state, Toggles = toggles,
            Row = tray.AddFrame("Row", new(0, -TrayFoot / 2)).Node
        });
    }

    protected override void OnCreate()
    {
        // The lambdas read the panel's events only when they fire, so listeners may subscribe
        // later than this.
        Toggles.OnSelected += category => OnCategorySelected?.Invoke(category);
        ShowState.OnHide += () => OnHidePanel?.Invoke();
    }

    /// <summary>The share of the screen's height that the panel covers.</summary>
    public float Share => Height * Node.GetInParents<Canvas>()!.ScreenScale / Screen.Height;

    /// <summary>Turns touches on or off for the categories and for the button that closes the panel.</summary>
    public void SetInteractable(bool interactable)
    {
        (Toggles.Node.Get<AlphaGroup>() ?? Toggles.Node.Add<AlphaGroup>()).Interactable = interactable;
        ShowState.HideShowButton.Interactable = interactable;
    }

    public void LoadButtons(CustomizedItem item)
    {
        // Also stops a load that is still waiting, so looks of the previous thing can't land in
        // the new row.
        UnloadButtons();
        _customizationItem = item;
        _loadingRoutine = Run(Load());

        IEnumerator Load()
        {
            CustomizationData[] looks = [.. CustomizationData.All(item)];
            // Waits for all looks together, so one that never gets ready would keep the row empty.
            // Broken ones are dropped only afterwards, before the places are counted, and so leave
            // no gap.
            yield return Wait.Until(() => Array.TrueForAll(looks, look => look.IsReady));
            looks = [.. looks.Where(look => !look.IsBroken)];
            // Centres the row around zero: three looks stand at -226, 0 and 226, four at -339,
            // -113, 113 and 339.
            for (var i = 0; i < looks.Length; i++)
                _spawnedButtons.Add(CustomizationButton.AddTo(Row, looks[i], item.Item,
                    new((i - (looks.Length - 1) / 2f) * Step, 0), SetView));
            OnLoaded?.Invoke();
        }
    }

    public void UnloadButtons()
    {
        _loadingRoutine?.Stop();
        foreach (var button in _spawnedButtons) button.Node.Destroy();
        _spawnedButtons.Clear();
    }

    public void Show(CustomizedItem item)
    {
        // Set without notice, because a notice would come back as a chosen category and select the
        // nearest thing of that kind instead of this one.
        Toggles.SetIsOnWithoutNotify(item.ItemCategory);
        if (ShowState.IsHidden) ShowState.Show();
        // If no button has the thing's current ID, for instance because that look was broken, none
        // is clicked.
        _spawnedButtons.Find(button => button.ID == item.ID)?.ClickWithoutNotify();
    }

    void SetView(int id)
    {
        _customizationItem!.SetViewFromLoadedData(id);
        _customizationItem.SaveCurrentCustomization();
    }
}
