/*
 * Builds one button for every wearable thing and shows those of one category at a time in a shared
 * scroll list. Offer must run first, since it creates the buttons, all inactive. ShowButtonsType
 * then activates one category and listens to its buttons, and Tell passes their choices on through
 * OnSelectChangingItem. The list of shown buttons also records which ones are subscribed, so the
 * two must change together.
 */
namespace Game.MiniGames.Fashion.Show.Panels;

/// <summary>The things of one category, in a list.</summary>
sealed class ChangingChooseItemsPanel : Component
{
    /// <summary>
    /// The number of things that are drawn for the top of each list, where all children look, and how many of them suit the theme if there
    /// are so many.
    /// </summary>
    const int OnTop = 10, Suiting = 5;

    const float Height = 960;

    /// <summary>
    /// Holds the buttons of all categories in the order in which Offer added them, which is also
    /// their order in the list.
    /// </summary>
    readonly List<ChangingChooseItemButton> changingChooseItemButtons = [];
    List<ChangingChooseItemButton> shown = [];

    public event Action<FashionChangeItemData>? OnSelectChangingItem;

    public required PanelMover PanelMover { get; init; }
    public required ScrollView scrollRect { get; init; }
    public required DollPhotographer Photographer { get; init; }

    /// <summary>The buttons that can be tapped now.</summary>
    public IReadOnlyList<ChangingChooseItemButton> Shown => shown;

    public static ChangingChooseItemsPanel AddTo(Node canvas, DollPhotographer photographer)
    {
        var panel = ShowPanel.AddTo(canvas, "Items", Height);
        var view = panel.Node.AddFrame("List", new(10, 0), new(ShowPanel.Width - 36, Height - 84)).Node;
        view.Add(new FrameMask());
        view.Add(new Image { Tint = Color.Clear });
        // Starts without height, because the grid below fits it to the buttons.
        var content = view.Add("Content").Add(new Frame { Anchor = At.TopLeft, Pivot = At.TopLeft, Size = new(ShowPanel.Width - 36, 0) });
        content.Node.Add(new Grid
        {
            Cell = new(ShowPanel.SlotSize), Columns = 2, FitsContent = true, Align = At.Top,
            Rims = new(4, 4, 4, 4)
        });
        return panel.Node.Add(new ChangingChooseItemsPanel
        {
            PanelMover = panel, scrollRect = view.Add(new ScrollView { Content = content }), Photographer = photographer,
        });
    }

    /// <summary>
    /// Lists everything that can be worn. On top are some things that suit the theme, others that don't, and what the doll wears already.
    /// </summary>
    public void Offer(FashionCategory theme, Func<ItemType, string> worn)
    {
        foreach (var group in FashionChangeItemsBySkinsData.All.FashionChangeItems)
        {
            // Null if the doll wears nothing from this group. The sort below then finds no match
            // and leaves the random order as it is.
            var own = group.IsHasSkin(worn(group.ItemType)) ? group.GetDataBySkin(worn(group.ItemType)) : null;
            // False sorts before true and the sort is stable, so the worn thing comes first and
            // the rest stay shuffled. The lookup keeps that order, so the worn thing leads its
            // half and is sure to be among those taken below.
            var drawn = group.FashionChangeItemDatas.Randomize().OrderBy(pair => pair.FashionChangeItemData != own)
                .ToLookup(pair => pair.FashionChangeItemData.HasContainCategory(theme));
            var suiting = drawn[true].Take(Suiting).ToList();
            // With 3 suiting things, 7 others join them; with 8, only 5 are taken and 5 others
            // join. Shuffling again keeps the worn thing from always standing first in its half.
            var top = suiting.Concat(drawn[false].Take(OnTop - suiting.Count)).Randomize();
            // Union yields the drawn things first and then the remaining ones in the order of the
            // data, without repeating any.
            foreach (var pair in top.Union(group.FashionChangeItemDatas)) AddButton(group.ItemType, pair);
        }
    }

    void AddButton(ItemType type, SkinByFashionChangeItemData pair)
    {
        var name = SkinNames.Read(pair.Skin).Name;
        var button = scrollRect.Content.Node.AddButton("ui/panels/slot-normal", size: new(ShowPanel.SlotSize), name: $"Item-{name}");
        var view = SelectedIconChanger.AddTo(button);
        var picture = Photographer.AddPicture(button, type, pair.Skin);
        // Only things with a price get a lock. The others can be chosen from the start.
        if (pair.Price > 0)
        {
            button.Node.Add(new ResourceBilling(pair.Price));
            button.Node.Add(new ContentItem { StartType = LockType.Paid, UniqueID = ContentItem.GarmentID(name) });
            button.Node.Add(new LockView { Icon = picture, Slot = view });
        }
        button.Node.Active = false;
        var choice = button.Node.Add(new ChangingChooseItemButton { Data = pair.FashionChangeItemData });
        button.Node.Add(new PulledChoice(choice, picture));
        changingChooseItemButtons.Add(choice);
    }

    public void ShowButtonsType(FashionChangeCategory category)
    {
        // All categories share one scroll view, so its movement and place are reset, or the new
        // list would open where the last one was left.
        scrollRect.Stop();
        scrollRect.Place = Vector2.One;
        // The old buttons are released before the list is replaced. If the same category is opened
        // twice, each button still has just one subscription and reports a tap once.
        foreach (var button in shown)
        {
            button.Node.Active = false;
            button.OnSelected -= Tell;
        }
        shown = changingChooseItemButtons.FindAll(button => button.Data.ChangeCategory == category);
        foreach (var button in shown)
        {
            button.Node.Active = true;
            button.OnSelected += Tell;
        }
    }

    void Tell(FashionChangeItemData item) => OnSelectChangingItem?.Invoke(item);

    /// <summary>
    /// Searches the buttons of all categories, not only the shown ones, and throws if Offer made
    /// none for this item.
    /// </summary>
    public void ImmediateUnlockAndSelectButtonByData(FashionChangeItemData item) =>
        changingChooseItemButtons.First(button => button.Data == item).ImmediateUnlockAndSelect();

    protected override void OnDisable()
    {
        foreach (var button in shown) button.OnSelected -= Tell;
    }
}
