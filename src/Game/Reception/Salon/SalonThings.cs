/*
 * Gives the salon's pictures their behaviour: All maps a picture's name to an action that adds the
 * fitting components to a Piece. ReceptionFloor1Scene passes the table to Furnishings.BringToLife
 * for the hall, and SalonRooms passes it for the inside of each cabinet, with that room's
 * CabinetType. The actions come from Furnishings and SalonFurniture or are written here as
 * lambdas. Some ask a piece for its parts at once, such as the blades of the wind, so the
 * furniture has to be complete before the table is applied.
 */
using Game.Reception.Activities;
using Game.Reception.Activities.Fixtures;
using Game.Reception.Activities.Places;
using Game.Reception.Dolls.Wishes;
using Game.Reception.Halls;
using Game.Reception.Salon.Furniture;
using static Game.Reception.Activities.Furnishings;
using static Game.Reception.Salon.Furniture.SalonFurniture;

namespace Game.Reception.Salon;

/// <summary>What the pictures of this floor do when dolls or the player use them.</summary>
static class SalonThings
{
    /// <summary>
    /// A single puff of petals for the windows, made as a changed copy so that Effects.Petals
    /// itself stays as it is. With a Rate of 0 and a Burst of 16 the petals come all together, do
    /// not repeat, and fade in and out by AlphaOverLife. It has to stay above All: static fields
    /// are set in the order in which they are written, and All reads it while the table is being
    /// built.
    /// </summary>
    static readonly ParticleEffect breeze = Effects.Petals with
    {
        Rate = 0,
        Burst = 16,
        Loops = false,
        StartsFull = false,
        Seconds = 0.3f,
        Area = new(2, 2),
        Life = (1.6f, 2.8f),
        Speed = (0.8f, 2),
        Fan = 70,
        Gravity = new(0, -0.5f),
        AlphaOverLife = [0, 1, 1, 0],
    };

