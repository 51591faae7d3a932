namespace Game.MiniGames.Kitchen.Popcorn;

/// <summary>
/// One panel with the categories, and one with the things of each, of which one is open at a time. The green button leads from the things
/// back to the categories; there, it ends the game.
/// </summary>
sealed class CookingPopCornPanelsController
{
    static readonly string[] signs = ["bucket-0", "drink-1", "candy-2-0", "syrup-0", "berry-0"];

    readonly SelectableItemsPanel categories;
    readonly Dictionary<PopCornCustomType, SelectableItemsPanel> items = [];
    readonly HashSet<PopCornCustomType> opened = [];
    readonly Dictionary<PopCornCustomType, int> chosen = new() { [PopCornCustomType.Bucket] = PopCornCustomItemData.DefaultBucket.ID };

    public CookingPopCornPanelsController(Node canvas)
    {
        ApplyButton = ApplyButton.AddTo(canvas);
        var types = Enum.GetValues<PopCornCustomType>();
        categories = new SidePanel(canvas, types.Length, "Category")
            .Fill([.. types.Select(type => new ChoiceItem((int)type, CookingPopCornScene.Art[signs[(int)type]]))], apply: null);
        foreach (var type in types)
        {
            ChoiceItem[] all = [.. PopCornCustomItemData.All[type].Select(item => item.Button)];
            items[type] = new SidePanel(canvas, all.Length, type.ToString()).Fill(all, apply: null);
        }
    }

    public ApplyButton ApplyButton { get; }

    /// <summary>Shows the categories until one is chosen.</summary>
    /// <param name="patience">Seconds until the green button shows.</param>
    /// <returns>The chosen category; null if the child has finished.</returns>
    public async Task<PopCornCustomType?> ChooseCategory(float patience, DefaultHintService hints)
    {
        PopCornCustomType? type = null;
        var untried = categories.SelectButtons.FirstOrDefault(button => !opened.Contains((PopCornCustomType)button.Id));
        hints.StartTapHint(untried?.Node ?? ApplyButton.Node);
        await Use(categories, null, patience, id => type = (PopCornCustomType)id, () => type != null);
        hints.CancelHint();
        return type;
    }

    /// <summary>Shows the things of a category until the child has enough of them.</summary>
    public async Task Customize(PopCornCustomType type, float patience, DefaultHintService hints, Action<PopCornCustomItemData> put)
    {
        opened.Add(type);
        hints.StartSelectionPanelHint(items[type], ApplyButton.Node);
        await Use(items[type], chosen.TryGetValue(type, out var last) ? last : null, patience, id =>
        {
            chosen[type] = id;
            put(PopCornCustomItemData.All[type].First(item => item.ID == id));
        }, () => false);
        hints.CancelHint();
    }

    /// <param name="selected">The item that is marked as chosen from the start. It isn't put on stage again.</param>
    async Task Use(SelectableItemsPanel panel, int? selected, float patience, Action<int> choose, Func<bool> isDone)
    {
        var isConfirmed = false;
        void Confirm() => isConfirmed = true;
        panel.Mover.ShowPanel();
        panel.Open(preselects: false);
        foreach (var button in panel.SelectButtons) button.SetSelected(button.Id == selected);
        ApplyButton.StandBeside(panel.Mover.Panel.FullSize.X);
        panel.OnSelected += choose;
        ApplyButton.OnClicked += Confirm;
        ApplyButton.ShowByTimer(patience);
        try
        {
            await Delay.Until(() => isConfirmed || isDone());
        }
        finally
        {
            panel.OnSelected -= choose;
            ApplyButton.OnClicked -= Confirm;
        }
        ApplyButton.Hide();
        panel.Hide();
    }
}
