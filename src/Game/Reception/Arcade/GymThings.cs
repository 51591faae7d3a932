/*
 * Maps the picture name of a gym machine to the action that furnishes it once its piece stands in
 * the hall. Most of these actions end in the Place helper, which gives a piece a spot for a doll
 * and hands over the machine's movements as functions, so the tweens are made when the place asks
 * for them and not while the hall is built. Moving parts are added as separate nodes first, and
 * the functions capture them. Treadmill and Ladder hide a longer picture behind a mask, while Rack
 * makes things to take instead of a place.
 */
using Game.Reception.Activities;
using Game.Reception.Activities.Places;
using Game.Reception.Halls;
using static Game.Reception.Activities.Furnishings;

namespace Game.Reception.Arcade;

/// <summary>The machines of the gym. They run while somebody is on them.</summary>
static class GymThings
{
    /// <summary>
    /// The keys carry the floor's prefix, so a machine under any other name gets no entry here.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Action<Piece>> All = new Dictionary<string, Action<Piece>>
    {
        ["floor2/bike"] = Bike,
        ["floor2/treadmill"] = Treadmill,
        ["floor2/ladder-gym"] = Ladder,
        ["floor2/trampoline"] = piece =>
            piece.AddPlace(piece.Point("doll"), new(2.8f, 1.4f),
            _ => new Trampoline(piece.Put("floor2/trampoline-mat", "mat").Require<Sprite>())
            {
                TakerType = TakerType.TRAMPOLINE, WishTakerType = WishTakerType.GYM, CabinetType = piece.Cabinet,
            }),
        ["floor2/step"] = piece => Place(piece, TakerType.STEP, WishTakerType.GYM, new(2.4f, 1)),
        ["floor2/yoga-stand"] = piece => Place(piece, TakerType.YOGA_STAND, WishTakerType.YOGA_POSING, new(2.4f, 1)),
        ["floor2/dumbbell-rack"] = Rack,
        ["floor2/fitness-ball"] = Bounces,
        ["floor2/gym-mirror"] = Answers("sparkle", Effects.Stars),
    };

    /// <summary>
    /// The doll stands at the picture's "doll" point. Without motions the place has nothing to
    /// move, as for the step and the yoga stand.
    /// </summary>
    static Place Place(Piece piece, TakerType type, WishTakerType wish, Vector2 size, string sound = "", params Func<Tween>[] motions) =>
        piece.AddPlace(piece.Point("doll"), size, _ => new Place
        {
            TakerType = type, WishTakerType = wish, CabinetType = piece.Cabinet,
            Motions = motions, Sound = sound, SoundVolume = 0.25f,
        });

    static void Bike(Piece piece)
    {
        const float round = 0.9f;
        var (wheel, pedals) = (piece.Put("floor2/bike-wheel", "wheel"), piece.Put("floor2/bike-pedals", "pedals", 2));
        // The wheel makes a turn in 0.45 seconds and the pedals in 0.9, so the wheel goes round
        // twice for each turn of the pedals. Linear easing keeps the seam between two turns from
        // showing as a jerk.
        Place(piece, TakerType.BIKE, WishTakerType.TRAINER, new(2, 1.6f), "machine-hum",
            () => wheel.TurnBy(-360, round / 2).With(Ease.Linear).Loop(-1, LoopMode.AddUp),
            () => pedals.TurnBy(-360, round).From(0).With(Ease.Linear).Loop(-1, LoopMode.AddUp));
    }

    static void Treadmill(Piece piece)
    {
        const float repeat = 0.35f, speed = 2.33f;
        var belt = Behind(piece, "belt", "floor2/treadmill-belt", default, 1);
        // Taken once while the belt is still at rest. Each run starts from here, so a run that was
        // broken off midway doesn't shift the next one.
        var rest = belt.Position;
        piece.Layer("floor2/treadmill-front", FloorDepth.Seated + 4);
        // The belt slides 0.35 to the left in 0.35 / 2.33, about 0.15 seconds, then starts over.
        // The distance has to match the repeat of the belt's picture, or the jump back is seen.
        Place(piece, TakerType.TREADMILL, WishTakerType.GYM, new(2.6f, 1.8f), "machine-hum",
            () => belt.MoveLocalTo(rest - new Vector2(repeat, 0), repeat / speed).From(rest).With(Ease.Linear).Loop());
    }

    static void Ladder(Piece piece)
    {
        const float repeat = 0.7888f, speed = 0.61f;
        var rungs = Behind(piece, "rungs", "floor2/ladder-gym-rungs", new(0, 0.79f), 1);
        var rest = rungs.Position;
        piece.Layer("floor2/ladder-gym-frame", 2);
        // As with the treadmill's belt, but downwards: 0.7888 at a speed of 0.61 takes about 1.29
        // seconds a run.
        Place(piece, TakerType.LADDER_GYM, WishTakerType.POSING_NEAR_LADDER_GYM, new(2.1f, 4), "machine-hum",
            () => rungs.MoveLocalTo(rest - new Vector2(0, repeat), repeat / speed).From(rest).With(Ease.Linear).Loop());
    }

    /// <summary>A part that is seen only through an opening of the machine.</summary>
    static Node Behind(Piece piece, string opening, string picture, Vector2 offset, int order)
    {
        var area = ArtPoints.Area(piece.Sprite.Picture!.Name, opening);
        // The mask is a node of its own beside the part, so it stays over the opening while the
        // part slides behind it.
        var mask = piece.Node.Add("Opening", piece.ToLocal(area.Center)).Add(Mask.Rectangle(area.Size / 100));
        var part = piece.Node.Add(opening, piece.ToLocal(area.Min) + offset);
        // With a pivot of zero the part's position is its lower left corner, which is why it is
        // placed from the opening's Min and not from its centre.
        part.Add(new Sprite(picture, piece.Sprite.SortingOrder + order) { Pivot = Vector2.Zero, Mask = mask });
        return part;
    }

    static void Rack(Piece piece)
    {
        // The pictures are numbered from 1 and the index passed along counts from 0, so i = 0 uses
        // dumbbell-1.
        for (var i = 0; i < 3; i++)
            piece.Put($"floor2/dumbbell-{i + 1}", "dumbbells", 1, i, 0.62f).AsPiece(piece.Cabinet).Thing(ActivityType.DUMBBELL);
        piece.Put("floor2/weight", "weight", 1, scale: 0.66f).AsPiece(piece.Cabinet).Thing(ActivityType.WEIGHT);
    }
}
