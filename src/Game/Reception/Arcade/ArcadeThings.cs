/*
 * Maps the names of pictures to actions that turn a piece showing such a picture into something
 * dolls or taps can use. ArcadeHall hands the table to Furnishings.BringToLife after a room has
 * been furnished, so an action can rely on the nodes, names and icons that the room's Build has
 * already set. The table begins as a copy of GymThings.All, gains the entries written here, and is
 * completed by the static constructor. Simple entries come from the helpers of Furnishings, while
 * the methods below assemble pieces that have parts of their own.
 */
using Game.Reception.Activities;
using Game.Reception.Activities.Fixtures;
using Game.Reception.Activities.Places;
using Game.Reception.Halls;
using static Game.Reception.Activities.Furnishings;

namespace Game.Reception.Arcade;

/// <summary>What the pictures of this floor do, besides the games and the machines of the gym.</summary>
static class ArcadeThings
{
    /// <summary>
    /// Bare picture names, to which the constructor adds the folder and, for neon, the state. An
    /// icon or sign that rooms hang up but that is missing here gets no entry from those loops.
    /// </summary>
    static readonly string[]
        fruit = ["red-apple", "banana", "pineapple", "strawberry", "watermelon", "grapes", "kiwi-fruit", "lemon",
            "sandwich", "green-salad"],
        prizes = ["teddy-bear", "trophy", "balloon", "wrapped-gift", "crown", "bear"],
        neon = ["bolt", "drink", "dumbbell", "gamepad", "heart", "note", "smile", "star"];

    /// <summary>
    /// Entries are set through the indexer, so a key that GymThings.All also has is replaced
    /// instead of causing an exception. The bar stools share one key; the name of the node decides
    /// which of them becomes the first stool, so FreshBar must set that name before the table is
    /// applied.
    /// </summary>
    public static readonly Dictionary<string, Action<Piece>> All = new(GymThings.All)
    {
        // Seats
        ["floor2/game-room-armchair-back"] = LeadsTo((CabinetType.GAME_ROOM, "video-game"), (CabinetType.FRESH_BAR, "tropical-drink")),
        ["floor2/sofa-back"] = Seats(TakerType.SOFT_CHAIR),
        ["floor2/fresh-bar-chair"] = piece => (piece.Node.Name == FreshBar.FirstStool ? FirstStool : Seats(TakerType.CHAIR))(piece),

        // Drinks and food
        ["floor2/drink-fresh"] = Thing(ActivityType.DRINK_FRESH),
        ["floor2/drink-packs"] = Thing(ActivityType.DRINK_PACKS),
        ["floor1/drink-bottle"] = Thing(ActivityType.BOTTLE),
        ["floor2/drink-soda"] = Thing(ActivityType.DRINK_SODA),
        ["icons/cookie"] = Thing(ActivityType.COOKIE),
        ["icons/shortcake"] = Thing(ActivityType.FOOD),

        // Things that are switched on and off
        ["floor2/blender"] = Blender,
        ["floor2/fresh-bar-fridge"] = Fridge,
        ["floor2/lamp-on"] = piece => piece.Touchable(new(1.4f, 1.4f), new(0, -2.4f)).Add(new Fixture
        {
            On = "floor2/lamp-on", Off = "floor2/lamp-off", StartsOn = true,
            Shown = [Stretch.Glow(piece.Node, piece.Point("light"), new(1.1f, 0.9f))],
        }),
        ["floor2/ceiling-light-on"] = piece => piece.Touchable(new(2.2f, 1.7f), new(0, -0.9f)).Add(new Fixture
        {
            On = "floor2/ceiling-light-on", Off = "floor2/ceiling-light-off", StartsOn = true,
            Shown = piece.Parts("floor2/light-"),
        }),

        // Things that answer to a touch
        ["floor2/mirror-ball"] = Answers("sparkle", Effects.Stars),
        ["floor2/loudspeaker"] = Answers("pop-1", Effects.Notes with { Loops = false, StartsFull = false, Burst = 5 }),
        ["floor2/prize-shelf"] = Answers("tick"),
        ["floor2/fresh-bar-menu"] = Menu,
        ["floor2/fresh-bar-shelf"] = Answers("glass"),
        ["floor2/game-room-sign"] = Answers("right", Effects.Stars),
        ["floor2/fresh-bar-sign"] = Answers("drink", Effects.Stars),
        ["floor2/gym-sign"] = Answers("whistle", Effects.Stars),
    };

