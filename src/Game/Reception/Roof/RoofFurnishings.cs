/*
 * Maps the name of a picture to the action that makes a piece with that picture usable. Simple
 * entries build on Furnishings or create their place inline. Loungers, counters and foam go
 * through Spot, which lays out the touch area, the doll's position and its depth, and then asks
 * the caller's delegate for the Place. The catwalk and the bubble gun have no seat: they get a box
 * in which the doll walks about.
 */
using Game.Reception.Activities;
using Game.Reception.Activities.Fixtures;
using Game.Reception.Activities.Places;
using Game.Reception.Dolls.Wishes;
using Game.Reception.Halls;
using Game.Reception.Roof.Items;
using Game.Reception.Roof.Lights;
using Game.Reception.Roof.Places;

namespace Game.Reception.Roof;

/// <summary>The things that can be used on the roof, by their picture.</summary>
static class RoofFurnishings
{
    /// <summary>How high a lying doll is above its own feet.</summary>
    const float CouchHeight = 138 * DollBuilding.FloorSize / 100;

    static readonly string[] dances = ["dance_0", "dance_1", "dance_2", "cheer"];

    /// <summary>
    /// Kitchen and the Furnishings calls run once, while this table is made, and return the action.
    /// What Kitchen reads from GameRecords is looked up only when that action is given a piece.
    /// </summary>
    public static readonly Dictionary<string, Action<Piece>> Pieces = new()
    {
        ["roof/lounge-sofa-back"] = Furnishings.Seats(TakerType.SOFT_CHAIR),
        ["roof/basket-chair-back"] = Furnishings.Seats(TakerType.ARMCHAIR),
        ["roof/chaise-lounge"] = ChaiseLounge,
        ["roof/sunshade"] = Furnishings.Answers("cloth"),
        ["roof/selfie-spot"] = piece => piece.Places(_ => new Place
        {
            TakerType = TakerType.SELFIE, WishTakerType = WishTakerType.FOUNTAIN_SELFIE, CabinetType = piece.Cabinet,
            Animation = ["selfie"],
        }),
        ["roof/podium"] = piece => piece.Places(seat => new FashionPodium(piece.Node.Parent!.GetBelow<PodiumLightController>()!)
        {
            Hint = seat.AddHint(lightsFloor: false), TakerType = TakerType.FASHION_PODIUM_ON_ROOF, WishTakerType = WishTakerType.FASHION_SHOW,
            CabinetType = piece.Cabinet, HitIndexDrop = 1,
            Animation = PersonageAnimations.Usual.posingAnimation,
            CameraFocus = (seat.On.WorldPosition + FloorRoofCameraIndents.PodiumCameraPositionOffset,
                FloorRoofCameraIndents.PodiumCameraSize),
        }),
        ["roof/walk-box"] = Catwalk,
        ["roof/ice-cream-counter-back"] = Kitchen("MakingIceCream"),
        ["roof/coffee-counter-back"] = Kitchen("MakingCoffee"),
        ["roof/soda-counter-back"] = Kitchen("CarbonatedDrinks"),
        ["roof/popcorn-counter-back"] = Kitchen("CookingPopCorn"),
        ["roof/foam-field"] = FoamField,
        ["roof/bubble-gun"] = BubbleGun,
        ["doll/props/ice-cream"] = Furnishings.Thing(ActivityType.EATING_ICE_CREAM),
        ["doll/props/pop-corn"] = Furnishings.Thing(ActivityType.EATING_POP_CORN),
        ["doll/props/shaved-ice"] = Furnishings.Thing(ActivityType.SHAVED_ICE_EATING),
        ["doll/props/drink-glass"] = Furnishings.Thing(ActivityType.DRINK_GLASS),
    };

    /// <summary>
    /// A lying doll appears CouchHeight above its feet, so its place goes that far below the
    /// picture's "lie" point.
    /// </summary>
    static void ChaiseLounge(Piece piece) => Spot(piece, piece.Point("lie") - new Vector2(0, CouchHeight), new(4, 1.6f), _ => new Place
    {
        TakerType = TakerType.CHAISE_LOUNGE, WishTakerType = WishTakerType.TANNING, CabinetType = piece.Cabinet, Animation = ["lie_couch"],
        Cushion = piece.Node,
    });

