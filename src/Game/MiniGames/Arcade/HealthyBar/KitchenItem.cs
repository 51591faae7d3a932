using ItemType = Common.Kit.FreshBar.ItemType;

namespace Game.MiniGames.Arcade.HealthyBar;

/// <summary>A plate that brings the pieces of one ingredient. Its node is at the plate's middle.</summary>
class KitchenItem : Component
{
    protected const int Depth = 40;

    const float Step = 1.85f, Above = 0.85f, PieceSize = 2;

    readonly List<Item> items = [];

    /// <summary>Called when a tool has done its work.</summary>
    public event Action? Finish;

    public ItemType Itemtype { get; set; }

    public IReadOnlyList<Item> Items => items;

    /// <summary>The piece to be taken next; null if there is none.</summary>
    public Item? Next => pointedOut is { CanDrag: true } ? pointedOut : items.Find(piece => piece.CanDrag);
    Item? pointedOut;

    /// <summary>The piece to be taken next, leaving out those that are on their way already.</summary>
    public Item? NextFree => Next is { Drag.CanCome: true } next ? next
        : items.Find(piece => piece is { CanDrag: true, Drag.CanCome: true });

    /// <param name="above">The height of the pieces' anchors above the plate's middle.</param>
    public static KitchenItem AddPlate(Node parent, Vector2 at, ItemType type, int pieces, MoveController controller, float above = Above)
    {
        var plate = parent.Add("Plate", at);
        HealthyBarScene.Art.Put(plate, "platter", order: Depth - 1);
        var tool = plate.Add(new KitchenItem { Itemtype = type });
        for (var i = 0; i < pieces; i++)
        {
            var place = new Vector2((i - (pieces - 1) / 2f) * Step, above - (i % 2) * 0.2f);
            var piece = Item.AddTo(plate, place, Depth + i % 2);
            tool.items.Add(piece);
            controller.Watch(piece);
        }
        return tool;
    }

    /// <summary>Called when the tool has come.</summary>
    public virtual void Init() { }

    /// <summary>Turns all pieces into whole ones of this plate's ingredient.</summary>
    public virtual void Action()
    {
        foreach (var piece in items) piece.SetSettings(ItemData.PieceOf(Itemtype), Itemtype, PieceSize);
    }

    public virtual void Complete() => Finish?.Invoke();

    /// <summary>Gives each piece the look that it will have in the dish.</summary>
    public void SetItemsSettings(ItemsInDish group)
    {
        for (var i = 0; i < group.Places.Length; i++)
            items[i].SetSettings(HealthyBarScene.Art[group.Piece ?? group.Picture], Itemtype,
                scale: (group.Piece == null ? group.Scale : 1) * Product.Scale);
    }

    /// <summary>Lets a piece pulse; if that one is gone already, another one.</summary>
    public void Scale(int index)
    {
        pointedOut = items.Skip(index).Concat(items).FirstOrDefault(piece => piece.CanDrag);
        pointedOut?.ScaleActive();
    }

    public void ResetAllItems()
    {
        foreach (var piece in items) piece.ResetState();
    }

    /// <summary>Moves the plate in or out.</summary>
    public async Task MoveTo(Vector2 place, float seconds)
    {
        AudioController.PlaySound("sfx_ingredient_return");
        await Node.MoveTo(place, seconds).With(Ease.OutSine);
    }
}
