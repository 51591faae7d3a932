using Common.Characters.Fitting;

namespace Game.MiniGames.Fashion.Fitting;

/// <summary>The interface of the fitting: the kinds of things at the left, and the things at the right.</summary>
sealed class OutfitUI : Component
{
    public required ItemData _itemData { get; init; }
    public required PanelController Panels { get; init; }
    public required CameraMover _cameraMover { get; init; }

    /// <summary>A thing for the first hint, which the doll doesn't wear already.</summary>
    public Node AnyItem => _itemData.ItemsHolder.AllBelow<SkinItemButton>(inactiveToo: false).Skip(2)
        .First(item => item.Node.GetBelow<ISelectable>() is not { IsSelected: true }).Node;

    protected override void OnCreate() => Panels.OnShown += ShowCategory;

    /// <summary>Opens a category, as a tap on its button does.</summary>
    public void ActivateCategory(ItemType type) => Panels.categories.First(button => button.CategoryToShow == type).Click();

    void ShowCategory(ItemType type)
    {
        _itemData.ActivateItems(type);
        _cameraMover.GoToPosition(type);
    }

    public void HideItems(ItemType type, IReadOnlyList<string> keys) => _itemData.HideItems(type, keys);
}