    /// <summary>
    /// A repeated key silently replaces the earlier entry. Actions joined with + run from left to
    /// right on the same piece, so floor1/entry-stand gets its Entry first and WithCabin after it.
    /// Seats that the rooms place with Seat are listed with -back, such as room/sofa-back for
    /// room/sofa, while those placed with Stand keep their plain name. The armchairs list the
    /// cabinets by Middle, from CREATE_ACCESSORY at -5 tiles to BARBER at 5. The remote control
    /// gets a function, so the television is looked up when that is called, not when the remote is
    /// set up.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Action<Piece>> All = new Dictionary<string, Action<Piece>>
    {
        // Things that dolls take
        ["floor1/decanter"] = piece => piece.Thing(ActivityType.DECANTER).Node.Add<DecanterPanel>(),
        ["floor1/drink-bottle"] = Thing(ActivityType.DRINK_BOTTLE),
        ["floor1/magazine"] = Thing(ActivityType.MAGAZINE),
        ["floor1/fan"] = Thing(ActivityType.FAN),
        ["floor1/powder"] = Thing(ActivityType.POWDER),
        ["floor1/perfume"] = Thing(ActivityType.PERFUME),
        ["floor1/crema"] = Thing(ActivityType.CREMA),
        ["floor1/handbag"] = piece => piece.Thing(ActivityType.BACKGROUND_ITEM).Held = (new(-0.2f, 0), -8),
        ["floor1/towel-folded"] = Thing(ActivityType.TOWEL),
        ["floor1/brush"] = Thing(ActivityType.BRUSH),
        ["floor1/vacuum-cleaner"] = Thing(ActivityType.VACUUM_CLEANER),
        ["floor1/dryer"] = Thing(ActivityType.DRYER),
        ["floor1/shampoo"] = Thing(ActivityType.SHAMPOO),
        ["floor1/color-bottle"] = Thing(ActivityType.COLOR_BOTTLE),
        ["floor1/hairbrush"] = Thing(ActivityType.HAIRBRUSH),
        ["floor1/scissors"] = Thing(ActivityType.SCISSORS),
        ["floor1/curling-iron"] = Thing(ActivityType.CURLING_IRON),
        ["floor1/glasses"] = Thing(ActivityType.GLASSES),
        ["floor1/twisted"] = Thing(ActivityType.TWISTED),
        ["floor1/meter"] = Thing(ActivityType.METER),
        ["floor1/remote-tv"] = piece =>
            piece.Thing(ActivityType.REMOTE_TV, controls: () => piece.Node.Scene!.Root.GetBelow<TVController>()),
        ["floor1/hanger-dress"] = piece => piece.Touchable().Add(new HangerDressActivity { CabinetType = piece.Cabinet }),

        // Furniture from which things are taken
        ["floor1/barber-trolley"] = Holds(("floor1/hairbrush", 68, 45), ("floor1/scissors", 122, 48), ("floor1/curling-iron", 176, 45),
            ("floor1/towel-folded", 125, 165), ("floor1/shampoo-2", 88, 262), ("floor1/shampoo", 166, 262)),
        ["floor1/make-up-shelf"] = Holds(("floor1/perfume", 62, 70), ("floor1/powder", 165, 66), ("floor1/perfume-2", 268, 70),
            ("floor1/powder", 62, 180), ("floor1/crema", 165, 186), ("floor1/perfume-3", 268, 180)),
        ["floor1/nails-stand"] = Holds(("floor1/bubbles-1", 68, 78), ("floor1/bubbles-2", 120, 78), ("floor1/bubbles-4", 172, 78),
            ("floor1/towel-folded", 120, 165)),

        ["floor1/create-accessory-shelf"] = Answers("sparkle", Effects.Stars)
            + Holds(("floor1/handbag-1", 99, 250), ("floor1/handbag-2", 215, 250), ("floor1/handbag-3", 331, 250)),

        // Tools for drawing
        ["floor1/chalk"] = piece => Draws(piece, ActivityType.CHALK, new(26, -31), "floor1/blackboard", "board", Color.White),
        ["floor1/lipstick"] = piece => Draws(piece, ActivityType.LIPSTICK, new(0, -54), "floor1/mirror", "glass", Color.Hex("#FF4F81")),

        // Seats
        ["floor1/chair"] = Seats(TakerType.CHAIR),
        ["room/stool"] = Seats(TakerType.CHAIR),
        ["room/armchair-back"] = LeadsTo([.. SalonLayout.Rooms.OrderBy(room => room.Middle).Select(room => (room.Cabinet, room.Icon))]),
        ["room/sofa-back"] = Seats(TakerType.SOFT_CHAIR),
        ["floor1/soft-chair"] = Seats(TakerType.SOFT_CHAIR),
        ["floor1/bath-chair-back"] = FootBath,
        ["floor1/dryer-chair-back"] = DryerChair,

        // Places where a game begins
        ["room/manicure-chair"] = Entry(TakerType.ENTRY_CHAIR, "Prepare"),
        ["floor1/entry-chair-make-up-back"] = Entry(TakerType.ENTRY_CHAIR, "Makeup"),
        ["floor1/entry-chair-create-cloth-back"] = Entry(TakerType.ENTRY_CHAIR, "CreateCloth"),
        ["floor1/entry-chair-create-accessory-back"] = Entry(TakerType.ENTRY_CHAIR, "AccessorySelectType"),
        ["floor1/entry-stand"] = Entry(TakerType.ENTRY_STAND, "FittingScene") + WithCabin,
        ["room/wash-chair-back"] = WashChair,

        // Things that are switched on and off
        ["floor1/lamp-on"] = piece =>
            piece.Touchable().Add(new Fixture { On = "floor1/lamp-on", Off = "floor1/lamp-off", StartsOn = true }),
        ["room/floor-lamp"] = piece => piece.Touchable().Add(new Fixture
        {
            Shown = [Stretch.Glow(piece.Node, piece.Point("light"), new(0.75f, 0.6f))], StartsOn = true,
        }),
        ["floor1/kettle-off"] = piece => piece.Touchable().Add(new Fixture
        {
            On = "floor1/kettle-on", Off = "floor1/kettle-off", Seconds = 5,
            Sound = "sfx_turn_on_kettle", IsSoundLoop = true, Effects = [piece.Effect("hold", Effects.Steam with { StartsFull = false })],
        }),
        ["floor1/tv"] = Television,
        ["floor1/wind"] = piece => piece.Touchable().Add(new Fixture
        {
            ActivityType = ActivityType.WIND, CabinetType = piece.Cabinet, WishActivityType = WishActivityType.HOT, Sound = "sfx_dryer",
            IsSoundLoop = true,
            Motions = [.. piece.Parts("floor1/wind-blades").Select(Spin)],
        }),
        ["floor1/sewing-machine"] = piece => piece.Touchable().Add(new Fixture
        {
            Sound = "machine-hum", IsSoundLoop = true,
            Motions = [.. piece.Parts("floor1/sewing-machine-wheel").Select(Spin),
                .. piece.Parts("floor1/sewing-machine-needle").Select(Stitch)],
        }),
        ["floor1/drawer-open"] = Door,
        ["floor1/drawer-closed"] = Door,
        ["floor1/shelf-door-open"] = ShelfDoor,
        ["floor1/shelf-door-closed"] = ShelfDoor,
        ["floor1/fitting-room-curtain-open"] = Door,
        ["floor1/fitting-room-curtain-closed"] = Door,
        ["floor1/mirror"] = MainMirror,
        ["floor1/balls-automat"] = piece =>
            piece.Touchable().Add(new BallsAutomatActivity { Knob = piece.Parts("floor1/balls-automat-knob").FirstOrDefault() }),
        ["floor1/coffee-machine"] = DrinksMachine,

        // Things that answer to a touch
        ["room/ceiling-light"] = piece => Answer(piece, "glass").Switched += _ => piece.Node.Get<Swings>()?.Push(),
        ["room/plant"] = piece => Answer(piece, "cloth").Switched += _ => piece.Node.Get<SwayWhenBrushed>()?.Brush(600),
        ["floor1/bell"] = Answers("bell"),
        ["floor1/photo-camera"] = Answers("sfx_camera", Effects.Stars),
        ["floor1/flowers"] = Answers("cloth", Effects.Confetti with { Pictures = ["effects/petal"], Burst = 10, Speed = (1, 2.5f) }),
        ["floor1/make-up-lipstick"] = Answers("boing", Effects.Hearts),
        ["floor1/create-cloth-dummy"] = Answers("boing"),
        ["floor1/nails-picture"] = Answers("sparkle", Effects.Stars),
        ["room/window"] = Answers("whoosh", breeze),
        ["room/coffee-counter"] = Answers("steam", Effects.Steam with { Loops = false, StartsFull = false, Seconds = 1.2f, Rate = 14 }),
        ["floor1/barber-pole"] = TurningPole,
        ["floor1/barber-mirror"] = Answers("sparkle", Effects.Stars),
        ["floor1/fitting-mirror"] = FittingMirror,
        ["floor1/nails-shelf"] = Answers("glass", Effects.Stars),
        ["floor1/create-cloth-shelf"] = Answers("cloth", Effects.Stars),
        ["floor1/create-accessory-table"] = Answers("sparkle", Effects.Stars),
        ["floor1/reception-desk"] = Answers("tap", Effects.Hearts),

        // The waste bin and the doors
        ["floor1/trash-reception"] = piece => piece.Touchable().Add(new TrashTaker
        {
            TakerType = TakerType.TRASH_RECEPTION, HitIndexDrop = 1, IsForAvatarUsed = false, CabinetType = piece.Cabinet,
            activitiesNotReplacable = [],
            activitiesTypes = [ActivityType.CUP_COFFE, ActivityType.DRINK_GLASS, ActivityType.DRINK_BOTTLE, ActivityType.GARBAGE],
            Garbage = piece.Put("floor1/trash-reception-full", "foot"),
        }),
        ["floor1/doors"] = AutomaticDoors,
    };
}
