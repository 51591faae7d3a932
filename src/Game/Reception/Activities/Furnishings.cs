using Game.Kit;
using Game.Reception.Activities.Fixtures;
using Game.Reception.Activities.Items;
using Game.Reception.Activities.Places;
using Game.Reception.Halls;
using Game.Reception.Hub;
using Game.Reception.Visitors;

namespace Game.Reception.Activities;

/// <summary>
/// What the pictures of a hall do. Scenes only put pictures in place and call <see cref="BringToLife"/>; a new thing is a new entry here,
/// or in a table of its floor's own.
/// </summary>
public static partial class Furnishings
{
    /// <summary>Things to take, see <see cref="ItemKinds"/>.</summary>
    static readonly Dictionary<string, ActivityType> things = new()
    {
        ["floor1/cookie"] = ActivityType.COOKIE,
        ["floor1/cup-coffe"] = ActivityType.CUP_COFFE,
        ["floor1/decanter"] = ActivityType.DECANTER,
        ["floor1/drink-glass"] = ActivityType.DRINK_GLASS,
        ["floor1/drink-bottle"] = ActivityType.DRINK_BOTTLE,
        ["floor1/magazine"] = ActivityType.MAGAZINE,
        ["floor1/fan"] = ActivityType.FAN,
        ["floor1/powder"] = ActivityType.POWDER,
        ["floor1/perfume"] = ActivityType.PERFUME,
        ["floor1/crema"] = ActivityType.CREMA,
        ["floor1/bubbles"] = ActivityType.BUBBLES,
        ["floor1/garbage"] = ActivityType.GARBAGE,
        ["floor1/towel-folded"] = ActivityType.TOWEL,
        ["floor1/brush"] = ActivityType.BRUSH,
        ["floor1/vacuum-cleaner"] = ActivityType.VACUUM_CLEANER,
        ["floor1/dryer"] = ActivityType.DRYER,
        ["floor1/shampoo"] = ActivityType.SHAMPOO,
        ["floor1/color-bottle"] = ActivityType.COLOR_BOTTLE,
        ["floor1/hairbrush"] = ActivityType.HAIRBRUSH,
        ["floor1/scissors"] = ActivityType.SCISSORS,
        ["floor1/curling-iron"] = ActivityType.CURLING_IRON,
        ["floor1/glasses"] = ActivityType.GLASSES,
        ["floor1/twisted"] = ActivityType.TWISTED,
        ["floor1/meter"] = ActivityType.METER,
    };

