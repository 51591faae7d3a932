using Game.Reception.Activities;
using Game.Reception.Activities.Fixtures;
using Game.Reception.Activities.Places;
using Game.Reception.Halls;

namespace Game.Reception.Pool.Water;

/// <summary>The great pool: a slide, a diving board, floats, and the corners of three games.</summary>
static class GreatPool
{
    const CabinetType Cabinet = CabinetType.POOL;

    /// <summary>
    /// The y at which things stand behind the water, the y of the water line, and the middle of the pool; in pixels of its part.
    /// </summary>
    const float Deck = PoolLayout.PoolFront - 398, Line = PoolLayout.PoolFront - 304, Middle = 960;

    /// <summary>The distance from the water line down to the feet of a doll that stands, lies or swims in the water.</summary>
    const float Standing = 1.55f, Lying = 0.79f, Diving = 1.4f;

    /// <summary>The scale of slide and tower. They are so small that the dolls on top of them are still seen.</summary>
    const float Low = 0.74f;

    /// <summary>The sorting orders of the pool from back to front, all of them behind those who walk before the pool.</summary>
    const int Blocks = 4, Behind = 10, Ladder = 12, Ropes = 13, Slide = 14, Net = 20, InWater = 24, Before = 40, Waves = 42, Afloat = 50,
        Front = 70;

    public static void Build(Stretch part)
    {
        part.Glass(0, [70], 480, (330, 150), (800, 190));
        part.Glass(960, [520], null, (240, 130));
        part.Sign("swimming-competition", 400);
        part.Sign("water-aerobics", 898, 0.86f);
        part.Sign("water-volleyball", 1214, 0.86f);
        var water = Basin(part);
        for (var i = 0; i < 2; i++) Speaker(part, i == 0 ? 776 : 1020);

        Swim(part, water, 300, "swim", 0.7f, Diving);
        Swim(part, water, 1385, "float", 0, Lying, Afloat + 7);
        Float(part, water, 1490, "float-duck", ["pool_gym_2", "pool_gym_3"], 2);
        Float(part, water, 1703, "float-flamingo", ["pool_gym_3", "pool_gym_1"], 3);
        Game(part, water, 898, CabinetType.WATER_AEROBICS, "water-aerobics-float", "musical-notes",
            ["pool_gym_3", "pool_gym_0", "pool_gym_2"]);
        Game(part, water, 1092, CabinetType.WATER_WOLLEYBALL, "water-volleyball-float", "volleyball", ["pool_gym_0", "pool_gym_2"]);
        Race(part);
        Tower(part, water);
        Chute(part, water);
    }

    static int Order(Stretch part, int layer) => FloorDepth.At(part.At(0, Deck + 2).Y) + layer;

    static PoolWater Basin(Stretch part)
    {
        Node Layer(string picture, int order) => part.Put(picture, Middle, PoolLayout.PoolFront, Order(part, order));
        Layer("pool-back", 0);
        Layer("pool-water-behind", Behind);
        part.Put("pool-ladder", 230, Deck + 10, Order(part, Ladder));
        var net = part.Put("volleyball-net", 1210, Line - 8, Order(part, Net), 0.92f);
        net.Require<Sprite>().Pivot = ArtPoints.One("floor3/volleyball-net", "water");
        Layer("pool-water-before", Before).Require<Sprite>().Tint = ArtPoints.Colour("floor3/pool-water-before", "tint");
        var waves = Layer("pool-waves", Waves);
        for (var i = 0; i < 4; i++) part.Put("lane-rope", 408 + i * 108, Deck + 24, Order(part, Ropes), 0.8f).Require<Sprite>()
            .Pivot = ArtPoints.One("floor3/lane-rope", "start");
        Layer("pool-front", Front);
        part.Stand("pool-steps", 1216, PoolLayout.PoolFront + 12);
        return part.Root.Add("Water", part.At(Middle, Line)).Add(new PoolWater
        {
            Waves = waves, Above = Order(part, Afloat + 4),
            Surface = new(part.At(60, Line + 24), part.At(1860, Deck + 20)),
            Whole = new(part.At(60, PoolLayout.PoolFront - 30), part.At(1860, Deck + 20)),
        });
    }

