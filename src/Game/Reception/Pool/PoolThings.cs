/*
 * Maps the names of pictures to actions that turn a Piece into something to use. PoolHall hands
 * the table to Furnishings.BringToLife for each part of the floor, so a picture gets its behaviour
 * from its name and not from the room that places it. The larger actions put further pictures at
 * named points of the piece, then add places for dolls and fixtures for touches. Many of these
 * share sprites or effects, so a change to one can show in the other.
 */
using Game.Reception.Activities;
using Game.Reception.Activities.Fixtures;
using Game.Reception.Activities.Places;
using Game.Reception.Halls;
using Game.Reception.Pool.Swimsuits;
using static Game.Reception.Activities.Furnishings;

namespace Game.Reception.Pool;

/// <summary>What the pictures of this floor do, besides the great pool and the stove.</summary>
static class PoolThings
{

    /// <summary>
    /// Has to stay above the table: static fields are set in the order of the text, and the entry
    /// for puddles reads this one.
    /// </summary>
    static readonly ParticleEffect drops = Effects.Splash with { Burst = 8, Speed = (1, 2.6f) };

    /// <summary>
    /// Keys leave out the number at the end of a picture's name, so chaise-lounge-1 and
    /// chaise-lounge-2 share one entry. A towel uses its ID to find its unfolded picture: ID 1
    /// gives towel-unfolded-2.
    /// </summary>
    public static readonly Dictionary<string, Action<Piece>> All = new()
    {
        // Places to lie and to bathe
        ["floor3/chaise-lounge"] = ChaiseLounge,
        ["floor3/solarium-back"] = Solarium,
        ["floor3/shower"] = Shower,
        ["floor3/spa-bath-back"] = Bath,
        ["floor3/whirlpool-back"] = Whirlpool,

        // Things that dolls take
        ["floor3/sauna-spoon"] = Thing(ActivityType.SAUNA_SPOON),
        ["floor3/towel-folded"] = piece => piece.Thing(ActivityType.TOWEL).CarriedPicture = $"floor3/towel-unfolded-{piece.ID + 1}",
        ["icons/sponge"] = Thing(ActivityType.SHAMPOO),
        ["icons/watermelon"] = Thing(ActivityType.FOOD),
        ["floor1/magazine"] = Thing(ActivityType.MAGAZINE),
        ["floor3/bar-cart"] = BarCart,

        // Things that answer to a touch
        ["floor3/swimsuit-cabin"] = SwimsuitCabin,
        ["floor3/sunshade-1-open"] = Door,
        ["floor3/sunshade-2-open"] = Door,
        ["floor3/decor-1-floor"] = Aquarium,
        ["floor3/decor-0-floor"] = Plant,
        ["floor3/puddle"] = Answers("splash", drops),
        ["floor3/lifebuoy"] = Answers("boing"),
        ["floor3/spa-mirror"] = Answers("sparkle", Effects.Stars),
        ["floor3/spa-sign"] = Answers("bubbles", Effects.Stars),
        ["floor3/sauna-sign"] = Answers("steam", Effects.Stars),
        ["floor3/swimming-competition-sign"] = Answers("whistle", Effects.Stars),
        ["floor3/water-aerobics-sign"] = Answers("right", Effects.Stars),
        ["floor3/water-volleyball-sign"] = Answers("boing", Effects.Stars),
        ["floor3/race-clock"] = Answers("tick"),
        ["floor3/sauna-thermometer"] = Answers("tick"),
        ["floor3/spa-shelf"] = Answers("glass"),
        ["floor3/towel-rack"] = Answers("cloth"),
        ["floor3/ceiling-light"] = piece => Answer(piece, "glass").Switched += _ => piece.Node.Get<Swings>()?.Push(),
        ["icons/ring-buoy"] = Answers("boing"),
        ["icons/volleyball"] = Bounces,
        ["icons/thong-sandal"] = Answers("step-1"),
        ["icons/sunglasses"] = Answers("sparkle", Effects.Stars),
        ["icons/lotion-bottle"] = Answers("cream", Effects.Bubbles with { Loops = false, StartsFull = false, Burst = 6 }),
    };