    /// <summary>The guest stands before the counter, beside the one who sells there, and the way into its kitchen opens.</summary>
    /// <param name="game">The name of its scene.</param>
    static Action<Piece> Kitchen(string game) => piece =>
        Spot(piece, new(-1.15f, -0.4f), new(4.6f, 4), seat => new SalesCounter(piece.Node.GetBelow<Seller>()!)
        {
            Hint = seat.AddHint(icon: GameRecords.Of(game).Icon), TakerType = TakerType.CART_ON_ROOF, HitIndexDrop = 1,
            WishTakerType = GameRecords.Of(game).Wish, CabinetType = GameRecords.Of(game).Cabinet,
            CameraFocus = (seat.On.WorldPosition + FloorRoofCameraIndents.CartCameraPositionOffset, FloorRoofCameraIndents.CartCameraSize),
        }, FloorDepth.At(piece.Node.WorldPosition.Y - 0.4f), aside: 1.15f);

    static void Catwalk(Piece piece)
    {
        // Picture y grows downwards and floor y upwards, so the lower left corner takes the box's
        // largest y and the upper right its smallest. Swapped heights would make Math.Clamp throw
        // in the walk.
        var box = ArtPoints.Area("roof/walk-box", "box");
        var (left, right) = (piece.ToLocal(new(box.Min.X, box.Max.Y)) + piece.Node.WorldPosition,
            piece.ToLocal(new(box.Max.X, box.Min.Y)) + piece.Node.WorldPosition);
        piece.Touchable().Add(new MoveActionTaker
        {
            KeepsDolls = true, TakerType = TakerType.ROOF_PODIUM_WALK, WishTakerType = WishTakerType.ROOF_PODIUM_WALK,
            CabinetType = piece.Cabinet,
            AnimationData = new(["podium_walk"], ["podium_pose_0", "podium_pose_1"], left, right),
        });
    }

    /// <summary>
    /// Makes the piece a field of foam with room for three dolls between its lines. Wherever a doll is let go on it, the nearest takes it.
    /// </summary>
    static void FoamField(Piece piece)
    {
        // The third number shifts only the drawing order, not the doll: the first two places share
        // 0.2, the third uses -0.4.
        foreach (var (x, y, depth) in ((float, float, float)[])[(-2, -0.06f, 0.2f), (2.1f, -0.02f, 0.2f), (0.2f, -0.64f, -0.4f)])
        {
            var order = FloorDepth.At(piece.Node.WorldPosition.Y + depth);
            Spot(piece, new(x, y), new(5.6f, 1.6f), _ => new Place
            {
                TakerType = TakerType.FOAM_ZONE, WishTakerType = WishTakerType.FOAM_PLAY, CabinetType = piece.Cabinet, Animation = dances,
                Effects = [piece.Node.Add("Foam", new(x, y + 0.8f))
                    .Add(new Particles(Effects.Bubbles with { StartsFull = false }, order + 1) { StartsByItself = false })],
            }, order);
        }
    }

    static void BubbleGun(Piece piece)
    {
        // The position is read once, so the box stays where the gun was at first. It is 8 wide and
        // 1.6 high: a gun at x = 10 gives 6 to 14.
        var place = piece.Node.WorldPosition;
        var front = RoofLayout.Hall.WalkBottom;
        piece.Touchable().Add(new MoveActionActivity
        {
            ActivityType = ActivityType.BUBBLE_GUN, WishActivityType = WishActivityType.BUBBLE_GUN, CabinetType = piece.Cabinet,
            AnimationData = new(["carry"], ["bubbles"], new(place.X - 4, front), new(place.X + 4, front + 1.6f)),
        });
    }

    /// <summary>Adds a place for one doll anywhere on a thing. Hands that drop a doll a little too low are understood.</summary>
    /// <param name="aside">The distance from the doll's place to the middle of the touch area.</param>
    static void Spot(Piece piece, Vector2 at, Vector2 size, Func<Seat, Place> make, int? order = null, float aside = 0)
    {
        // Added at both ends, because the collider is centred on half of size.Y: a height of 1.6
        // reaches from -0.3 to 1.9.
        const float below = 0.3f;
        // The node stays at or below the piece's origin, and "On" makes up the rest: a height of
        // 0.5 gives 0 and 0.5, a height of -0.4 gives -0.4 and 0.
        var node = piece.Node.Add("Place", new(at.X, MathF.Min(at.Y, 0)));
        // At a counter the doll stands at -1.15, and an aside of 1.15 brings the touch area back
        // over the middle.
        node.Add(new BoxCollider(size.X, size.Y + 2 * below) { Offset = new(aside, size.Y / 2), IsTrigger = true });
        var on = node.Add("On", new(0, at.Y - node.Y));
        // Callers without an order of their own get one relative to the piece's sprite; foam and
        // counters pass one taken from a height on the floor.
        on.Add(new SeatDepth(order ?? piece.Sprite.SortingOrder + FloorDepth.Seated));
        node.Add(new Seat(piece, on, node.Add("Near", new(0, -0.35f))).For(make(new(piece, on, on))));
    }
}