    static void Speaker(Stretch part, float x)
    {
        var speaker = part.Stand("aerobics-speaker", x, Deck, 0.8f).AsPiece(Cabinet);
        Node Cone(int index)
        {
            var cone = speaker.Put("floor3/speaker-cone", "cones", 1, index);
            cone.Scale = new(index == 0 ? 1 : 0.62f);
            return cone;
        }
        Node[] cones = [Cone(0), Cone(1)];
        string[] pictures = ["floor3/note-1", "floor3/note-2", "floor3/note-3"];
        var music = Effects.Notes with { Pictures = pictures, Rate = 1, Colors = [Color.White], Area = new(1.4f, 0.4f) };
        var notes = speaker.Node.Add("Notes", new(0, 2.6f)).Add(new Particles(music, FloorDepth.OnWall + 650) { StartsByItself = false });
        const float beat = 0.577f; // the beat of the floor's tune
        speaker.Touchable().Add(new Fixture
        {
            StartsOn = true, Effects = [notes],
            Motions = [.. cones.Select<Node, Func<Tween>>(cone => () => cone.PunchScale(0.12f, beat, 2).Loop())],
        });
    }

    /// <summary>Adds a place in the water for one doll.</summary>
    static T Add<T>(Stretch part, float x, float feet, int order, Func<Node, T> make) where T : Place
    {
        var node = part.Root.Add("In the water", part.At(x, Line));
        node.Add(new BoxCollider(1.9f, 3.6f) { Offset = new(0, 0.6f), IsTrigger = true });
        var on = node.Add("On", new(0, -feet));
        on.Add(new SeatDepth(order));
        var place = make(on);
        (place.InActivityPosition, place.NearActivityPosition) =
            (on, node.Add("Out", part.At(x, PoolLayout.PoolFront + 60) - part.At(x, Line)));
        return node.Add(place);
    }

    /// <param name="height">The height of the water line above the doll's feet.</param>
    static Node Piece(Node on, string picture, float height, int order, float scale = 1)
    {
        var node = on.Add(picture, new(0, height));
        node.Scale = new(scale);
        var name = $"floor3/{picture}";
        node.Add(new Sprite(name, order) { Pivot = ArtPoints.Has(name, "water") ? ArtPoints.One(name, "water") : ArtPoints.Anchor(name) });
        return node;
    }

    /// <summary>Adds a place where a doll swims, on its back or to and fro.</summary>
    static void Swim(Stretch part, PoolWater water, float x, string animation, float lane, float depth, int layer = InWater) =>
        Add(part, x, depth, Order(part, layer), on => new SwimPlace
        {
            TakerType = TakerType.POOL, WishTakerType = WishTakerType.POOL, CabinetType = Cabinet, Animation = [animation],
            Water = water, Lane = lane,
            Shown = [Piece(on, "ripple-wide-back", depth, Order(part, layer - 1)),
                Piece(on, "ripple-wide-front", depth, Order(part, Math.Max(Afloat, layer + 1)))],
        });

    /// <summary>Adds a place where a doll floats in a ring.</summary>
    static void Float(Stretch part, PoolWater water, float x, string ring, string[] animation, int layer)
    {
        var place = Add(part, x, Standing, Order(part, InWater + layer), _ => new SwimPlace
        {
            TakerType = TakerType.POOL, WishTakerType = WishTakerType.POOL, CabinetType = Cabinet, Animation = animation,
            Water = water, IsToRightRoation = false,
        });
        Ring(part, place.InActivityPosition!, ring, layer);
        place.InActivityPosition!.Add(new Drifts(0.12f, 5 + layer) { Bobs = 0.03f });
    }

    /// <summary>Adds the two halves of a ring, and returns the front one.</summary>
    static Node Ring(Stretch part, Node on, string ring, int layer)
    {
        var scale = ring is "float-flamingo" or "float-duck" ? 0.96f : 1.15f; // these two reach far beyond their rings
        Piece(on, $"{ring}-back", Standing, Order(part, InWater + layer - 1), scale);
        return Piece(on, $"{ring}-front", Standing, Order(part, Afloat + layer), scale);
    }

    /// <summary>Lets a tap on a ring, or on the water in it, count for the pin over it.</summary>
    static Node AddTouchArea(Node ring, Node hint)
    {
        var front = ring.Require<Sprite>();
        var area = front.Bounds; // both halves are drawn on the same area
        return PinnedFurniture.AddTo(ring, front, hint, [.. Enumerable.Range(0, 8)
            .Select(i => area.Center + new Vector2(MathF.Cos(i * MathF.Tau / 8), MathF.Sin(i * MathF.Tau / 8)) * area.Size / 2)]);
    }

