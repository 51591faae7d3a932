/*
 * Furnishes the rooms that TransitionRoom lists, one method for each, on the Stretch that
 * TransitionScene hands over. GameRoom and FreshBar lay their tiles, mirror the furniture around
 * Middle with a side of -1 or 1, and end with friends and the feast's decoration, while Pool
 * builds on a PoolSide and hangs its own garlands. Positions on the Stretch are pixels from the
 * left edge and the ceiling, but swimmers, corners and friends are placed in world units of 100
 * pixels from the middle. TransitionScene takes its origin and camera limits from Width and
 * Middle.
 */
using Game.Reception.Arcade;
using Game.Reception.Arcade.Dancing;
using Game.Reception.Halls;
using Game.Reception.Seasons;

namespace Game.Reception.Hub.Transition;

/// <summary>The rooms in which a game is chosen, with friends who wait there. They are so wide that all screens are filled.</summary>
static class TransitionStages
{
    /// <summary>
    /// A width of 3840 is 38.4 world units, and exactly four tiles of 960.
    /// </summary>
    public const float Width = 3840, Middle = Width / 2;

    /// <summary>The number of the first friend among the ready-made strangers.</summary>
    const int FirstFriend = 5;

    /// <summary>
    /// The order matters: the index of a picture is also the number of the spot it takes on a
    /// shelf, fridge or menu.
    /// </summary>
    static readonly string[] presents = ["teddy-bear", "trophy", "wrapped-gift"],
        food = ["watermelon", "green-salad", "red-apple", "lemon", "sandwich", "grapes", "pineapple", "banana", "strawberry"];