    static void ChaiseLounge(Piece piece) => piece.AddPlace(piece.Point("lie"), new(3.8f, 1.6f), _ => new Place
    {
        TakerType = TakerType.CHAISE_LOUNGE, WishTakerType = WishTakerType.TANNING, CabinetType = piece.Cabinet, Animation = ["lie_couch"],
        Cushion = piece.Node,
    });

    /// <summary>Makes the piece a solarium, whose doors can be closed, also around a doll.</summary>
    static void Solarium(Piece piece)
    {
        // The side is also the index of the point under "doors": 0 for the left leaf, 1 for the
        // right.
        Node Leaf(string picture, int side)
        {
            var leaf = piece.Put(picture, "doors", 8, side);
            // With the pivot on the hinge, the open and the closed picture of a leaf meet at the
            // same point, though their outlines differ.
            leaf.Require<Sprite>().Pivot = ArtPoints.One(picture, "hinge");
            return leaf;
        }
        // Called once for each state, which makes four leaves; the fixture swaps the pairs and
        // starts with the open one.
        Node[] Doors(string state) => [Leaf($"floor3/solarium-door-left{state}", 0), Leaf($"floor3/solarium-door-right{state}", 1)];
        var shine = piece.Put("floor3/solarium-shine", "shine");
        piece.Touchable(new(3, 4.4f), new(0, 2.3f)).Add(new Fixture
        {
            Sound = "door", StartsOn = true, Shown = Doors("-open"), Hidden = Doors(""),
        });
        // The motion is a lambda, so the pulsing of the shine begins when the place asks for it
        // and not while the floor is built.
        piece.Places(_ => new Place
        {
            TakerType = TakerType.SOLARIUM, WishTakerType = WishTakerType.SOLARIUM, CabinetType = piece.Cabinet,
            Animation = ["pose_1", "pose_0", "pose_2"],
            Shown = [shine], Motions = [() => shine.Require<Sprite>().FadeTo(0.6f, 0.7f).From(1).BackAndForth()],
        });
    }

    /// <summary>Makes the piece a shower. Its knob turns the water on for fun; for a doll the water runs by itself.</summary>
    static void Shower(Piece piece)
    {
        // Makes a new stream at each call. The place and the knob each get their own, so that
        // switching one does not hide the other's.
        Node Water()
        {
            var water = piece.Put("floor3/shower-water-1", "water", 6);
            // The stream hangs from its upper end, so its top stays at the point whatever the
            // picture's length.
            water.Require<Sprite>().Pivot = ArtPoints.One("floor3/shower-water-1", "top");
            var next = water.AsPiece(piece.Cabinet).Layer("floor3/shower-water-2");
            // Two pictures that change places every 0.16 seconds make the water seem to run.
            water.Add(new TakesTurns(water.Require<Sprite>(), next) { Turn = 0.16f });
            return water;
        }
        var knob = piece.Put("floor3/shower-knob", "knob");
        var vapour = Effects.Steam with { StartsFull = false, Area = new(1.4f, 0.2f) };
        // One steam effect serves both the doll's shower and the knob. It waits to be started, or
        // the shower would steam while dry.
        var steam = piece.Node.Add("Steam", new(0, 0.6f))
            .Add(new Particles(vapour, piece.Sprite.SortingOrder + 7) { StartsByItself = false });
        knob.Add(new BoxCollider(0.9f, 0.9f) { IsTrigger = true });
        // Shares its TakerType with the solarium; the wish, BATH, tells the two apart.
        piece.Places(_ => new Place
        {
            TakerType = TakerType.SOLARIUM, WishTakerType = WishTakerType.BATH, CabinetType = piece.Cabinet,
            Animation = ["laugh", "relax"], // with closed eyes, because of the water
            HidesShadow = true, Shown = [Water()], Effects = [steam], Sound = "shower", SoundVolume = 0.6f,
            Motions = [() => knob.TurnBy(180, 0.4f)],
        });
        knob.Add(new Fixture
        {
            Shown = [Water()], Effects = [steam], Sound = "shower", IsSoundLoop = true, Seconds = 4,
        });
    }