    /// <summary>
    /// Runs after the field initializers, so the lists of names and All already exist here.
    /// </summary>
    static ArcadeThings()
    {
        foreach (var name in fruit) All[$"icons/{name}"] = Thing(ActivityType.FOOD);
        foreach (var name in prizes) All[$"icons/{name}"] = Answers("boing", Effects.Hearts with { Rate = 0, Burst = 4 });
        // Both states of a sign share one action, which reads from the picture's name whether the
        // sign starts lit.
        foreach (var name in neon) All[$"floor2/neon-{name}-on"] = All[$"floor2/neon-{name}-off"] = Neon;
    }

    /// <summary>
    /// Takes the sign's two pictures and its first state from the picture it was hung with, so that
    /// picture must be set and its name must end in -on or -off.
    /// </summary>
    static void Neon(Piece piece)
    {
        var name = piece.Sprite.Picture!.Name;
        // Cuts the name at its last hyphen: a name ending in neon-bolt-off leaves neon-bolt, and
        // the sign starts dark because the name doesn't end in -on.
        var stem = name[..name.LastIndexOf('-')];
        piece.Node.Add(new Flickers());
        piece.Touchable(new(1.5f, 1.5f)).Add(new Fixture
        {
            On = stem + "-on", Off = stem + "-off", StartsOn = name.EndsWith("-on", StringComparison.Ordinal), Sound = "tick",
        });
    }

    /// <summary>Makes the piece the stool on which a doll begins to prepare something with the seller.</summary>
    static void FirstStool(Piece piece) => piece.Places(seat => new SalesCounter(piece.Node.Parent!.GetBelow<Seller>()!)
    {
        TakerType = TakerType.ENTRY_CHAIR, WishTakerType = WishTakerType.FRESH_BAR, CabinetType = piece.Cabinet, HitIndexDrop = 1,
        Hint = seat.AddHint(), Cushion = piece.Node,
    });

    /// <summary>Makes the piece the bar's menu, which shows only pictures of what there is.</summary>
    static void Menu(Piece piece)
    {
        // The position in this list is also the index of the point in "dishes", so reordering the
        // names moves the pictures on the menu.
        string[] dishes = ["tropical-drink", "green-salad", "sandwich", "cup-with-straw", "shortcake", "cookie"];
        for (var i = 0; i < dishes.Length; i++) piece.Put($"icons/{dishes[i]}", "dishes", 1, i, 2).Require<Sprite>().Pivot = new(16, 30.5f);
        Answers("page-turn")(piece);
    }

    /// <summary>Makes the piece the blender, which mixes another juice each time.</summary>
    static void Blender(Piece piece)
    {
        const float halfTurn = -45;
        var (juice, mix) = (piece.Put("floor2/blender-juice", "mix").Require<Sprite>(),
            piece.Put("floor2/blender-mix-1", "mix").Require<Sprite>());
        // The strip runs on the mix alone; the fixture below shows that node while the blender
        // works and hides the still juice meanwhile.
        mix.Node.Add(new PictureStrip("floor2/blender-mix", 3, 0.09f));
        piece.Put("floor2/blender-glass", "mix", 2);
        var knob = piece.Put("floor2/blender-switch", "switch", 3);
        // Captured by the handler below, so a blender keeps its own count between runs.
        var turn = 0;
        // Starts with the last colour, Orange, because the first run takes index 0, Pink, and so
        // visibly changes the juice.
        juice.Tint = ArcadeColors.All[^1];
        piece.Touchable().Add(new Fixture
        {
            Sound = "blender", IsSoundLoop = true, Seconds = 4,
            Shown = [mix.Node], Hidden = [juice.Node], Motions = [() => piece.Node.Shake(0.02f, 4, 40)],
        }).Switched += on =>
        {
            knob.TurnTo(on ? halfTurn : 0, 0.2f);
            // Six runs go from Pink to Orange, and the seventh has index 6 % 6 = 0, Pink again.
            // Juice and mix are tinted together, so the juice that reappears after mixing has the
            // colour that was just mixed.
            if (on) juice.Tint = mix.Tint = ArcadeColors.All[turn++ % ArcadeColors.All.Length];
        };
    }

    /// <summary>Makes the piece the fridge, from which food can be taken while its door is open.</summary>
    static void Fridge(Piece piece)
    {
        // Finds the icons that FreshBar has laid into the fridge. Select is lazy, so ToArray makes
        // them things exactly once, here, and not again whenever the contents are read.
        var food = piece.Parts("icons/").Select(node => node.AsPiece(piece.Cabinet).Thing(ActivityType.FOOD)).ToArray();
        // The door is a piece of its own, so the touch area and the change of pictures belong to
        // it and not to the body of the fridge.
        piece.Put("floor2/fridge-door-closed", "door", 8).AsPiece(piece.Cabinet).Touchable().Add(new Fixture
        {
            On = "floor2/fridge-door-open", Off = "floor2/fridge-door-closed", Sound = "freezer-door", Contents = food,
        });
    }
}
