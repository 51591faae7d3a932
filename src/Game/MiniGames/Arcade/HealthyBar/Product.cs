using Common.Kit.FreshBar;
using ItemType = Common.Kit.FreshBar.ItemType;

namespace Game.MiniGames.Arcade.HealthyBar;

/// <summary>
/// The salad or sandwich on the table, with a place for everything that belongs to it. Its node is at the bowl's rim or the board.
/// </summary>
sealed class Product : Component
{
    /// <summary>The node's own scale. A finished dish shrinks from there to 0.5, which is still large.</summary>
    public const float Size = 0.56f;

    /// <summary>The factor by which everything is larger than it was drawn.</summary>
    public const float Scale = 1.25f;

    /// <summary>The greatest distance from its place at which a piece may be let go beside the dish, such as above a high sandwich.</summary>
    const float Reach = 2.6f;

    const int Depth = 10, Front = 38;

    public required DishVariant Dish { get; init; }

    /// <summary>The places in the order in which they are filled.</summary>
    public List<(ItemsInDish Group, Slot[] Slots)> ItemsInDishes { get; } = [];

    /// <summary>Whether nothing is being poured over the dish any more.</summary>
    public bool IsReady => !Node.AllBelow<SauceBlow>().Any(sauce => sauce.IsPouring);

    protected override void OnPlaced()
    {
        if (ItemsInDishes.Count > 0) return;
        Node.Scale = new(Size);
        Node.Add(new SortingGroup { SortingOrder = Depth });
        var stage = Node.Add("Dish");
        stage.Scale = new(Scale / Size);
        var art = HealthyBarScene.Art;
        var isBowl = Dish.Kind != DishType.Sandwich;
        var vessel = art.Put(stage, isBowl ? Dish.Base + "-back" : Dish.Base, order: 1);
        if (isBowl)
        {
            art.Put(stage, Dish.Base + "-shadow");
            art.Put(stage, Dish.Base + "-front", order: Front);
        }
        var order = 2;
        foreach (var group in Dish.Groups)
            ItemsInDishes.Add((group, [.. group.Places.Select(place => AddSlot(vessel, group, place, ref order))]));
    }

    Slot AddSlot(Sprite vessel, ItemsInDish group, Vector2 place, ref int order)
    {
        var stage = vessel.Node.Parent!;
        var picture = HealthyBarScene.Art.Put(stage, group.Picture, place, order++);
        picture.Node.Scale = new(group.Scale);
        var (lip, tilt) = group.ItemType == ItemType.Souce ? (new Vector2(-0.62f, 0.12f), 75) : (new(0, 0.72f), 125); // a bowl, or a bottle
        var sauce = group.Piece == null ? null : stage.Add("Sauce").Add(new SauceBlow
        {
            Picture = group.Piece, Sauce = ItemData.JuiceOf(group.ItemType), Lip = lip, Tilt = tilt,
        });
        return picture.Node.Add(new Slot
        {
            Type = group.ItemType, Picture = picture, Offset = Reach, Dish = vessel,
            IsRunny = Dish.Kind == DishType.Salads
                && group.ItemType is ItemType.Olive_oil or ItemType.Souce or ItemType.Milk or ItemType.Honey,
            Pour = sauce == null ? null : sauce.Pour
        });
    }
}