    /// <summary>
    /// Stacks the bath around the doll: water at Seated + 1, foam at + 2, bubbles and button at +
    /// 5. The place and the button work on the same water and foam sprites.
    /// </summary>
    static void Bath(Piece piece)
    {
        var water = piece.Put("floor3/spa-bath-water", "water", FloorDepth.Seated + 1).Require<Sprite>();
        var foam = piece.Put("floor3/spa-bath-foam", "foam", FloorDepth.Seated + 2);
        (water.Tint, foam.Require<Sprite>().Tint) = (BathTaker.Colors[0].WithAlpha(0.9f), Color.Hex("#FFEAF4"));
        // Kept once, before any motion, so that each bobbing starts from the same height and the
        // foam doesn't creep upwards.
        var rest = foam.Position;
        var faucet = piece.Put("floor3/spa-bath-faucet", "faucet", 1);
        // Put through the faucet's own piece, because the point "water" is looked up on the faucet
        // here and not on the bath.
        var jet = faucet.AsPiece(piece.Cabinet).Put("floor3/water-jet", "water", 0);
        jet.Require<Sprite>().Pivot = ArtPoints.One("floor3/water-jet", "top");
        var bubbles = piece.Effect("foam", Effects.Bubbles with { StartsFull = false, Area = new(3, 0.2f) }, FloorDepth.Seated + 5);
        piece.Places(_ => new BathTaker
        {
            TakerType = TakerType.BATH, WishTakerType = WishTakerType.BATH, CabinetType = piece.Cabinet,
            Water = [water, foam.Require<Sprite>()], Effects = [bubbles], Sound = "bubbles", SoundVolume = 0.4f,
            Motions = [() => foam.MoveLocalTo(rest + new Vector2(0, 0.07f), 1).From(rest).BackAndForth()],
        });
        // The faucet has its own jet and bubbles, apart from the place's, and works without a
        // doll. It turns to -35 degrees when on and back to 0 when off.
        faucet.AsPiece(piece.Cabinet).Touchable(new(1.2f, 1.2f)).Add(new Fixture
        {
            Shown = [jet], Effects = [
                piece.Effect("water", Effects.Bubbles with { StartsFull = false, Area = new(3.2f, 0.2f), Rate = 16 },
                    FloorDepth.Seated + 5)],
            Sound = "pour", IsSoundLoop = true,
        }).Switched += on => faucet.TurnTo(on ? -35 : 0, 0.3f);
        var button = piece.Put("floor3/spa-bath-button", "button", FloorDepth.Seated + 5);
        button.Add(new BoxCollider(0.9f, 0.9f) { IsTrigger = true });
        // Switches the picture of the button, then blends water and foam to the other colour
        // within 0.6 seconds. BathTaker.Colors needs at least four entries for this.
        button.Add(new Fixture { On = "floor3/spa-bath-button-pressed", Off = "floor3/spa-bath-button", Sound = "bubbles" })
            .Switched += on =>
        {
            water.TintTo((on ? BathTaker.Colors[3] : BathTaker.Colors[0]).WithAlpha(0.9f), 0.6f);
            foam.Require<Sprite>().TintTo(on ? Color.Hex("#D9CDFF") : Color.Hex("#FFEAF4"), 0.6f);
        };
    }

    static void Whirlpool(Piece piece)
    {
        var water = piece.Put("floor3/whirlpool-water", "water", FloorDepth.Seated + 1);
        water.Require<Sprite>().Tint = Color.Hex("#2CC4E8").WithAlpha(0.75f);
        // Nothing is put yet: the query runs when the next line spreads it. Running it a second
        // time would add three more pictures.
        var bubbles = Enumerable.Range(1, 3)
            .Select(i => piece.Put($"floor3/whirlpool-bubbles-{i}", "water", FloorDepth.Seated + 2).Require<Sprite>());
        piece.Node.Add("Bubbles").Add(new TakesTurns([.. bubbles]) { Turn = 0.25f });
        var rising = piece.Effect("water", Effects.Bubbles with { Area = new(4.4f, 0.6f), Rate = 8, Size = (0.15f, 0.45f) },
            FloorDepth.Seated + 5);
        // Bubbles rise from the start, whether or not somebody bathes, unlike those of the bath,
        // which belong to its place.
        rising.Play();
        // The takers made here share the one water sprite.
        piece.Places(_ => new BathTaker
        {
            TakerType = TakerType.BATH, WishTakerType = WishTakerType.BATH, CabinetType = piece.Cabinet,
            Water = [water.Require<Sprite>()], Sound = "boil", SoundVolume = 0.35f,
        });
    }