    public static void GameRoom(Stretch room)
    {
        const float step = 662;
        Tiles(room, "game-room");
        room.Sign("game-room", Middle, ceiling: 0);
        room.Spotlights(Middle - 420, 980, ArcadeColors.Pink, ArcadeColors.Ice, ceiling: 0);
        room.Spotlights(Middle + 420, 980, ArcadeColors.Lime, ArcadeColors.Pink, ceiling: 0);
        StageArt.Repeat(room.Root, "choosing/step", room.At(0, step), Width / 100, FloorDepth.Rug);
        // Each distance is used once to the left and once to the right, so 820 puts loudspeakers
        // at 1100 and 2740.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            DanceHall.Loudspeaker(room, Middle + side * 820, step + 8);
            var prizes = room.Stand("prize-shelf", Middle + side * 1070, step + 8);
            for (var i = 0; i < 3; i++) room.Icon(prizes, presents[i], "spots", i, 66);
            DanceHall.Loudspeaker(room, Middle + side * 1320, step + 8);
            room.Hang("neon-star-on", Middle + side * 565, 140, 0.7f);
            room.Seat("game-room-armchair", Middle + side * 586, 1040);
            room.Seat("game-room-armchair", Middle + side * 1082, 1000, 1.06f);
        }
        // The gap between -2.5 and 2.5 leaves the middle free for the player's doll, which stands
        // on the same floor line, 1030.
        Friends(room, 1030, [-4, -2.5f, 2.5f, 4]);
        Dress(room);
    }

    public static void Pool(Stretch room)
    {
        const float line = 660, size = 0.5f;
        // Drawing orders that the rest of the pool is counted from: the net at 14 lies behind the
        // swimmers at 20, their rings use 18 and 28, and floats, rim and feast stands follow at
        // 44, 45 and 48.
        const int swimmers = 20, before = 40;
        // Half the width in world units, 19.2, since the pool is laid out around zero.
        var half = Width / 200;
        var pool = new PoolSide(room.Root, -half, half, PoolLight.Noon);
        var feast = EventsDataProvider.GetCurrentEvent();
        // Only a feast with content has a garland to repeat over the whole width; otherwise the
        // pool's own pennants hang there.
        if (!feast.HasContent) pool.Hang("pool/pennants", 0);
        else for (var x = 0; x < Width; x += RoomDecoration.GarlandWidth) room.Put($"{feast.Pack}/garland", x, -20, -140);
        pool.Hang("pool/boards", PoolSide.Edge - 84, -152);
        foreach (var x in (ReadOnlySpan<float>)[-16, -11.4f, -7, 7, 11.3f, 16])
            pool.AddFar("floor3/palm-outside", new(x, 1.1f), -180);
        var fans = Fans.AddToPool(room.Root, PoolLight.Noon, 0, -8.15f, -2.2f, 2.2f, 8.15f);
        // those in the middle look out between the signs, whose touch areas are square
        foreach (var fan in (ReadOnlySpan<Node>)[fans.Node.Children[0], fans.Node.Children[^1]])
            fan.Add(new Spectator { Leaves = true, Half = 0.8f });
        var water = pool.AddWater(line, before);
        Swimmer(-5.2f, 8, AvatarState.PoolGymnastic2);
        Swimmer(-3.7f, 9, AvatarState.PoolGymnastic2);
        room.Root.Add("Net", new(0, water.Node.Y))
            .Add(new Sprite("floor3/volleyball-net", swimmers - 6) { Pivot = ArtPoints.One("floor3/volleyball-net", "water") });
        Swimmer(-1.5f, 10, AvatarState.IdlePool);
        Swimmer(1.5f, 11, AvatarState.IdlePool, looksLeft: true);
        Swimmer(4.6f, 12, AvatarState.PoolSwim);
        Float("floor3/float-duck", -8.1f, 700);
        Float("floor3/float-flamingo", 8.1f, 690);
        (string, float)[] things = [("icons/lotion-bottle", -4.2f), ("icons/volleyball", 3.9f)];
        // During a feast the towel at -5.4 and the drink at 5.6 are left out, because the feast's
        // stands take those places, 595 pixels to either side of the middle.
        pool.AddRim(before + 5, feast.HasContent ? things : [.. things, ("floor3/towel-folded-1", -5.4f), ("icons/tropical-drink", 5.6f)]);
        if (feast.HasContent)
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                room.Put($"{feast.Pack}/stand-{(side < 0 ? 1 : 2)}", Middle + side * 595, 1066, before + 8, 0.62f);

        // The line here is the float's own, 700 or 690, and hides the constant of the water.
        void Float(string picture, float x, float line) =>
            pool.AddFloat(picture, x, line, 0.95f, before + 4).Add(new Spectator { Leaves = true });

        void Swimmer(float x, int guest, AvatarState state, bool looksLeft = false)
        {
            var swims = state == AvatarState.PoolSwim;
            var depth = swims ? PoolDoll.Swimming : PoolDoll.Standing;
            // Lowers the doll by its depth, scaled like the doll itself, so that the surface
            // crosses it at the right height. At a size of 0.5, a depth of 2 would put it 1 unit
            // below the water line.
            PoolDoll.AddTo(room.Root, new(x, water.Node.Y - depth * size), size, swimmers, guest, looksLeft).ActivateState(state);
            room.Root.Add("Rings", new(x, water.Node.Y))
                .Add(new WaterRings { Water = water, Size = size * 1.9f, IsSwimming = swims, Orders = (swimmers - 2, swimmers + 8) });
        }
    }

    public static void FreshBar(Stretch room)
    {
        Tiles(room, "fresh-bar");
        room.Sign("fresh-bar", Middle, ceiling: 0);
        var bar = room.Stand("healthy-bar", Middle, 1062);
        string[] drinks = ["drink-fresh-1", "drink-fresh-2", "drink-fresh-3", "drink-soda-1", "drink-packs-2", "drink-fresh-4"];
        // Three drinks stand on either side of the bar's middle, at -330, -256 and -182, then at
        // 182, 256 and 330.
        for (var i = 0; i < drinks.Length; i++) room.Item(drinks[i], bar, i < 3 ? -330 + i * 74 : 182 + (i - 3) * 74, 168, 0.8f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            room.Put("lamp-on", Middle + side * 650, 0, FloorDepth.OnWall + 500);
            room.Put("lamp-on", Middle + side * 1120, 0, FloorDepth.OnWall + 500);
            // Fridge, table and one friend go into the corner and leave together on narrow
            // screens; things put on the room itself, such as the chair and the lamps, are not
            // part of it.
            var corner = Corner(room, side * 8.4f);
            var fridge = corner.Stand("fresh-bar-fridge", Middle + side * 842, 730, 1.1f);
            for (var i = 0; i < food.Length; i++) corner.Icon(fridge, food[i], "spots", i, 48);
            room.Hang("neon-drink-on", Middle + side * 380, 140, 0.8f);
            var menu = room.Hang("fresh-bar-menu", Middle + side * 1088, 420, 0.52f);
            // The menu shows just the first six foods, from the watermelon to the grapes.
            for (var i = 0; i < 6; i++) room.Icon(menu, food[i], "dishes", i, 64);
            var table = corner.Stand("fresh-bar-table", Middle + side * 840, 1060, 1.14f);
            corner.Item(side < 0 ? "drink-fresh-4" : "drink-fresh-2", table, -42, 132, 0.86f);
            corner.Icon("icons/shortcake", table, 36, 128);
            // Numbers run from left to right over both calls: 0 in the left corner, 1 and 2 in the
            // room, 3 in the right corner. A repeated number would give two friends the same look
            // and drawing order.
            Friends(corner, 1020, [side * 8.4f], side < 0 ? 0 : 3);
            room.Stand("fresh-bar-chair-1", Middle + side * 1100, 1010, Stretch.ForDolls);
        }
        Friends(room, 1020, [-5.9f, 5.9f], 1);
        Dress(room);
    }

    static void Tiles(Stretch room, string name)
    {
        for (var x = 0; x < Width; x += 960) room.Tile($"{name}-background", $"{name}-floor", x);
    }

    /// <summary>A part of the room that is seen whole or not at all: on screens too narrow for it, it leaves with all that stands there.</summary>
    /// <param name="middle">The distance of its middle from the room's, to the right.</param>
    static Stretch Corner(Stretch room, float middle)
    {
        // The outer node stands at the corner's middle, where the Spectator needs it. The inner
        // one moves back by the same distance, so the returned Stretch takes the same pixel
        // positions as the whole room.
        var corner = room.Root.Add("Corner", new(middle, 0));
        corner.Add(new Spectator { Leaves = true, Half = 1.4f });
        return new(corner.Add("Things", new(-middle, 0)), "floor2", room.At(0, 0));
    }

    /// <param name="places">The distance of each friend from the middle, to the right.</param>
    /// <param name="first">The number of the first one among all friends in the room.</param>
    static void Friends(Stretch room, float floor, ReadOnlySpan<float> places, int first = 0)
    {
        var feet = room.At(Middle, floor);
        // The number shifts both the drawing order and the choice of stranger: friend 3 is
        // stranger 8.
        Fans.AddToFloor(room.Root, feet, DollBuilding.FloorSize, FloorDepth.At(feet.Y) + first, FirstFriend + first, places);
    }

    /// <summary>
    /// Called last by the rooms with tiles; it spans the room from edge to edge, with the ceiling
    /// as its upper line.
    /// </summary>
    static void Dress(Stretch room) =>
        RoomDecoration.PutUp(room.Root, new(CabinetType.NONE, room.At(0, 0).X, room.At(Width, 0).X), room.At(0, 0).Y,
            EventsDataProvider.GetCurrentEvent(), top: 0);
}