    /// <summary>Adds a ring in which a game begins.</summary>
    static void Game(Stretch part, PoolWater water, float x, CabinetType game, string ring, string icon, string[] animation)
    {
        var place = Add(part, x, Standing, Order(part, InWater + 5), on =>
        {
            var hint = Hint(part, on, 1.7f, icon);
            return new SwimPlace
            {
                TakerType = TakerType.ENTRY_STAND, WishTakerType = WishTakerType.POOL, CabinetType = Cabinet, Game = game, HitIndexDrop = 1,
                Animation = animation, Water = water, Hint = hint, Hidden = [AddTouchArea(Ring(part, on, ring, 5), hint)],
            };
        });
        place.InActivityPosition!.Add(new Drifts(0.08f, 6) { Bobs = 0.03f });
    }

    static Node Hint(Stretch part, Node on, float height, string icon) =>
        GameMark.AddTo(on, Cabinet, height, Order(part, Afloat + 10), floor: null, icon);

    static void Race(Stretch part)
    {
        var clock = part.Stand("race-clock", 400, Deck, 0.72f);
        part.On(clock, "hand", "race-clock-hand").TurnBy(-360, 8).With(Ease.Linear).Loop();
        Node Out(int i) => part.Root.Add("Out", part.At(490 + i * 108, PoolLayout.PoolFront + 60));
        Piece[] blocks = [.. Enumerable.Range(0, 3)
            .Select(i => part.Put($"starting-block-{i + 1}", 490 + i * 108, Deck + 6, Order(part, Blocks), 0.8f).AsPiece(Cabinet))];
        Place[] places = [.. blocks.Select((block, i) => block.AddPlace(block.Point("stand"), new(1.1f, 3.4f), seat => new Place
        {
            TakerType = TakerType.ENTRY_STAND, WishTakerType = WishTakerType.POOL, CabinetType = Cabinet, HitIndexDrop = 1,
            Game = CabinetType.WATER_COMPETITION, NearActivityPosition = Out(i), HidesShadow = true,
            Hint = i == 1 ? Hint(part, seat.On, 0.3f, "goggles") : null,
        }))];
        var hint = places[1].Hint!; // one for all three
        foreach (var block in blocks) PinnedFurniture.AddTo(hint, block.Sprite, hint);
    }

    /// <summary>Adds the diving tower: a doll on the board jumps, and swims on.</summary>
    static void Tower(Stretch part, PoolWater water)
    {
        const float Board = Deck - 240 * Low;
        part.Stand("diving-tower", 146, Deck, Low);
        var board = part.Put("diving-board", 103, Board, FloorDepth.At(part.At(0, Deck).Y) + 1, 0.8f);
        Jump(part, part.At(350, Board + 58), Box.Around(new(0, 0.8f), new(2.2f, 2.6f)), Order(part, InWater), new()
        {
            Way = [part.At(370, Board + 20), part.At(388, Board + 70), part.At(392, Line + 60)], Seconds = 0.85f,
            Daring = 0.9f, Board = board,
            TakerType = TakerType.POOL, WishTakerType = WishTakerType.POOL, CabinetType = Cabinet,
            Animation = ["sofa_idle_0"], RidingAnimation = "jump", Water = water, HitIndexDrop = 1, HidesShadow = true,
        });
    }

    static void Chute(Stretch part, PoolWater water)
    {
        const float x = 1692;
        part.Put("slide-back", x, Deck, Order(part, Slide), Low);
        part.Put("slide-front", x, Deck, Order(part, Slide + 2), Low);
        var foot = ArtPoints.One("floor3/slide-back", "foot");
        Vector2[] way = [.. ArtPoints.All("floor3/slide-back", "way")
            .Select(point => part.At(x + (point.X - foot.X) * Low, Deck + (point.Y - foot.Y) * Low) - new Vector2(0, 0.58f))];
        Jump(part, way[0], Box.Around(new(-0.3f, 0.6f), new(3.6f, 4.6f)), Order(part, Slide + 1), new()
        {
            Way = way[1..], Middle = way[1..6], Seconds = 1.5f, Daring = 0.7f, IsToRightRoation = false,
            TakerType = TakerType.POOL, WishTakerType = WishTakerType.POOL, CabinetType = Cabinet,
            Animation = ["sofa_idle_0"], RidingAnimation = "sofa_idle_1", Water = water, HitIndexDrop = 1, HidesShadow = true,
        });
    }

    static void Jump(Stretch part, Vector2 start, Box area, int order, WaterRide ride)
    {
        var node = part.Root.Add("Ride", start);
        node.Add(new BoxCollider(area.Width, area.Height) { Offset = area.Center, IsTrigger = true });
        var on = node.Add("On");
        on.Add(new SeatDepth(order));
        (ride.InActivityPosition, ride.NearActivityPosition) = (on, part.Root.Add("Out", part.At(900, PoolLayout.PoolFront + 60)));
        node.Add(ride);
    }
}
