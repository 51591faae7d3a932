using Game.Reception.Activities;
using Game.Reception.Activities.Fixtures;
using Game.Reception.Halls;
using Game.Reception.Hub.Cabinets;
using static Common.Infrastructure.CabinetType;

namespace Game.Reception.Seasons;

/// <summary>
/// Dresses up a room for a feast: garland, ornaments, wallpaper and what lies along the wall, something on each window, plant,
/// pillar and sign, and a few large pieces. All feasts name their pictures alike, so one table serves them all.
/// </summary>
static class RoomDecoration
{
    const int Garland = FloorDepth.OnWall + 900, Ornament = Garland - 10, Pattern = FloorDepth.Wall + 100, Ground = FloorDepth.Floor + 500,
        OnAwning = FloorDepth.Sign + 30;
    const int Tile = 960;
    const float OrnamentSize = 0.8f, AwningEdge = 178;

    /// <summary>The distance from one garland to the next, in pixels. Their ends overlap.</summary>
    public const int GarlandWidth = 320;

    /// <summary>The width of a piece of the border along the wall, the height of its foot in its picture, and the foot's y in the room.</summary>
    const float GroundWidth = 480, GroundFoot = 110, GroundLine = 658;

    /// <summary>The border reaches as near to an elevator's middle, so that it ends behind the frame.</summary>
    const float BesideElevator = 170;

    /// <summary>How much lower than its ends a garland's middle hangs, with what hangs there.</summary>
    const float Sag = 72;

    /// <summary>On the roof, garlands come from above the screen, because there is no wall that could hold their ends.</summary>
    const float AboveRoof = 24;

