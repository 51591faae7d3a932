namespace Common.Characters;

/// <summary>Rows of things to put on: a child makes a doll of its own, or lets the dice do it. Nothing is saved here.</summary>
public sealed class CreatePersonController : Component
{
    /// <summary>One thing in a row, with its button.</summary>
    /// <param name="Reveal">Scrolls the row until the thing is in view.</param>
    public sealed record Item(Button ItemButton, string Skin, ISelectable Highlight, Action Reveal);

    public static readonly IReadOnlyList<ItemType> Rows = [ItemType.Hair, ItemType.Eyes, ItemType.Skin, ItemType.Dress, ItemType.Shoes];

    public required DollsSkinController SkinsController { get; init; }
    public required IReadOnlyDictionary<ItemType, IReadOnlyList<Item>> Items { get; init; }

    /// <summary>The doll has put on something new.</summary>
    public event Action? OnDressed;

    protected override void OnCreate()
    {
        foreach (var (type, row) in Items)
            foreach (var item in row)
                item.ItemButton.Clicked += () =>
                {
                    AudioController.PlaySound("sfx_intarface_taps");
                    PutOn(type, item);
                    OnDressed?.Invoke();
                };
    }

    public void RandomSkin()
    {
        SkinsController.Equip(SkinVariant.Nothing, ItemType.Glasses);
        SkinsController.Equip("front_brows/front_brows_basic", ItemType.Brows);
        foreach (var type in Rows)
        {
            var item = Chance.Pick(Items[type]);
            PutOn(type, item);
            item.Reveal();
        }
        OnDressed?.Invoke();
    }

    /// <summary>Highlights in each row what the doll wears.</summary>
    public void ShowWorn()
    {
        foreach (var (type, row) in Items)
        {
            var worn = SkinNames.Read(SkinsController.GetCurrentSkinByItemType(type)).Name;
            foreach (var item in row)
            {
                var isWorn = SkinNames.Read(item.Skin).Name == worn;
                item.Highlight.SetSelected(isWorn);
                if (isWorn) item.Reveal();
            }
        }
    }

    void PutOn(ItemType type, Item item)
    {
        foreach (var other in Items[type]) other.Highlight.SetSelected(other == item);
        SkinsController.Equip(item.Skin, type);
    }
}