    /// <summary>Makes the piece a cart with cool drinks and fruit, which never run out.</summary>
    static void BarCart(Piece piece)
    {
        Answer(piece, "glass");
        for (var i = 0; i < 4; i++)
        {
            // Pictures 1 to 4 go to the points 0 to 3. Each drink becomes a thing of its own, so
            // that it can be taken from the cart.
            var drink = piece.Put($"doll/props/drink-fresh-{i + 1}", "drinks", 1, i, 0.8f);
            drink.Position += new Vector2(0, 0.14f);
            drink.AsPiece(piece.Cabinet).Thing(ActivityType.DRINK_FRESH);
        }
    }

    static void SwimsuitCabin(Piece piece)
    {
        string[] suits = ["one-piece-swimsuit", "shorts", "t-shirt"];
        // The icons are scaled by 52 / 32 = 1.625. The pivot lies off the centre, so that a suit
        // hangs from its hook instead of covering it.
        for (var i = 0; i < suits.Length; i++) piece.Put($"icons/{suits[i]}", "hooks", 1, i, 52 / 32f).Require<Sprite>().Pivot = new(16, 8);
        Node[] Curtains(string state) => [.. Enumerable.Range(0, 2).Select(side =>
        {
            var curtain = piece.Put($"floor3/swimsuit-cabin-curtain-{state}", "curtains", 2, side);
            // One picture serves both sides, mirrored for the right. This replaces the whole
            // scale, so a scale given to Put would be lost.
            if (side == 1) curtain.Scale = new(-1, 1);
            return curtain;
        })];
        // Starts with the curtains open; both pairs exist from the start and are swapped.
        piece.Touchable(new(3.4f, 5), new(0, 2.5f)).Add(new Fixture
        {
            Sound = "cloth", StartsOn = true, Shown = Curtains("open"), Hidden = Curtains("closed"),
        });
        piece.AddPlace(default, new(2.4f, 4), _ => new SwimsuitTaker { CabinetType = piece.Cabinet });
    }

    /// <summary>Makes the piece an aquarium with two fish; a tap frightens them a little.</summary>
    static void Aquarium(Piece piece)
    {
        for (var i = 0; i < 3; i++)
        {
            // Three fish of 60, 52 and 44 pixels, with scales of 1.875, 1.625 and 1.375. The
            // smaller ones also get smaller values for Swims: 0.5, 0.42 and 0.34.
            var fish = piece.Put("icons/tropical-fish", "fish", 1, i, (60 - i * 8) / 32f);
            fish.Require<Sprite>().Pivot = new(16, 16);
            fish.Add(new Swims(0.5f - i * 0.08f));
        }
        // The front lies at 2, over the fish at 1, so that they swim inside; the bubbles rise
        // before it at 3.
        piece.Layer("floor3/decor-1-floor-3-front", 2);
        piece.Effect("fish", Effects.Bubbles with { Area = new(1.2f, 0.1f), Rate = 2, Size = (0.1f, 0.3f) }, 3).Play();
        Answer(piece, "bubbles").Switched += _ =>
        {
            // Looks the fish up at each tap, so fish added later would hurry too.
            foreach (var fish in piece.Node.AllBelow<Swims>()) fish.Hurry();
        };
    }

    static void Plant(Piece piece)
    {
        piece.Node.Add(new SwayWhenBrushed { Foot = 0.3f });
        // A tap passes on a brush of 600, so the plant sways as if something had run past it.
        Answer(piece, "cloth").Switched += _ => piece.Node.Get<SwayWhenBrushed>()?.Brush(600);
    }
}
