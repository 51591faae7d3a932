using System.Text.Json;
using Game.Reception.Hub;

namespace Game.Reception.Halls;

/// <summary>
/// A thing of a hall that can have other looks, see <see cref="Looks"/>: all its pictures, under the name by which the player's choice is
/// saved. <c>data/furniture.json</c> says which pictures are which things, in the order in which they stand in the hall.
/// </summary>
public sealed class Furniture : Component
{
    /// <summary>Walls and floors lie that near to their depth.</summary>
    const int Layers = 10;

    static readonly Lazy<Dictionary<string, string[]>> names = new(() => JsonSerializer.Deserialize<Dictionary<string, string[]>>(Assets.ReadText("data/furniture.json"))!);

    static readonly Dictionary<CabinetType, Item> walls = new()
    {
        [CabinetType.RECEPTION_FLOOR_I] = Item.Reception_Background, [CabinetType.BARBER] = Item.Barber_Background, [CabinetType.MAKE_UP] = Item.Makeup_Background,
        [CabinetType.CREATE_CLOTH] = Item.CreateCloth_Background, [CabinetType.NAILS] = Item.Nails_Background, [CabinetType.FITTING] = Item.FittingRoom_Background,
        [CabinetType.CREATE_ACCESSORY] = Item.CreateAccessory_Background, [CabinetType.FRESH_BAR] = Item.FreshBarRoom_Background, [CabinetType.GAME_ROOM] = Item.GameRoom_Background,
        [CabinetType.GYM] = Item.GymRoom_Background, [CabinetType.SPA] = Item.Spa_Background, [CabinetType.POOL] = Item.Pool_Background, [CabinetType.SAUNA] = Item.Sauna_Background,
    };

    public required Item Item { get; init; }

    /// <summary>A wall has several, which hang anywhere; everything else has those below its node.</summary>
    public IReadOnlyList<Sprite>? Tiles { get; init; }

    public IReadOnlyList<Sprite> SpriteRenderers => Tiles ?? [.. Node.AllBelow<Sprite>()];

    public int Look { get; private set; }

    public event Action<int>? LookChanged;

    /// <summary>The name of a room's walls; none for a room that always looks alike.</summary>
    public static Item WallOf(CabinetType cabinet) => walls.GetValueOrDefault(cabinet);

    public void Wear(int look)
    {
        Look = look;
        foreach (var sprite in SpriteRenderers)
            if (sprite.Picture is { } picture) sprite.Picture = Picture.Load(Looks.In(picture.Name, look));
        LookChanged?.Invoke(look);
    }

    /// <summary>For things that change their pictures by themselves: the one that fits the present look.</summary>
    public static Picture Load(Node node, string picture) => Picture.Load(Looks.In(picture, node.GetInParents<Furniture>()?.Look ?? 0));

    /// <summary>Names all furniture of a hall, and its walls by the cabinets to which they belong.</summary>
    public static void NameAll(Node hall, IReadOnlyList<CabinetData> zones)
    {
        var counts = new Dictionary<string, int>();
        var all = hall.AllBelow<Sprite>().Where(sprite => sprite.Picture != null).ToList();
        foreach (var sprite in all)
        {
            var kind = sprite.Picture!.Name;
            if (!names.Value.TryGetValue(kind, out var items)) continue;
            var count = counts[kind] = counts.GetValueOrDefault(kind) + 1;
            if (count <= items.Length) sprite.Node.Add(new Furniture { Item = Enum.Parse<Item>(items[count - 1]) });
        }
        foreach (var zone in zones)
        {
            if (!walls.TryGetValue(zone.cabinetType, out var item)) continue;
            Sprite[] tiles = [.. all.Where(sprite => sprite.Pivot == Vector2.Zero && Math.Abs(sprite.SortingOrder - Depth.Wall) <= Layers
                && sprite.WorldBounds.Center.X is var x && x > zone.posxMin && x < zone.posxMax)];
            if (tiles.Length > 0) tiles[0].Node.Add(new Furniture { Item = item, Tiles = tiles });
        }
    }
}
