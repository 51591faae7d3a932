namespace Common.Characters.Fitting;

/// <summary>All that a doll can try on: one kind at a time is offered, and a tap puts it on.</summary>
public sealed class ItemData : Component
{
    readonly List<SkinItemButton> items = [];
    IReadOnlyCollection<string>? hats;
    ItemType currentItemType;

    /// <summary>The doll has put something on or taken it off.</summary>
    public event Action<ItemType, string>? OnEquipped;

    public required DollsSkinController SkinsController { get; init; }

    /// <summary>The node below which the buttons lie.</summary>
    public required Node ItemsHolder { get; init; }

    /// <summary>Brings the things that feasts add; null where there are none.</summary>
    public EventLoadersController? EventLoadersController { get; init; }

    protected override void OnCreate()
    {
        Add(ItemsHolder.AllBelow<SkinItemButton>(inactiveToo: false));
        if (EventLoadersController != null) EventLoadersController.dataLoaded += AddEventItems;
    }

    protected override void OnDestroy()
    {
        if (EventLoadersController != null) EventLoadersController.dataLoaded -= AddEventItems;
        foreach (var item in items) item.OnSucceededClick -= Equip;
    }

    void Add(IEnumerable<SkinItemButton> buttons)
    {
        foreach (var button in buttons.ToList())
        {
            button.OnSucceededClick += Equip;
            items.Add(button);
        }
    }

    void Equip(ItemType type, string skin)
    {
        SkinsController.Equip(skin, type);
        OnEquipped?.Invoke(type, skin);
    }

    /// <summary>
    /// Shows the things of one kind, and highlights the one that the doll wears. What lies in a hidden list stays as it is, because a list
    /// that is opened empty jumps to its start.
    /// </summary>
    public void ActivateItems(ItemType type)
    {
        currentItemType = type;
        foreach (var item in items.Where(item => item.ItemType == type || item.IsLive)) item.SetActiveIfNotHidden(item.ItemType == type);
        var worn = SkinNames.InView(SkinsController.GetCurrentSkinByItemType(type), front: true);
        items.Find(item => item.ItemType == type && item.Node.Active && SkinNames.InView(item.Skin, front: true) == worn)?.Highlight();
    }

    /// <summary>Hides all things of a kind except the given ones: over some hair, for example, only certain hats fit.</summary>
    public void HideItems(ItemType type, IReadOnlyCollection<string> keys)
    {
        if (keys.Count == items.Count) return;
        foreach (var item in items.Where(item => item.ItemType == type && !keys.Contains(item.Skin))) item.SetHiddenState();
        hats = keys;
    }

    /// <summary>Adds the things that a feast has brought.</summary>
    void AddEventItems(IReadOnlyList<Node> spawned)
    {
        var more = spawned.Select(node => node.Require<SkinItemButton>()).ToList();
        Add(more);
        foreach (var item in more)
        {
            item.SetActiveIfNotHidden(item.ItemType == currentItemType);
            if (item.ItemType != ItemType.Hat || hats?.Contains(item.Skin) != false) continue;
            Log.Info($"{item.Skin} doesn't fit over this hair");
            item.SetHiddenState();
        }
    }
}
