using Game.Reception.Halls;
using Game.Reception.Hub.Cabinets;
using static Common.Infrastructure.CabinetType;

namespace Game.Reception.Customization;

/// <summary>
/// Tells which pictures of a hall are which things: <c>data/furniture.json</c> names them, in the order in which they stand in the hall.
/// Furniture without a name always looks alike. Walls are named by the cabinets to which they belong.
/// </summary>
static class FurnitureNames
{
    /// <summary>The greatest distance between the sorting order of a piece of wall and that of walls.</summary>
    const int Layers = 10;

    static readonly Lazy<Dictionary<string, string[]>> names = new(() =>
        Assets.ReadJson<Dictionary<string, string[]>>("data/furniture.json", []));

    static readonly Dictionary<CabinetType, Item> walls = new()
    {
        [RECEPTION_FLOOR_I] = Item.Reception_Background, [BARBER] = Item.Barber_Background, [MAKE_UP] = Item.Makeup_Background,
        [CREATE_CLOTH] = Item.CreateCloth_Background, [NAILS] = Item.Nails_Background, [FITTING] = Item.FittingRoom_Background,
        [CREATE_ACCESSORY] = Item.CreateAccessory_Background, [FRESH_BAR] = Item.FreshBarRoom_Background,
        [GAME_ROOM] = Item.GameRoom_Background,
        [GYM] = Item.GymRoom_Background, [SPA] = Item.Spa_Background, [POOL] = Item.Pool_Background, [SAUNA] = Item.Sauna_Background,
    };

    /// <summary>Pictures that change together with the wall on which they are.</summary>
    static readonly string[] trim = ["room/pillar", "room/window", "room/ceiling-light"];

    /// <summary>Things that run through a whole floor. The first picture stands for all.</summary>
    static readonly (Item Item, ItemCategory Category, string[] Pictures)[] grounds =
    [
        (Item.Floor_0, ItemCategory.Floor, ["room/hall-floor"]),
        (Item.Floor_1, ItemCategory.Wall,
            ["floor4/hall-wall", "floor4/hall-floor", "floor4/massage-wall", "floor4/perfume-wall", "floor4/bonsai-wall",
            "floor4/rock-garden-wall", "floor4/cosmetics-wall"]),
        (Item.Floor_2, ItemCategory.Wall, ["roof/terrace-floor", "roof/railing"]),
    ];

    /// <summary>The categories of things by a part of their name.</summary>
    static readonly (string Part, ItemCategory Category)[] categories =
    [
        ("chair", ItemCategory.Chair), ("Sofa", ItemCategory.Chair), ("HairWasher", ItemCategory.Chair), ("HairDryer", ItemCategory.Chair),
        ("Table", ItemCategory.Table), ("Stand", ItemCategory.Table), ("Healthy_Bar", ItemCategory.Table), ("DeskLamp", ItemCategory.Table),
        ("shelf", ItemCategory.Shelf),
        ("arpet", ItemCategory.Carpet), ("Light", ItemCategory.Light), ("Lamp", ItemCategory.Light),
    ];

    /// <summary>The name of a room's walls; <see cref="Item.None"/> for a room that always looks alike.</summary>
    public static Item WallOf(CabinetType cabinet) => walls.GetValueOrDefault(cabinet);

    static ItemCategory CategoryOf(string name) =>
        Array.Find(categories, row => name.Contains(row.Part, StringComparison.OrdinalIgnoreCase)) is { Part: not null } found
        ? found.Category : ItemCategory.Other;

    /// <summary>Names all furniture of a hall, and gives it the looks that the player has chosen.</summary>
    public static void NameAll(Node hall, IReadOnlyList<CabinetData> zones)
    {
        var all = hall.AllBelow<Sprite>().Where(sprite => sprite.Picture != null).ToList();
        foreach (var kind in all.GroupBy(sprite => sprite.Picture!.Name))
            if (names.Value.TryGetValue(kind.Key, out var items)) NameThings(items, [.. kind.Select(sprite => sprite.Node)]);
        foreach (var rooms in zones.GroupBy(zone => zone.cabinetType))
            if (walls.TryGetValue(rooms.Key, out var item))
                Name(item, ItemCategory.Wall, all.Where(sprite =>
                    (IsWall(sprite) || trim.Contains(sprite.Picture!.Name)) && RoomOf(sprite.WorldBounds.Center.X) == rooms.Key)
                    .OrderByDescending(IsWall)); // the first picture stands for the whole wall where its looks are chosen
        foreach (var (item, category, pictures) in grounds)
            Name(item, category, pictures.SelectMany(picture => all.Where(sprite => sprite.Picture!.Name == picture)));
        foreach (var item in hall.AllBelow<CustomizedItem>().ToArray()) item.Restore();
        hall.Add<SceneActivationHandler>();

        CabinetType RoomOf(float x) => (zones.FirstOrDefault(zone => zone.Contains(x)) ?? zones[0]).cabinetType;
    }

    static bool IsWall(Sprite sprite) => sprite.Pivot == Vector2.Zero && Math.Abs(sprite.SortingOrder - FloorDepth.Wall) <= Layers;

    /// <summary>If there are more things than names, the last ones are changed together.</summary>
    static void NameThings(string[] items, Node[] things)
    {
        for (var i = 0; i < Math.Min(items.Length, things.Length); i++)
            things[i].Add(new CustomizedItem
            {
                Item = Enum.Parse<Item>(items[i]), ItemCategory = CategoryOf(items[i]),
                Parts = i == items.Length - 1 ? things[i..] : [things[i]]
            });
    }

    static void Name(Item item, ItemCategory category, IEnumerable<Sprite> sprites)
    {
        Node[] tiles = [.. sprites.Select(sprite => sprite.Node)];
        if (tiles.Length > 0) tiles[0].Add(new CustomizedItem { Item = item, ItemCategory = category, Parts = tiles });
    }
}
