using Game.Reception.Activities;
using Game.Reception.Activities.Fixtures;
using Game.Reception.Halls;
using Game.Reception.Hub.Cabinets;
using static Common.Infrastructure.CabinetType;

namespace Game.Reception.Seasons;

/// <summary>
/// Dresses up one tile of a room for a feast: garland, ornaments, wallpaper and what lies along the wall, something on each window, plant,
/// pillar and sign, and a few large pieces. All feasts name their pictures alike, so one table serves them all.
/// </summary>
static class RoomDecoration
{
    const int Garland = FloorDepth.OnWall + 900, Ornament = Garland - 10, Pattern = FloorDepth.Wall + 100, Ground = FloorDepth.Floor + 500,
        OnAwning = FloorDepth.Sign + 30;
    const float OrnamentSize = 0.8f, AwningEdge = 178;

    /// <summary>The distance from the elevator's middle at which an ornament hangs clear of its frame, in units.</summary>
    const float BesideElevator = 2.2f;

    /// <summary>Signs wider than this have an awning; in pixels.</summary>
    const float WholeTile = 900;

    /// <summary>
    /// The decoration that is put onto a thing, by the thing's picture, and its place in pixels from the thing's foot, y upwards.
    /// </summary>
    static readonly Dictionary<string, (string Piece, Vector2 Place)> additions = new()
    {
        ["room/window"] = ("window", new(0, 4)),
        ["room/plant"] = ("plant", default),
        ["room/pillar"] = ("pillar", new(0, 330)),
        ["floor2/pillar"] = ("pillar", new(0, 330)),
        ["floor3/pillar"] = ("pillar", new(0, 330)),
    };

    /// <summary>
    /// Where the large pieces stand, in pixels from the left edge of the room and from its ceiling. They leave all places and things in
    /// sight.
    /// </summary>
    static readonly Dictionary<CabinetType, (int Piece, float X, float Y, float Size)[]> stands = new()
    {
        [RECEPTION_FLOOR_I] = [(3, 110, 970, 0.75f), (0, 3860, 738, 0.85f), (4, 2800, 742, 0.85f)],
        [FITTING] = [(1, 905, 1035, 0.62f)],
        [CREATE_CLOTH] = [(2, 885, 1035, 0.7f)],
        [CREATE_ACCESSORY] = [(3, 890, 1035, 0.6f)],
        [NAILS] = [(3, 60, 1035, 0.5f)],
        [MAKE_UP] = [(1, 120, 1010, 0.62f)],
        [BARBER] = [(2, 885, 1035, 0.7f)],
        [GAME_ROOM] = [(2, 450, 1035, 0.7f), (3, 1690, 1035, 0.6f)],
        [RECEPTION_FLOOR_II] = [(1, 110, 1000, 0.7f), (0, 900, 745, 0.7f)],
        [FRESH_BAR] = [(4, 470, 1035, 0.75f), (1, 1400, 890, 0.7f)],
        [GYM] = [(0, 90, 745, 0.8f), (2, 870, 1010, 0.8f), (3, 1390, 1010, 0.7f)],
        [SAUNA] = [(3, 430, 1035, 0.62f)],
        [RECEPTION_FLOOR_III] = [(1, 70, 1035, 0.75f), (4, 1890, 1030, 0.75f)],
        [POOL] = [(2, 905, 566, 0.45f)],
        [SPA] = [(0, 95, 790, 0.6f), (4, 870, 1035, 0.75f)],
    };

    /// <summary>The large pieces hop when they are touched, and lead to the feast's game.</summary>
    static readonly Action<Piece> answers = Furnishings.Answers("boing", Effects.Stars);

