namespace Common.Characters.Fitting;

/// <summary>Tabs: a press on one shows exactly the lists of its kind.</summary>
public sealed class PanelController : Component
{
    /// <summary>The lists of a kind have been shown.</summary>
    public event Action<ItemType>? OnShown;

    public required IReadOnlyList<CategoryButton> categories { get; init; }
    public required IReadOnlyList<ItemCategory> items { get; init; }

    protected override void OnEnable()
    {
        foreach (var category in categories) category.ItemClick += Show;
    }

    protected override void OnDisable()
    {
        foreach (var category in categories) category.ItemClick -= Show;
    }

    void Show(CategoryButton pressed)
    {
        foreach (var category in categories) category.Node.Require<SelectedIconChanger>().SetSelected(category == pressed);
        foreach (var item in items) item.Activate(item.Type == pressed.CategoryToShow);
        OnShown?.Invoke(pressed.CategoryToShow);
    }
}
