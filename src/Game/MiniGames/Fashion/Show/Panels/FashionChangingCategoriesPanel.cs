namespace Game.MiniGames.Fashion.Show.Panels;

/// <summary>The six parts of a look. The child changes them in any order, and chooses once for each.</summary>
sealed class FashionChangingCategoriesPanel : Component
{
    /// <summary>The thing that stands for its category on the button.</summary>
    static readonly Dictionary<FashionChangeCategory, string> examples = new()
    {
        [FashionChangeCategory.Clothes] = "outfit_4", [FashionChangeCategory.Hair] = "hair_0", [FashionChangeCategory.Hat] = "hat_0",
        [FashionChangeCategory.Shoes] = "shoes_0", [FashionChangeCategory.Brows] = "brows_0", [FashionChangeCategory.Lipstick] = "mouth_1",
    };

    FashionChangingCategoryButton? current;

    public event Action<FashionChangeCategory>? OnSelectedChangingCategory;
    public event Action? OnCompleteAllChangingCategory;

    public required IReadOnlyList<FashionChangingCategoryButton> changingCategoryButtons { get; init; }
    public required PanelMover PanelMover { get; init; }

    public bool IsCompleteAllCategory { get; private set; }

    public static FashionChangingCategoriesPanel AddTo(Node canvas, DollPhotographer photographer)
    {
        var panel = ShowPanel.AddSmall(canvas, "Categories");
        panel.Node.Add<MakesNothing>();
        return panel.Node.Add(new FashionChangingCategoriesPanel
        {
            PanelMover = panel, changingCategoryButtons = [
                .. examples.Select((example, number) => AddButton(panel, photographer, example.Key, number))],
        });
    }

    static FashionChangingCategoryButton AddButton(PanelMover panel, DollPhotographer photographer,
        FashionChangeCategory category, int number)
    {
        var type = FashionChangeItemsBySkinsData.All.GetItemTypeByChangeType(category);
        var button = ShowPanel.AddSlot(panel, number, $"Category{category}");
        var picture = photographer.AddPicture(button, type, SkinNames.Write(SkinNames.PartOf(type.ToEntry()), examples[category]));
        var tick = button.Node.AddImage(FashionShowScene.Art["tick"], new(52, -48), new(64), name: "Tick");
        (tick.TakesTouches, tick.Node.Active) = (false, false);
        button.Node.Add(new PulledChoice(button, picture));
        return button.Node.Add(new FashionChangingCategoryButton { ChangeCategory = category, button = button, Tick = tick.Node });
    }

    protected override void OnEnable()
    {
        foreach (var button in changingCategoryButtons) button.OnSelected += Select;
    }

    protected override void OnDisable()
    {
        foreach (var button in changingCategoryButtons) button.OnSelected -= Select;
    }

    /// <summary>Selects a category. Taps on a panel that is already leaving are ignored.</summary>
    void Select(FashionChangingCategoryButton button)
    {
        if (!PanelMover.IsShown)
        {
            if (button != current) button.SetSelected(false);
            return;
        }
        current = button;
        OnSelectedChangingCategory?.Invoke(button.ChangeCategory);
    }

    /// <param name="forGood">
    /// Whether the category is locked. False if nothing new was chosen, so that the child may come back while other parts are still to be
    /// done.
    /// </param>
    public void CompleteSelectItemInCurrentCategory(bool forGood)
    {
        current!.CompleteSelect(forGood);
        if (IsCompleteAllCategory || !changingCategoryButtons.All(button => button.IsCompleteSelect)) return;
        IsCompleteAllCategory = true;
        OnCompleteAllChangingCategory?.Invoke();
    }

    /// <summary>Returns a random category that isn't done yet.</summary>
    public FashionChangingCategoryButton GetNonChangedCategory() =>
        Utils.GetRandomElement(changingCategoryButtons, button => !button.IsCompleteSelect);
}
