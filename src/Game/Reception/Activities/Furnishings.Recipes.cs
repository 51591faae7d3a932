/*
 * Builds the behaviour of furniture from pictures placed in a scene. A recipe takes a Piece,
 * sometimes after a few settings, and BringToLife picks one by the picture's name and runs it. The
 * recipe hangs places, fixtures, colliders and further pictures on the piece; from then on these,
 * their Switched events and the tween functions at the end do the work. Some recipes search the
 * piece's parent for other pictures by name, so those must already hang there.
 */
using Game.Kit;
using Game.Reception.Activities.Fixtures;
using Game.Reception.Activities.Items;
using Game.Reception.Activities.Places;
using Game.Reception.Halls;
using Game.Reception.Visitors;

namespace Game.Reception.Activities;

// How the furniture of the table is made that takes more than a line.
public static partial class Furnishings
{
    static readonly Color[] bathColors = [Color.Hex("#FF9CC8"), Color.Hex("#FFE08A"), Color.Hex("#7FE0D2"), Color.Hex("#B6A6FF")];

    static ParticleEffect Flies => new("effects/dot")
    {
        Rate = 2, Loops = true, Life = (1.5f, 2.5f), Source = ParticleSource.Ellipse, Area = new(1.2f, 0.6f), Speed = (0.3f, 0.9f), Size = 0.16f,
        Colors = [Color.Hex("#4A3B5C")], SizeOverLife = [0, 1, 1, 0],
    };

    /// <summary>Seats on which dolls rest; who wishes to sit may take any of them. On a flipped one they look to the left.</summary>
    public static Action<Piece> Seats(TakerType type, WishTakerType wish = WishTakerType.SIT) => piece => piece.Places(seat => new Place
    {
        TakerType = type, WishTakerType = wish, CabinetType = piece.Cabinet, InActivityPosition = seat.On, NearActivityPosition = seat.Near, Cushion = piece.Node,
        IsToRightRoation = !piece.Sprite.FlipX,
    });

    /// <summary>The place of a cabinet's guest. A hint hops over it while it is free.</summary>
    public static Action<Piece> Entry(TakerType type, WishTakerType wish) => piece => piece.Places(seat => new Place
    {
        TakerType = type, WishTakerType = wish, CabinetType = piece.Cabinet, InActivityPosition = seat.On, NearActivityPosition = seat.Near,
        HitIndexDrop = 1, Hint = seat.AddHint(),
    });

    /// <summary>
    /// Water takes the sprites of both water and foam, water first, whereas only the foam nodes are
    /// shown and bobbed. Both lists are read before Places runs, so its seats share the same nodes.
    /// </summary>
    static void FootBath(Piece piece)
    {
        var (water, foam) = (piece.Parts("floor1/bath-chair-water"), piece.Parts("floor1/bath-chair-foam"));
        piece.Places(seat => new BathTaker
        {
            TakerType = TakerType.BATH_CHAIR, WishTakerType = WishTakerType.FOOT_BATH, CabinetType = piece.Cabinet, InActivityPosition = seat.On, NearActivityPosition = seat.Near,
            Water = [.. water.Concat(foam).Select(node => node.Require<Sprite>())], Colors = bathColors, Shown = foam, Motions = [.. foam.Select(Bob)],
            Effects = [piece.Effect("water", Effects.Bubbles with { StartsFull = false, Area = new(1.2f, 0.1f), Size = (0.15f, 0.45f) }, Depth.Seated + 5)],
            Sound = "sfx_chair_with_footbath",
        });
    }

    static void DryerChair(Piece piece) => piece.Places(seat => new Place
    {
        TakerType = TakerType.DRYER_CHAIR, WishTakerType = WishTakerType.SIT, CabinetType = piece.Cabinet, InActivityPosition = seat.On, NearActivityPosition = seat.Near,
        Shown = piece.Parts("floor1/dryer-chair-wind"), Motions = [.. piece.Parts("floor1/dryer-chair-wind").Select(Bob)], Sound = "sfx_dryer", SoundVolume = 0.5f,
    });

    static void WashChair(Piece piece)
    {
        // The order counts: faucets, water and taps all run from side -1 to side 1, so one index
        // means the same faucet in each.
        Node[] faucets = [Faucet(-1), Faucet(1)];
        // ToArray makes Put run once, now; a lazy query would put new water at each pass over it.
        var water = faucets.Select(faucet => faucet.AsPiece(piece.Cabinet).Put("floor1/faucet-water", "water", scale: 0.4f)).ToArray();
        Fixture[] taps = [.. faucets.Select(faucet => faucet.AsPiece(piece.Cabinet).Touchable(new(1, 1)).Add(new Fixture()))];
        piece.Places(seat => new WashChairTaker
        {
            TakerType = TakerType.WASH_CHAIR, WishTakerType = WishTakerType.BARBER, CabinetType = piece.Cabinet, InActivityPosition = seat.On, NearActivityPosition = seat.Near,
            HitIndexDrop = 1, Hint = seat.AddHint(), Faucets = taps, Water = water,
        });

        // Both stand on its rim and turn inwards.
        Node Faucet(int side)
        {
            var node = piece.Put("floor1/faucet", "head", scale: 0.75f);
            node.Position += new Vector2(side * 0.66f, 0.3f);
            // Side -1 shifts X by -0.66 and leaves the scale as it is; side 1 shifts it by 0.66
            // and turns the X scale negative, which mirrors the picture.
            node.Scale *= new Vector2(-side, 1);
            return node;
        }
    }