    static readonly Dictionary<string, Action<Piece>> pieces = new()
    {
        ["floor1/cake"] = piece => piece.Thing(ActivityType.COOKIE, id: 1),
        ["floor1/remote-tv"] = piece => piece.Thing(ActivityType.REMOTE_TV, controls: () => piece.Node.Scene!.Root.GetBelow<TVController>()),
        ["floor1/hanger-dress"] = piece => piece.Touchable().Add(new HangerDressActivity { CabinetType = piece.Cabinet }),

        // To take things from
        ["floor1/barber-trolley"] = Holds(("floor1/hairbrush", 68, 45), ("floor1/scissors", 122, 48), ("floor1/curling-iron", 176, 45), ("floor1/towel-folded", 125, 165), ("floor1/shampoo", 88, 262), ("floor1/shampoo", 166, 262)),
        ["floor1/make-up-shelf"] = Holds(("floor1/perfume", 62, 70), ("floor1/powder", 165, 66), ("floor1/perfume", 268, 70), ("floor1/powder", 62, 180), ("floor1/crema", 165, 186), ("floor1/perfume", 268, 180)),
        ["floor1/nails-stand"] = Holds(("floor1/bubbles-1", 68, 78), ("floor1/bubbles-2", 120, 78), ("floor1/bubbles-4", 172, 78), ("floor1/towel-folded", 120, 165)),

        // To draw with
        ["floor1/chalk"] = piece => Draws(piece, ActivityType.CHALK, new(26, -31), "floor1/blackboard", "board", Color.White),
        ["floor1/lipstick"] = piece => Draws(piece, ActivityType.LIPSTICK, new(0, -54), "floor1/mirror", "glass", Color.Hex("#FF4F81")),

        // To sit on
        ["floor1/chair"] = Seats(TakerType.CHAIR),
        ["room/stool"] = piece =>
        {
            if (piece.Cabinet != CabinetType.NAILS) Seats(TakerType.CHAIR)(piece); // there it is the master's own
        },
        ["room/armchair-back"] = Seats(TakerType.ARMCHAIR),
        ["room/sofa-back"] = Seats(TakerType.SOFT_CHAIR),
        ["floor1/soft-chair"] = Seats(TakerType.SOFT_CHAIR),
        ["floor1/bath-chair-back"] = FootBath,
        ["floor1/dryer-chair-back"] = DryerChair,

        // To begin a game at
        ["room/manicure-chair"] = Entry(TakerType.ENTRY_CHAIR, WishTakerType.NAILS),
        ["floor1/entry-chair-make-up-back"] = Entry(TakerType.ENTRY_CHAIR, WishTakerType.MAKE_UP),
        ["floor1/entry-chair-create-cloth-back"] = Entry(TakerType.ENTRY_CHAIR, WishTakerType.CREATE_DRESS),
        ["floor1/entry-chair-create-accessory-back"] = Entry(TakerType.ENTRY_CHAIR, WishTakerType.CREATE_ACCESSORY),
        ["floor1/entry-stand"] = Entry(TakerType.ENTRY_STAND, WishTakerType.FITTING),
        ["room/wash-chair-back"] = WashChair,

        // To switch on and off
        ["floor1/lamp-on"] = piece => piece.Touchable().Add(new Fixture { On = "floor1/lamp-on", Off = "floor1/lamp-off", StartsOn = true }),
        ["floor1/kettle-off"] = piece => piece.Touchable().Add(new Fixture
        {
            On = "floor1/kettle-on", Off = "floor1/kettle-off", Seconds = 5,
            Sound = "sfx_turn_on_kettle", IsSoundLoop = true, Effects = [piece.Effect("hold", Effects.Steam with { StartsFull = false })],
        }),
        ["floor1/tv"] = Television,
        ["floor1/wind"] = piece => piece.Touchable().Add(new Fixture
        {
            ActivityType = ActivityType.WIND, CabinetType = piece.Cabinet, WishActivityType = WishActivityType.HOT, Sound = "sfx_dryer", IsSoundLoop = true,
            Motions = [.. piece.Parts("floor1/wind-blades").Select(Spin)],
        }),
        ["floor1/sewing-machine"] = piece => piece.Touchable().Add(new Fixture
        {
            Sound = "machine-hum", IsSoundLoop = true,
            Motions = [.. piece.Parts("floor1/sewing-machine-wheel").Select(Spin), .. piece.Parts("floor1/sewing-machine-needle").Select(Stitch)],
        }),
        ["floor1/drawer-open"] = Door,
        ["floor1/drawer-closed"] = Door,
        ["floor1/shelf-door-open"] = Door,
        ["floor1/shelf-door-closed"] = Door,
        ["floor1/fitting-room-curtain-open"] = Door,
        ["floor1/fitting-room-curtain-closed"] = Door,
        ["floor1/mirror"] = MainMirror,
        ["room/ceiling-light"] = piece => Answer(piece, "glass").Switched += _ => piece.Node.Get<Swings>()?.Push(),
        ["room/plant"] = piece => Answer(piece, "cloth").Switched += _ => piece.Node.Get<SwayWhenBrushed>()?.Brush(600),
        ["floor1/bell"] = Answers("bell"),
        ["floor1/photo-camera"] = Answers("sfx_camera", Effects.Stars),
        ["floor1/flowers"] = Answers("cloth", Effects.Confetti with { Pictures = ["effects/petal"], Burst = 10, Speed = (1, 2.5f) }),
        ["floor1/make-up-lipstick"] = Answers("boing", Effects.Hearts),
        ["floor1/create-cloth-dummy"] = Answers("boing"),
        ["floor1/nails-picture"] = Answers("sparkle", Effects.Stars),
        ["floor1/balls-automat"] = piece => piece.Touchable().Add(new BallsAutomatActivity { Knob = piece.Parts("floor1/balls-automat-knob").FirstOrDefault() }),
        ["floor1/coffee-machine"] = DrinksMachine,

        // To throw away, and to go through
        ["floor1/trash"] = piece => piece.Touchable().Add(new TrashTaker
        {
            TakerType = TakerType.TRASH, HitIndexDrop = 1, IsForAvatarUsed = false, CabinetType = piece.Cabinet, activitiesTypes = [ActivityType.GARBAGE], activitiesNotReplacable = [],
            Garbage = piece.Put("floor1/trash-garbage", "inside"), Lid = piece.Put("floor1/trash-lid", "lid", 2), Flies = piece.Effect("lid", Flies),
        }),
        ["floor1/trash-reception"] = piece => piece.Touchable().Add(new TrashTaker
        {
            TakerType = TakerType.TRASH_RECEPTION, HitIndexDrop = 1, IsForAvatarUsed = false, CabinetType = piece.Cabinet, activitiesNotReplacable = [],
            activitiesTypes = [ActivityType.CUP_COFFE, ActivityType.DRINK_GLASS, ActivityType.DRINK_BOTTLE, ActivityType.GARBAGE],
            Garbage = piece.Put("floor1/trash-reception-full", "foot"),
        }),
        ["floor1/doors"] = AutomaticDoors,
    };

    /// <summary>Everything below the node whose picture is known can be used from now on.</summary>
    /// <param name="cabinet">To which part of the floor it belongs.</param>
    /// <param name="more">For the pictures of this floor only. Numbers at the end of a picture's name are left out.</param>
    public static void BringToLife(Node part, CabinetType cabinet, IReadOnlyDictionary<string, Action<Piece>>? more = null)
    {
        foreach (var sprite in part.AllBelow<Sprite>().ToArray())
        {
            if (sprite.Picture?.Name is not { } name) continue;
            var (kind, piece) = (KindOf(name), new Piece(sprite.Node, sprite, cabinet));
            if (things.TryGetValue(kind, out var thing)) piece.Thing(thing);
            else (more?.GetValueOrDefault(kind) ?? pieces.GetValueOrDefault(kind))?.Invoke(piece);
        }
    }

    static string KindOf(string picture) =>
        picture.TrimEnd("0123456789".ToCharArray()) is var kind && kind != picture ? kind.TrimEnd('-') : picture;
}
