/*
 * Says what a piece of this floor does, looked up by the name of its picture. WorkshopsHall passes
 * the table All to BringToLife for each room, after the room has been furnished. An entry is an
 * action that gets the piece and makes it a seat, a thing to carry or something that answers a
 * touch. Most entries come from helpers that return such an action; Lantern and Jar are actions
 * themselves, as they need more than one step.
 */
using Game.Reception.Activities;
using Game.Reception.Activities.Fixtures;
using Game.Reception.Halls;
using Game.Reception.Workshops.Massage;
using static Game.Reception.Activities.Furnishings;

namespace Game.Reception.Workshops;

/// <summary>What the pictures of this floor do, besides the machines of its rooms.</summary>
static class WorkshopThings
{
    /// <summary>
    /// Must stay above All: static fields are set in the order of the text, and the entries for
    /// windows, doors and plants read this one while the table is being built.
    /// </summary>
    static readonly ParticleEffect breeze = Effects.Confetti with
    {
        Pictures = ["effects/petal"],
        Burst = 14,
        Speed = (1, 3),
        Gravity = new(0, -2),
        Colors = [Color.Hex("#FFC1DC"), Color.Hex("#FFE1EE")],
    };

    /// <summary>
    /// The key must match the picture's full name, folder included. Effects that loop by
    /// themselves, such as steam, are changed to a single burst here, so that one touch gives one
    /// puff. The bonsai spray takes its id from the piece, plus one, so piece 0 gives id 1.
    /// </summary>
    public static readonly Dictionary<string, Action<Piece>> All = new()
    {
        // Seats
        ["floor4/bench-back"] = Seats(TakerType.SOFT_CHAIR),
        ["floor4/cane-chair-back"] = Seats(TakerType.ARMCHAIR),
        ["floor4/swing-chair-back"] = Seats(TakerType.SOFT_CHAIR),
        ["floor4/pouf"] = Seats(TakerType.CHAIR),

        // Things that dolls take
        ["floor4/massage-mask"] = Thing(ActivityType.MASSAGE_MASK),
        ["floor4/watering-can"] = Thing(ActivityType.WATERING_CAN),
        ["floor4/bonsai-spray"] = piece => piece.Thing(ActivityType.BONSAI_SPRAY, piece.ID + 1),
        ["floor4/soil-pack"] = Thing(ActivityType.SOIL_PACK),
        ["floor4/cosmetic-powder"] = Thing(ActivityType.COSMETIC_POWDER),
        ["floor4/cosmetic-eye-shadow"] = Thing(ActivityType.COSMETIC_EYE_SHADOW),
        ["floor4/cosmetic-hand-cream"] = Thing(ActivityType.COSMETIC_HAND_CREAM),
        ["floor4/cosmetic-lipstick"] = Thing(ActivityType.COSMETIC_LIPSTICK),
        ["floor4/cosmetic-blush"] = Thing(ActivityType.COSMETIC_BLUSH),
        ["floor4/cosmetic-mirror"] = Thing(ActivityType.COSMETIC_MIRROR),
        ["icons/teapot"] = Held(Effects.Steam with { Loops = false, StartsFull = false, Burst = 4 }),
        ["icons/teddy-bear"] = Held(Effects.Hearts),

        // Things that answer to a touch
        ["floor4/lantern-1-on"] = Lantern,
        ["floor4/lantern-2-on"] = Lantern,
        ["floor4/lantern-3-on"] = Lantern,
        ["floor4/decor-jar"] = Jar,
        ["floor4/towel-rolls"] = Answers("cloth"),
        ["floor4/hot-stones"] = Answers("stone", Effects.Steam with { Loops = false, StartsFull = false, Burst = 4 }),
        ["floor4/easel"] = Answers("brush", Effects.Stars),
        ["floor4/scroll"] = Answers("cloth"),
        ["floor4/window"] = Answers("whoosh", breeze),
        ["floor4/moon-window"] = Answers("whoosh", breeze),
        ["floor4/garden-doors"] = Answers("whoosh", breeze),
        ["floor4/bamboo"] = Answers("cloth", breeze with { Colors = [Color.Hex("#6FBF73"), Color.Hex("#9FDC8A")] }),
        ["floor4/bonsai-tree"] = Answers("cloth", breeze with { Colors = [Color.Hex("#6FBF73"), Color.Hex("#9FDC8A")] }),
        ["floor4/rock-garden-table"] = Answers("stone"),
        ["floor4/cosmetic-table"] = Answers("sparkle", Effects.Sparkles with { Loops = false, Burst = 12 }),
        ["floor4/massage-shelf"] = Answers("tick"),
        ["floor4/perfume-shelf"] = Answers("glass"),
        ["floor4/bonsai-shelf"] = Answers("tick"),
        ["floor4/cosmetic-shelf"] = Answers("tick"),
        ["floor4/hall-shelf"] = Answers("tick"),
    };

    /// <summary>
    /// Runs after the field initializers, so All is already filled when the oils are added.
    /// </summary>
    static WorkshopThings()
    {
        // An oil's id is its index in Aromas, so the first has id 0, and a new order there changes
        // the ids. Assigning by key replaces an entry of the same name and doesn't throw.
        for (var i = 0; i < AromaMachine.Aromas.Length; i++)
            All[$"floor4/aroma-{AromaMachine.Aromas[i].Name}"] = Thing(ActivityType.ASSENTIAL_OIL, id: i);
    }

    /// <summary>A thing that dolls hold for a while.</summary>
    /// <param name="effect">Rises from the thing when it is touched.</param>
    static Action<Piece> Held(ParticleEffect effect) => piece => piece.Thing(ActivityType.BACKGROUND_ITEM).OnMoveStart +=
        () => Particles.Show(effect, piece.Sprite.WorldBounds.Center, order: FloorDepth.Carried + 8);

    /// <summary>
    /// Makes the lantern a switch that starts lit. The touch area is moved down by 1.7 from the
    /// piece's own point.
    /// </summary>
    static void Lantern(Piece piece)
    {
        // The dark picture's name is made from the lit one: "floor4/lantern-1-on" gives
        // "floor4/lantern-1-off". A picture added to the table with this action needs "-on" in its
        // name and a partner with "-off".
        var name = piece.Sprite.Picture!.Name;
        // Swings is looked up at each switch and may be missing; then the lantern changes its
        // light without a push.
        piece.Touchable(new(1.2f, 2.2f), new(0, -1.7f)).Add(new Fixture { On = name, Off = name.Replace("-on", "-off"), StartsOn = true })
            .Switched += _ => piece.Node.Get<Swings>()?.Push();
    }

    static void Jar(Piece piece)
    {
        var lid = piece.Put("floor4/decor-jar-lid", "lid");
        // Remembered once, while the lid lies still. Read at a touch, it could be a point in the
        // middle of a jump.
        var rest = lid.Position;
        Answer(piece, "tick").Switched += _ =>
        {
            // A quick second touch finds the lid in the air. The old jump is ended and the lid put
            // back, so jumps neither pile up nor carry it away from the jar.
            lid.KillTweens();
            lid.Position = rest;
            lid.JumpTo(rest, 0.5f, 1, 0.5f);
            Particles.Show(Effects.Confetti with { Pictures = ["effects/petal"], Burst = 8, Speed = (1, 2.5f) }, lid.WorldPosition,
                order: piece.Sprite.SortingOrder + 8);
        };
    }
}