    /// <summary>Pictures that begin at the left edge of a tile without a wall: nothing can be painted onto the sky and the sea.</summary>
    static readonly string[] outside = ["floor3/sea", "roof/railing"];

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
        [RECEPTION_FLOOR_I] = [(3, 110, 970, 0.75f), (0, 3860, 738, 0.85f), (4, 2762, 742, 0.85f)],
        [CREATE_CLOTH] = [(2, 945, 1035, 0.6f)],
        [CREATE_ACCESSORY] = [(3, 950, 1035, 0.6f)],
        [NAILS] = [(3, 325, 1035, 0.5f)],
        [MAKE_UP] = [(1, 120, 1010, 0.62f)],
        [BARBER] = [(2, 850, 1035, 0.7f)],
        [GAME_ROOM] = [(2, 455, 1035, 0.7f), (3, 1690, 1035, 0.6f)],
        [RECEPTION_FLOOR_II] = [(1, 110, 1000, 0.7f), (0, 760, 745, 0.7f)],
        [FRESH_BAR] = [(4, 515, 1035, 0.75f), (1, 1870, 1000, 0.7f)],
        [GYM] = [(0, 90, 745, 0.8f), (2, 945, 740, 0.62f), (3, 1440, 1035, 0.65f)],
        [SAUNA] = [(3, 480, 1035, 0.62f)],
        [RECEPTION_FLOOR_III] = [(1, 30, 1035, 0.65f), (4, 1845, 1030, 0.65f)],
        [POOL] = [(2, 1390, 566, 0.45f)],
        [SPA] = [(0, 95, 790, 0.6f), (4, 870, 1035, 0.75f)],
    };

    /// <summary>
    /// Where ornaments hang, in pixels from the left edge of the room: from the ends of garlands, or from the middle of one, and clear of
    /// what is on the wall.
    /// </summary>
    static readonly Dictionary<CabinetType, int[]> hangings = new()
    {
        [NONE] = [1120, 2720], // the rooms in which a game is chosen
        [RECEPTION_FLOOR_I] = [1600, 3040, 3680, 4160],
        [RECEPTION_FLOOR_II] = [1280],
        [GYM] = [1120, 1600],
        [RECEPTION_FLOOR_III] = [1760],
        [POOL] = [640],
        [SPA] = [320, 1280, 1760],
        [RECEPTION_FLOOR_ROOF] = [4480, 4800, 5120, 6720, 8960],
    };

    /// <summary>The large pieces hop when they are touched, and lead to the feast's game.</summary>
    static readonly Action<Piece> answers = Furnishings.Answers("boing", Effects.Stars);

    /// <summary>If the feast's pictures aren't there, or are broken, the room stays as it is.</summary>
    /// <param name="top">The first row of the room that is seen, in pixels from its ceiling.</param>
    /// <param name="elevator">The x of the floor's elevator.</param>
    /// <returns>All nodes of the decoration, so that the caller can take them down again.</returns>
    public static IReadOnlyList<Node> PutUp(Node hall, CabinetData room, float ceiling, Event feast, float top = HallLayout.FirstRow,
        float? elevator = null)
    {
        if (!feast.HasContent) return [];
        var all = new List<Node>();
        if (Utils.Try(() => PutUp(hall, room, ceiling, feast.Pack, top, elevator, all), "Decoration for a feast")) return all;
        foreach (var node in all) node.Destroy();
        return [];
    }

    static void PutUp(Node hall, CabinetData room, float ceiling, string art, float top, float? elevator, List<Node> all)
    {
        var node = hall.Add("Decoration");
        all.Add(node);
        var part = new Stretch(node, art, new(room.posxMin, ceiling));
        var things = hall.AllBelow<Sprite>()
            .Where(thing => thing.Picture != null && thing.Node.WorldPosition.X is var x && x >= room.posxMin - 1 && x < room.posxMax - 1)
            .ToList();
        var width = Tile * (int)MathF.Ceiling(-0.1f + (room.posxMax - room.posxMin) / HallLayout.Tile);
        if (room.cabinetType == RECEPTION_FLOOR_ROOF) top -= AboveRoof;
        DressWalls(part, width, things);
        LayBorder(part, width, things, elevator);
        HangGarlands(part, width, top, things);
        foreach (var (i, x) in hangings.GetValueOrDefault(room.cabinetType, []).Where(x => x < width).Index())
            part.Put($"hang-{i % 3}", x, x % GarlandWidth == 0 ? top : top + Sag, Ornament, OrnamentSize)
                .Add(new Swings { Degrees = 2.5f, Seconds = 3.4f });
        foreach (var (piece, x, y, size) in stands.GetValueOrDefault(room.cabinetType, []))
        {
            if (x >= width) continue;
            var thing = part.Stand($"stand-{piece}", x, y, size);
            answers(thing.AsPiece(room.cabinetType));
            var fixture = thing.Require<Fixture>();
            fixture.CountsEachTap = false; // a tap also leads the view away, which is enough once
            fixture.Switched += _ => FeastGames.ShowWay();
        }
        foreach (var thing in things)
        {
            if (IsSign(thing) && room.cabinetType == NONE) continue; // the games to choose from hang right below this sign
            if (Adorn(thing, art) is { } addition) all.Add(addition);
        }
    }

    /// <summary>Adds the wallpaper.</summary>
    static void DressWalls(Stretch part, int width, List<Sprite> things)
    {
        for (var x = 0; x < width; x += Tile / 2)
        {
            var left = part.At(x / Tile * Tile, 0).X;
            if (!things.Exists(thing => outside.Contains(Looks.Usual(thing.Picture!.Name))
                && MathF.Abs(thing.Node.WorldPosition.X - left) < 1))
                part.Put("pattern", x, 130, Pattern, anchor: Vector2.Zero);
        }
    }

    /// <summary>Lays what lies along the wall, in between doors and elevators.</summary>
    static void LayBorder(Stretch part, int width, List<Sprite> things, float? elevator)
    {
        var doors = things.Where(thing => thing.Picture!.Name is "floor1/doors" or "roof/elevator-house").Select(thing => Reach(part, thing));
        if (elevator is { } middle)
        {
            var x = (middle - part.At(0, 0).X) * 100;
            doors = doors.Append((x - BesideElevator, x + BesideElevator));
        }
        foreach (var (_, x, size) in InBetween(doors, width, GroundWidth))
            if (size > 0.5f) // smaller ones would look like toys
                part.Put("ground", x, GroundLine - GroundFoot * size, Ground, size);
    }

    /// <summary>
    /// Hangs one garland beside the other, so large that they fit in between curtains. Below an awning they hang from its edge and leave out
    /// the sign in its middle.
    /// </summary>
    static void HangGarlands(Stretch part, int width, float top, List<Sprite> things)
    {
        var hasAwning = things.Exists(thing => IsSign(thing) && thing.Picture!.Size.X > WholeTile);
        var curtains = things.Where(thing => thing.Picture!.Name.EndsWith("-curtain", StringComparison.Ordinal))
            .Select(thing => Reach(part, thing));
        foreach (var (i, x, size) in InBetween(curtains, width, GarlandWidth))
            if (!hasAwning || i != 1)
                part.Put("garland", x, hasAwning ? AwningEdge : top, hasAwning ? OnAwning : Garland, size);
    }

    /// <summary>From where to where a thing reaches, in pixels of the stretch.</summary>
    static (float Left, float Right) Reach(Stretch part, Sprite thing) =>
        ((thing.WorldBounds.Min.X - part.At(0, 0).X) * 100, (thing.WorldBounds.Max.X - part.At(0, 0).X) * 100);

    /// <summary>Fills each gap in between some things with pieces side by side: their numbers, left ends and scales.</summary>
    /// <param name="length">The usual length of a piece.</param>
    static IEnumerable<(int Index, float X, float Size)> InBetween(IEnumerable<(float Left, float Right)> things, float width, float length)
    {
        var left = 0f;
        foreach (var (end, next) in things.Order().Append((width, width)))
        {
            var right = MathF.Min(end, width);
            var count = (int)MathF.Ceiling((right - left) / length - 0.1f); // rather a tenth wider than one more
            var step = (right - left) / count;
            for (var i = 0; i < count; i++) yield return (i, left + i * step, step / length);
            left = MathF.Max(left, next);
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
