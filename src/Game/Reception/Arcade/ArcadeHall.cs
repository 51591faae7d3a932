using Game.Reception.Activities;
using Game.Reception.Arcade.Dancing;
using Game.Reception.Arcade.Games;
using Game.Reception.Halls;

namespace Game.Reception.Arcade;

/// <summary>The house around the four rooms, and what hangs in each of them.</summary>
static class ArcadeHall
{
    const int Pillar = FloorDepth.OnWall + 700, FromCeiling = FloorDepth.OnWall + 500;

    static readonly (float Start, CabinetType Cabinet, string Wall, Action<Stretch> Furnish)[] rooms =
    [
        (ArcadeLayout.Games, CabinetType.GAME_ROOM, "game-room-background", GameRoom.Build),
        (ArcadeLayout.Dancing, CabinetType.RECEPTION_FLOOR_II, "hall-wall", DanceHall.Build),
        (ArcadeLayout.Bar, CabinetType.FRESH_BAR, "fresh-bar-background", FreshBar.Build),
        (ArcadeLayout.Gym, CabinetType.GYM, "gym-background", Gym.Build),
    ];

    public static IEnumerable<Node> Build(Node hall)
    {
        foreach (var (start, cabinet, wall, furnish) in rooms)
        {
            var room = new Stretch(hall.Add(furnish.Method.DeclaringType!.Name), "floor2", ArcadeLayout.At(start, 0));
            for (var x = 0; x < 1920; x += 960) room.Tile(wall, wall[..wall.LastIndexOf('-')] + "-floor", x);
            if (start > 0) room.Put("pillar", 0, 640, Pillar);
            furnish(room);
            Furnishings.BringToLife(room.Root, cabinet, ArcadeThings.All);
            yield return room.Root;
        }
    }

    /// <summary>Adds a sign that hangs from the ceiling, in a ring of lamps.</summary>
    public static void Sign(this Stretch room, string name, float x = 960, float ceiling = HallLayout.FirstRow - 60)
    {
        var sign = room.Put($"{name}-sign", x, ceiling, FloorDepth.Sign, 0.86f);
        sign.AsPiece(CabinetType.NONE).Layer($"floor2/{name}-sign-lights").FadeTo(0.25f, 0.6f).From(1).BackAndForth();
    }

    /// <summary>Adds two lamps below the ceiling, each with its coloured beam.</summary>
    /// <param name="floor">The y at which the light falls on the floor, in pixels of the room.</param>
    public static void Spotlights(this Stretch room, float x, float floor, Color left, Color right,
        float ceiling = HallLayout.FirstRow - 90)
    {
        var lamp = room.Put("ceiling-light-on", x, ceiling, FromCeiling + 100);
        var (name, hang) = ("floor2/ceiling-light-on", ArtPoints.One("floor2/ceiling-light-on", "hang"));
        for (var i = 0; i < 2; i++)
        {
            var lens = ArtPoints.All(name, "lenses")[i] - hang;
            var beam = lamp.Add("Beam", new Vector2(lens.X, -lens.Y) / 100);
            beam.Scale = new(0.92f);
            var color = i == 0 ? left : right;
            beam.Add(new Sprite("floor2/light-beam", FloorDepth.OnWall - 10)
            {
                Pivot = ArtPoints.One("floor2/light-beam", "lens"),
                Tint = color.WithAlpha(0.6f)
            });
            var pool = lamp.Add("Light", new(beam.X, (ceiling - floor) / 100));
            pool.Add(new Sprite("floor2/light-pool", FloorDepth.Rug - 10)
            {
                Pivot = ArtPoints.Anchor("floor2/light-pool"),
                Tint = color.WithAlpha(0.65f)
            });
            beam.Add(new Wanders(pool));
        }
    }

    /// <summary>Puts a small thing from the icon set onto a point of another.</summary>
    /// <param name="size">The width of the thing, in pixels.</param>
    public static Node Icon(this Stretch room, Node on, string icon, string point, int index, float size)
    {
        var node = room.On(on, point, $"icons/{icon}", index: index);
        node.Require<Sprite>().Pivot = new(16, 30.5f);
        node.Scale = new(size / 32);
        return node;
    }
}