    /// <summary>Something with two pictures, "-open" and "-closed".</summary>
    public static void Door(Piece piece)
    {
        var name = piece.Sprite.Picture!.Name;
        // The name needs a hyphen, or the slice throws. The last one counts: "hall-door-open"
        // gives the stem "hall-door".
        var stem = name[..name.LastIndexOf('-')];
        piece.Touchable().Add(new Fixture { On = stem + "-open", Off = stem + "-closed", StartsOn = name.EndsWith("-open", StringComparison.Ordinal), Sound = "door" });
    }

    /// <summary>Something that only answers: with a bounce, a sound and a few sparks.</summary>
    public static Action<Piece> Answers(string sound, ParticleEffect? effect = null) => piece =>
    {
        var answer = Answer(piece, sound);
        // The handler ignores the new state, so sparks come at each switch, on or off. The centre
        // is read only then, so they follow a piece that has moved.
        if (effect != null) answer.Switched += _ => Particles.Show(effect, piece.Sprite.WorldBounds.Center, order: piece.Sprite.SortingOrder + 8);
    };

    /// <summary>A ball: it hops and rolls.</summary>
    public static void Bounces(Piece piece) =>
        Answer(piece, "boing").Switched += _ =>
        {
            piece.Node.JumpTo(piece.Node.Position, 1.6f, 2, 1);
            piece.Node.TurnBy(360, 1);
        };

    /// <summary>Something that only answers, in its own way.</summary>
    public static Fixture Answer(Piece piece, string sound) =>
        piece.Touchable().Add(new Fixture { Sound = sound });

    /// <summary>Things that are drawn on the furniture. Who takes one holds another like it; there are always more.</summary>
    /// <param name="held">Each with the middle of its picture.</param>
    public static Action<Piece> Holds(params (string Thing, float X, float Y)[] held) => piece =>
    {
        foreach (var (thing, x, y) in held)
        {
            // The node is named after the last part of the path: "floor1/cookie" gives "cookie".
            // Without a slash the slice starts at -1 + 1 = 0 and keeps the whole name.
            var node = piece.Node.Add(thing[(thing.LastIndexOf('/') + 1)..], piece.ToLocal(new(x, y)));
            node.Scale = new(0.6f);
            var sprite = node.Add(new Sprite(thing, piece.Sprite.SortingOrder + 1));
            // KindOf drops a number at the end, so "floor1/cup-coffe-1" looks up
            // "floor1/cup-coffe"; things needs an entry for the result.
            new Piece(node, sprite, piece.Cabinet).Thing(things[KindOf(thing)], isOneOfMany: true);
        }
    };

    /// <param name="end">The end that draws, in pixels from the middle of the tool.</param>
    static void Draws(Piece piece, ActivityType tool, Vector2 end, string board, string area, Color color)
    {
        // This comes before the search for the board, so the tool is a thing even where no such
        // board hangs below the same parent.
        var thing = piece.Thing(tool);
        if (piece.Node.Parent!.AllBelow<Sprite>().FirstOrDefault(sprite => sprite.Picture?.Name == board) is not { } found) return;
        var on = found.Node.AsPiece(piece.Cabinet);
        var place = ArtPoints.Area(board, area);
        var surface = found.Node.Add("Surface", on.ToLocal(place.Center));
        // Hold point and end are both pixels of the tool's picture, so they are added before the
        // tool's own ToLocal converts them. Dividing by 100 turns pixels into units: an area of
        // 300 by 200 gets a mask of 3 by 2.
        found.Node.Add(new DrawingBoard { Tool = thing, WritingEnd = piece.ToLocal(ArtPoints.One(piece.Sprite.Picture!.Name, "hold") + end), Color = color, Area = surface.Add(Mask.Rectangle(place.Size / 100)), SortingOrder = found.SortingOrder + 1 });
    }

    static void Television(Piece piece)
    {
        // This is a corner of the screen, not its middle, and fits the zero pivot of the pictures
        // below. Change both together.
        var screen = piece.ToLocal(ArtPoints.Area("floor1/tv", "screen").Min);
        Node Picture(int number)
        {
            var node = piece.Node.Add($"Picture {number}", screen);
            node.Add(new Sprite($"floor1/tv-picture-{number}", piece.Sprite.SortingOrder + 1) { Pivot = Vector2.Zero });
            return node;
        }
        piece.Touchable().Add(new TVController
        {
            ActivityType = ActivityType.TV, CabinetType = piece.Cabinet, WishActivityType = WishActivityType.TV, IsForAvatarUsed = false,
            pictures = [.. Enumerable.Range(1, 4).Select(Picture)], indic = piece.Put("floor1/tv-light", "light"),
        });
    }

