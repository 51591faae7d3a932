/*
 * Furnishes the rock garden and sets up its two games. Build places the wall, the doors with
 * petals behind them and the start mat, then hands the sand to AddPath and AddTurtle. Both take
 * their positions from points of the sand picture, so the sand must be there first. AddPath lines
 * up the stones that RockJumpActivityTakerState sends a doll over. AddTurtle pairs each loose
 * stone with a hint, and RockPlaceActivity asks for them in that order.
 */
using Game.Reception.Activities;
using Game.Reception.Halls;

namespace Game.Reception.Workshops.Rocks;

/// <summary>Raked sand before the open doors to the garden: stones to hop on, and stones that become a turtle.</summary>
static class RockGarden
{
    const CabinetType Cabinet = CabinetType.ROCK_GARDEN;

    /// <summary>Where the turtle's stones lie at first, in pixels of the sand.</summary>
    static readonly Vector2[] loose = [new(170, 128), new(385, 84), new(310, 112), new(505, 92), new(232, 86)];

    /// <summary>The distance from a stone's middle down to the sand in front of it.</summary>
    const float Thickness = 0.2f;

    /// <summary>Petals that fall from the trees in the garden.</summary>
    static readonly ParticleEffect petals =
        Effects.Petals with { Rate = 2, Area = new(5.5f, 0.2f), Speed = (0.5f, 0.9f), Size = (0.25f, 0.45f), Life = (5, 7) };

    public static void Build(Stretch room)
    {
        room.Wall("rock-garden", 480);
        room.Hang("garden-doors", 548, 604);
        // The petals are masked with this opening, so they show only inside it and not across the
        // wall.
        var outside = room.Opening(306, 184, 484, 416);
        room.Root.Add("Petals", room.At(548, 200)).Add(new Particles(petals, FloorDepth.OnWall + 1) { Mask = outside });
        room.Lantern(1, 110);
        room.Stand("rock-garden-table", 226, 738);
        room.AddStart(520, 740, TakerType.ROCK_GARDEN, "RockGarden", toRight: true,
            Floor4CameraIndents.RockGardenCameraPosOnTableFocus, Floor4CameraIndents.RockGardenCameraSizeOnTableFocus);
        var sand = room.Put("sand-garden", 480, 910, FloorDepth.Rug + 10).AsPiece(Cabinet);
        AddPath(sand);
        AddTurtle(sand);
    }

    static void AddPath(Piece sand)
    {
        var points = ArtPoints.All("floor4/sand-garden", "path");
        // The three stone pictures repeat along the path: indexes 0, 1, 2, 3 give stones 1, 2, 3,
        // 1. The order of the points is the order of the hops.
        var stones = points.Select((_, i) => sand.Put($"floor4/rock-jump-stone-{i % 3 + 1}", "path", index: i)).ToArray();
        var glow = stones[0].Add("Glow");
        const string light = "floor4/rock-jump-stone-glow";
        glow.Add(new Sprite(light, sand.Sprite.SortingOrder + 2) { Pivot = ArtPoints.Anchor(light) });
        glow.Add(new Breathing());
        // The third stone carries the collider and the taker for the whole path, so the picture
        // needs at least three path points.
        var path = stones[2];
        path.Add(new BoxCollider(6.4f, 3.4f) { Offset = new(0, 1.3f), IsTrigger = true });
        path.Add(new RockJumpActivityTaker
        {
            TakerType = TakerType.ROCK_JUMPING, HitIndexDrop = -2, // the mat beside the stones comes first
            WishTakerType = WishTakerType.ROCK_JUMPING, CabinetType = Cabinet, Hint = glow,
            Path = stones, StartJumpPoint = sand.Node.Add("Start", sand.Point("start")),
            EndJumpPoint = sand.Node.Add("End", sand.Point("end")),
        });
    }

    static void AddTurtle(Piece sand)
    {
        var stones = new List<RockPlaceData>();
        var turtle = sand.Point("turtle");
        for (var i = 0; i < loose.Length; i++)
        {
            var name = $"floor4/rock-{i + 1}";
            // The hint's point is in pixels with y downwards, so it is scaled by 0.01 and y is
            // turned round: (50, 20) becomes (0.5, -0.2) from the turtle's point.
            var hint = sand.Node.Add("Hint", turtle + ArtPoints.One($"{name}-hint", "at") * new Vector2(0.01f, -0.01f));
            hint.Add(new Sprite($"{name}-hint", sand.Sprite.SortingOrder + 3) { Pivot = ArtPoints.Anchor($"{name}-hint") });
            var node = sand.Node.Add("Rock", sand.ToLocal(loose[i]));
            // Sorted by the sand in front of the stone, 0.2 below its middle, and not by the
            // middle itself.
            node.Add(new SortingGroup { SortingOrder = FloorDepth.At(node.WorldPosition.Y - Thickness) });
            var rock = node.Add(new Sprite(name) { Pivot = ArtPoints.Anchor(name) });
            // The fourth stone gets a larger touch area than the others, raised by 0.25.
            var size = i == 3 ? new Vector2(1.7f, 1.1f) : new(0.9f, 0.8f);
            var piece = new Piece(node, rock, Cabinet);
            var glow = piece.Layer($"{name}-highlight", -1);
            // The place in this list decides when a stone's turn comes. Entry i of loose belongs
            // to picture rock-(i + 1), so a change of order in one needs the same change in the
            // other.
            stones.Add(new(piece.Touchable(size, new(0, i == 3 ? 0.25f : 0))
                .Add(new RockToPlace { CabinetType = Cabinet, Highlight = glow }), hint));
        }
        var place = sand.Node.Add("Turtle", turtle);
        place.Add(new BoxCollider(3, 2.2f) { IsTrigger = true });
        // SortingOrder is for the first stone; RockPlaceActivity adds the number of stones already
        // placed, so the fifth lies 4 higher.
        place.Add(new RockPlaceActivity
        {
            CabinetType = Cabinet, HitIndexDrop = 3, IsForAvatarUsed = false, Stones = stones,
            SortingOrder = FloorDepth.At(place.WorldPosition.Y - Thickness)
        });
    }
}
