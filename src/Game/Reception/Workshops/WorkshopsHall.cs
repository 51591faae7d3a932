/*
 * Builds the hall in parts and offers the pieces that the rooms share. Build first lays the wall
 * and floor along the whole length, then goes through the table of rooms: each gets its own
 * stretch, a post, its furniture and last the behaviour of its pictures from WorkshopThings. It
 * yields after each part, so the scene can spread the work. The extension methods below are called
 * by the rooms while they furnish themselves.
 */
using Game.Reception.Activities;
using Game.Reception.Activities.Places;
using Game.Reception.Halls;
using Game.Reception.Workshops.Bonsai;
using Game.Reception.Workshops.Cosmetics;
using Game.Reception.Workshops.Massage;
using Game.Reception.Workshops.Perfume;
using Game.Reception.Workshops.Rocks;

namespace Game.Reception.Workshops;

/// <summary>The house around the workshops: walls, floor, posts, and the elevator.</summary>
static class WorkshopsHall
{
    const int Post = FloorDepth.OnWall + 500;

    /// <summary>
    /// Rooms are records and are compared by value. Garden, Elevator and Tea have the same cabinet
    /// but different edges, so they stay separate keys. The elevator's part adds no furniture of
    /// its own.
    /// </summary>
    static readonly Dictionary<WorkshopRoom, Action<Stretch>> rooms = new()
    {
        [WorkshopsLayout.Garden] = QuietCorners.WindowSeats,
        [WorkshopsLayout.Massage] = MassageRoom.Build,
        [WorkshopsLayout.Perfume] = PerfumeRoom.Build,
        [WorkshopsLayout.Bonsai] = BonsaiRoom.Build,
        [WorkshopsLayout.Rocks] = RockGarden.Build,
        [WorkshopsLayout.Elevator] = _ => { },
        [WorkshopsLayout.Cosmetics] = CosmeticsRoom.Build,
        [WorkshopsLayout.Tea] = QuietCorners.TeaParty,
    };

    public static IEnumerable<Node> Build(Node hall)
    {
        var house = new Stretch(hall.Add("House"), "floor4", WorkshopsLayout.Garden.Corner);
        // x counts pixels and the hall's width is in world units, 100 pixels each. A width of 73
        // units gives tiles at 0, 960 and so on up to 6720, eight in all, the last one reaching
        // past the end.
        for (var x = 0f; x / 100 < WorkshopsLayout.Hall.World.Size.X; x += 960) house.Tile("hall-wall", "hall-floor", x);
        yield return house.Root;
        foreach (var (room, furnish) in rooms)
        {
            var part = new Stretch(hall.Add(furnish.Method.DeclaringType!.Name), "floor4", room.Corner);
            // A post stands at a room's left edge. Garden starts at -960, where the hall begins,
            // and gets none; Massage, at 0, does.
            if (room.Start >= 0) part.Put("post", 0, 650, Post);
            furnish(part);
            // Comes after furnish, because it works on the pieces below the part's root.
            Furnishings.BringToLife(part.Root, room.Cabinet, WorkshopThings.All);
            yield return part.Root;
        }
    }

    /// <summary>Adds a workshop's own wall, under its curtain with the sign.</summary>
    public static void Wall(this Stretch room, string name, float curtain)
    {
        // The wall hangs from the room's upper left corner, and the curtain's x is counted in
        // pixels from the same edge.
        room.Put($"{name}-wall", 0, 0, FloorDepth.Wall + 10, anchor: Vector2.Zero);
        room.Put($"{name}-curtain", curtain, HallLayout.FirstRow - 24, FloorDepth.Sign)
            .Add(new SwayWhenBrushed { Hangs = true, Most = 25 });
    }

    /// <summary>Adds a paper lantern that always swings a little.</summary>
    public static Node Lantern(this Stretch room, int kind, float x, float scale = 0.8f)
    {
        var lantern = room.Put($"lantern-{kind}-on", x, HallLayout.FirstRow - 30, FloorDepth.OnWall + 410, scale);
        lantern.Add(new Swings());
        return lantern;
    }

    public static Node Bamboo(this Stretch room, float x, float y, float scale = 0.86f)
    {
        var bamboo = room.Stand("bamboo", x, y, scale);
        bamboo.Add(new SwayWhenBrushed { Foot = 0.3f });
        return bamboo;
    }

    /// <summary>Adds a mat on which a doll begins a game.</summary>
    /// <param name="game">The name of its scene.</param>
    public static void AddStart(this Stretch room, float x, float y, TakerType type, string game, bool toRight, Vector2 focus, float size)
    {
        // Cabinet and wish come from the game's record, so only the taker's type has to be given
        // to match it.
        var record = GameRecords.Of(game);
        room.Put("stand-mat", x, y, FloorDepth.Rug + 5).AsPiece(record.Cabinet).AddPlace(Vector2.Zero, new(1.6f, 0), place => new Place
        {
            TakerType = type, WishTakerType = record.Wish, CabinetType = record.Cabinet, HitIndexDrop = 1,
            IsToRightRoation = toRight, CameraFocus = (focus, size), Hint = place.AddHint(),
        });
    }
}