    /// <summary>Its lamps go on one after the other, the glow last.</summary>
    static void MainMirror(Piece piece)
    {
        // The glow is found by its picture anywhere below the parent, not among the mirror's
        // parts. It is spread after the lamps because the order in Shown is the order of lighting.
        var shine = piece.Node.Parent!.AllBelow<Sprite>().Where(sprite => sprite.Picture?.Name == "floor1/mirror-shine").Select(sprite => sprite.Node);
        piece.Touchable().Add(new Fixture { Shown = [.. piece.Parts("floor1/mirror-lamp"), .. shine], Interval = 0.04f, StartsOn = true });
    }

    static void DrinksMachine(Piece piece)
    {
        CoffeButton Button(string point, int index = 0)
        {
            var node = piece.Node.Add(point, piece.Point(point, index));
            node.Add(new BoxCollider(0.56f, 0.62f) { IsTrigger = true });
            var light = node.Add("Light");
            light.Add(new Sprite("floor1/coffee-button-pressed", piece.Sprite.SortingOrder + 1));
            return node.Add(new CoffeButton { Light = light });
        }
        var cup = piece.Put("floor1/cup-coffe-1", "cup", 2, scale: 0.72f);
        cup.Add(new BoxCollider { IsTrigger = true });
        var opening = piece.Node.Add("Opening", piece.ToLocal(new(165, 380)));
        // The initializer runs before Add, so cup, mask and buttons exist when the controller
        // joins the node. Drinks[i] is the button at spot i of "buttons", from 0 to 8.
        piece.Node.Add(new CoffeGameController
        {
            Cup = cup.Add(new CoffeCupActivity { ActivityType = ActivityType.CUP_COFFE, CabinetType = piece.Cabinet, WishActivityType = WishActivityType.DRINK }),
            Opening = opening.Add(Mask.Rectangle(new(1.5f, 1.2f))),
            Drinks = [.. Enumerable.Range(0, 9).Select(index => Button("buttons", index))],
            Start = Button("start"), Sugar = Button("sugar"), Close = Button("close"),
        });
    }

    /// <summary>
    /// Leaf pairs the node of each matching sprite with its slide, -1.3 or 1.3, so the two sides
    /// part. It searches everything below the parent, so doors that should move independently need
    /// parents of their own.
    /// </summary>
    static void AutomaticDoors(Piece piece)
    {
        (Node, float)[] Leaf(string picture, float slide) =>
            [.. piece.Node.Parent!.AllBelow<Sprite>().Where(sprite => sprite.Picture?.Name == picture).Select(sprite => (sprite.Node, slide))];
        piece.Node.Add(new BoxCollider(3, 4.6f) { Offset = new(0, 1.7f), IsTrigger = true });
        var near = piece.Node.Add("Near", new(0, -0.9f));
        var doors = piece.Node.Add(new DoorsTaker
        {
            TakerType = TakerType.DOORS, CabinetType = piece.Cabinet, IsForAvatarUsed = false, InActivityPosition = near, NearActivityPosition = near,
            Leaves = [.. Leaf("floor1/doors-left", -1.3f), .. Leaf("floor1/doors-right", 1.3f)],
        });
        // The fixture has no pictures here and only hands its state on: the doors are held when it
        // goes on and let go when it goes off.
        piece.Node.Add(new Fixture { Seconds = 3 }).Switched += open => doors.IsHeld = open;
    }

    /// <summary>
    /// Each call starts a new endless tween, one turn in 0.7 seconds. Linear easing and AddUp join
    /// the turns without a stop.
    /// </summary>
    static Func<Tween> Spin(Node node) => () => node.TurnBy(-360, 0.7f).With(Ease.Linear).Loop(-1, LoopMode.AddUp);

    static Func<Tween> Stitch(Node node)
    {
        // Read once, when the function is made. Stopped at rest + 0.05 and started again, the node
        // still rises to rest + 0.12, not rest + 0.17.
        var rest = node.Y;
        return () => node.MoveYTo(rest + 0.12f, 0.09f).Loop(-1, LoopMode.BackAndForth);
    }

    static Func<Tween> Bob(Node node)
    {
        // From makes each start begin at this one reading, so swelling can't build up over
        // restarts. The factor keeps the sign: a mirrored -1 swells to -1.06.
        var rest = node.Scale;
        return () => node.ScaleTo(rest * 1.06f, 0.5f).From(rest).With(Ease.InOutSine).Loop(-1, LoopMode.BackAndForth);
    }
}