    /// <summary>If the feast's pictures aren't there, or are broken, the room stays as it is.</summary>
    /// <param name="top">The first row of the room that is seen, in pixels from its ceiling.</param>
    /// <param name="elevator">The middle of the elevator, before which no ornaments hang, because they would be seen through its door.</param>
    /// <returns>All nodes of the decoration, so that the caller can take them down again.</returns>
    public static IReadOnlyList<Node> PutUp(Node hall, CabinetData room, float ceiling, Event feast, float top = HallLayout.FirstRow,
        float elevator = float.NaN)
    {
        if (!feast.HasContent) return [];
        var all = new List<Node>();
        if (Utils.Try(() => PutUp(hall, room, ceiling, feast.Pack, top, elevator, all), "Decoration for a feast")) return all;
        foreach (var node in all) node.Destroy();
        return [];
    }

    static void PutUp(Node hall, CabinetData room, float ceiling, string art, float top, float elevator, List<Node> all)
    {
        var node = hall.Add("Decoration");
        all.Add(node);
        var part = new Stretch(node, art, new(room.posxMin, ceiling));
        var things = hall.AllBelow<Sprite>()
            .Where(thing => thing.Picture != null && thing.Node.WorldPosition.X is var x && x >= room.posxMin - 1 && x < room.posxMax - 1)
            .ToList();
        var isBehindAwning = things.Exists(thing => IsSign(thing) && thing.Picture!.Size.X > WholeTile);
        var tiles = (int)MathF.Ceiling(-0.1f + (room.posxMax - room.posxMin) / HallLayout.Tile);
        for (var tile = 0; tile < tiles; tile++)
            Dress(part, tile * HallLayout.Tile * 100, tile + (int)room.cabinetType + 1, isBehindAwning ? null : top, elevator);
        foreach (var (piece, x, y, size) in stands.GetValueOrDefault(room.cabinetType, []))
        {
            if (x >= tiles * HallLayout.Tile * 100) continue;
            var thing = part.Stand($"stand-{piece}", x, y, size);
            answers(thing.AsPiece(room.cabinetType));
            var fixture = thing.Require<Fixture>();
            fixture.IsToy = false; // a tap also leads the view away, which is enough once
            fixture.Switched += _ => FeastGames.ShowWay();
        }
        foreach (var thing in things)
            if (Adorn(thing, art) is { } addition) all.Add(addition);
    }

    /// <param name="top">
    /// The height at which garlands and ornaments hang; null for a tile with an awning, whose garland hangs from the awning's edge.
    /// </param>
    static void Dress(Stretch part, float left, int number, float? top, float elevator)
    {
        for (var x = 0; x < 2; x++)
        {
            part.Put("pattern", left + x * 480, 130, Pattern, anchor: Vector2.Zero);
            part.Put("ground", left + x * 480, 548, Ground, anchor: Vector2.Zero);
        }
        for (var x = 0; x < 3; x++)
            if (top != null || x != 1)
                part.Put("garland", left + x * 320, top ?? AwningEdge, top == null ? OnAwning : Garland, anchor: Vector2.Zero);
        if (top is not { } edge) return;
        for (var i = 0; i < 2; i++)
        {
            var x = left + 160 + i * 640;
            if (MathF.Abs(part.At(x, 0).X - elevator) < BesideElevator) continue;
            part.Put($"hang-{(number + i) % 3}", x, edge, Ornament, OrnamentSize).Add(new Swings { Degrees = 2.5f, Seconds = 3.4f });
        }
    }

    static bool IsSign(Sprite thing) => thing.Picture!.Name.EndsWith("-sign", StringComparison.Ordinal);

    static Node? Adorn(Sprite thing, string art)
    {
        var size = thing.Picture!.Size;
        var (piece, place) = IsSign(thing) ? ("charm", new Vector2(size.X / 2, size.X > WholeTile ? 226 : size.Y - 24))
            : additions.GetValueOrDefault(Looks.Usual(thing.Picture.Name));
        if (piece == null) return null;
        if (IsSign(thing)) place = new Vector2(place.X, -place.Y) - new Vector2(1, -1) * (thing.Pivot ?? thing.Picture.Pivot);
        var node = thing.Node.Add("Decoration", place / 100);
        var order = thing.SortingOrder + (IsSign(thing) ? 25 : 2);
        node.Add(new Sprite($"{art}/{piece}", order) { Pivot = ArtPoints.Anchor($"{art}/{piece}") });
        return node;
    }
}
