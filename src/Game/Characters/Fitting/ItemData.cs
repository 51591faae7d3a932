namespace Game.Characters.Fitting;

/// <summary>All that a doll can try on: one kind at a time is offered, and a tap puts it on.</summary>
public sealed class ItemData : Component
{
    readonly List<SkinItemButton> items = [];
    IReadOnlyCollection<string>? hats;
    ItemType currentItemType;

    public required DollsSkinController SkinsController { get; init; }

    /// <summary>The buttons lie below it.</summary>
    public required Node ItemsHolder { get; init; }

    protected override void OnCreate() => Add(ItemsHolder.AllBelow<SkinItemButton>(inactiveToo: false));

    void Add(IEnumerable<SkinItemButton> buttons)
    {
        foreach (var button in buttons.ToList())
        {
            button.OnSucceededClick += (type, skin) => SkinsController.Equip(skin, type);
            items.Add(button);
        }
    }

    public void ActivateItems(ItemType type)
    {
        currentItemType = type;
        foreach (var item in items) item.SetActiveIfNotHidden(item.ItemType == type);
    }

    /// <summary>Of that kind, only these fit, such as hats over a certain hair.</summary>
    public void HideItems(ItemType type, IReadOnlyCollection<string> keys)
    {
        if (keys.Count == items.Count) return;
        foreach (var item in items.Where(item => item.ItemType == type && !keys.Contains(item.Skin))) item.SetHiddenState();
        hats = keys;
    }

    /// <summary>A feast has brought more.</summary>
    public void AddEventItems(IReadOnlyList<SkinItemButton> more)
    {
        Add(more);
        foreach (var item in more)
        {
            item.SetActiveIfNotHidden(item.ItemType == currentItemType);
            if (item.ItemType == ItemType.Hat && hats?.Contains(item.Skin) != true) item.SetHiddenState();
        }
    }
}
