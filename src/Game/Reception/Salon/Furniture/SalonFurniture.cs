using Game.Reception.Activities;
using Game.Reception.Activities.Fixtures;
using Game.Reception.Activities.Items;
using Game.Reception.Activities.Places;
using Game.Reception.Dolls.Wishes;
using Game.Reception.Halls;

namespace Game.Reception.Salon.Furniture;

/// <summary>Builds the pieces of the salon's furniture that take more than a line in its table.</summary>
static class SalonFurniture
{
    public static void FootBath(Piece piece)
    {
        var (water, foam) = (piece.Parts("floor1/bath-chair-water"), piece.Parts("floor1/bath-chair-foam"));
        piece.Places(_ => new BathTaker
        {
            TakerType = TakerType.BATH_CHAIR, WishTakerType = WishTakerType.FOOT_BATH, CabinetType = piece.Cabinet,
            Water = [.. water.Concat(foam).Select(node => node.Require<Sprite>())], Shown = foam, Motions = [.. foam.Select(Bob)],
            Effects = [piece.Effect("water", Effects.Bubbles with { StartsFull = false, Area = new(1.2f, 0.1f), Size = (0.15f, 0.45f) },
                FloorDepth.Seated + 5)],
            Sound = "sfx_chair_with_footbath",
        });
    }

    /// <summary>Makes the piece a chair with a dryer, which blows when somebody sits down, and at a tap.</summary>
    public static void DryerChair(Piece piece)
    {
        piece.Places(_ => new Place
        {
            TakerType = TakerType.DRYER_CHAIR, WishTakerType = WishTakerType.SIT, CabinetType = piece.Cabinet,
            Shown = piece.Parts("floor1/dryer-chair-wind"), Motions = [.. piece.Parts("floor1/dryer-chair-wind").Select(Bob)],
            Sound = "sfx_dryer", SoundVolume = 0.5f,
        });
        piece.Touchable().Add(new Fixture { Sound = "tap" }).Switched += _ => piece.Node.GetBelow<Place>()!.Toggle();
    }

    public static void WashChair(Piece piece)
    {
        Node[] faucets = [Faucet(-1), Faucet(1)];
        var water = faucets.Select(faucet => faucet.AsPiece(piece.Cabinet).Put("floor1/faucet-water", "water", scale: 0.4f)).ToArray();
        var levers = faucets.Select(faucet => faucet.AsPiece(piece.Cabinet).Put("floor1/faucet-lever", "lever")).ToArray();
        Fixture[] taps = [.. faucets.Select(faucet => faucet.AsPiece(piece.Cabinet).Touchable(new(1, 1)).Add(new Fixture()))];
        piece.Places(seat => new WashChairTaker
        {
            TakerType = TakerType.WASH_CHAIR, WishTakerType = WishTakerType.BARBER, CabinetType = piece.Cabinet,
            HitIndexDrop = 1, Hint = seat.AddHint(), Faucets = taps, Levers = levers, Water = water,
        });

        // Both faucets stand on the basin's rim and turn inwards.
        Node Faucet(int side)
        {
            var node = piece.Put("floor1/faucet", "head", scale: 0.75f);
            node.Position += new Vector2(side * 0.66f, 0.3f);
            node.Scale *= new Vector2(-side, 1);
            return node;
        }
    }

    /// <summary>Puts things onto the furniture. A doll that takes one holds another like it, so there are always more.</summary>
    /// <param name="held">The things, each with the place of its middle in the furniture's picture.</param>
    public static Action<Piece> Holds(params (string Thing, float X, float Y)[] held) => piece =>
    {
        foreach (var (thing, x, y) in held)
        {
            var node = piece.Node.Add(Path.GetFileName(thing), piece.ToLocal(new(x, y)));
            node.Scale = new(0.68f);
            node.Add(new Sprite(thing, piece.Sprite.SortingOrder + 1));
            Furnishings.BringToLife(node, piece.Cabinet, SalonThings.All);
            node.Require<ItemActivity>().IsOneOfMany = true;
        }
    };

    /// <summary>Makes the piece the door of a shelf, whose things can be taken while the door is open.</summary>
    public static void ShelfDoor(Piece piece)
    {
        const string open = "floor1/shelf-door-open", closed = "floor1/shelf-door-closed";
        var picture = Picture.Load(closed);
        var (size, anchor) = (picture.Size / 100, (ArtPoints.Anchor(closed) ?? picture.Pivot) / 100);
        var behind = new Box(new(-anchor.X, anchor.Y - size.Y), new(size.X - anchor.X, anchor.Y));
        piece.Touchable().Add(new Fixture
        {
            On = open, Off = closed, StartsOn = piece.Sprite.Picture!.Name == open, Sound = "door",
            Contents = [.. piece.Node.Parent!.AllBelow<ItemActivity>()
                .Where(thing => behind.Contains(piece.Node.FromWorld(thing.Node.WorldPosition)))],
        });
    }

    /// <summary>Makes the piece a tool that draws on a board in the same room, such as chalk or a lipstick.</summary>
    /// <param name="end">The end that draws, in pixels from the middle of the tool.</param>
    public static void Draws(Piece piece, ActivityType tool, Vector2 end, string board, string area, Color color)
    {
        var thing = piece.Thing(tool);
        if (Others(piece, board).FirstOrDefault() is not { } found) return;
        var on = found.AsPiece(piece.Cabinet);
        var place = ArtPoints.Area(board, area);
        var surface = found.Add("Surface", on.ToLocal(place.Center));
        var inside = new Box(place.Size / -200, place.Size / 200);
        thing.IsMeantAt = finger => inside.Contains(surface.FromWorld(finger));
        thing.HeldBy = piece.ToLocal(ArtPoints.One(piece.Sprite.Picture!.Name, "hold") + end);
        found.Add(new DrawingBoard
        {
            Tool = thing, Color = color, Area = surface.Add(Mask.Rectangle(place.Size / 100)), SortingOrder = on.Sprite.SortingOrder + 1
        });
    }

    public static void Television(Piece piece)
    {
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

    /// <summary>Makes the piece the big mirror, whose lamps go on one after the other and its glow last.</summary>
    public static void MainMirror(Piece piece)
    {
        piece.Touchable().Add(new Fixture
        {
            Shown = [.. piece.Parts("floor1/mirror-lamp"), .. Others(piece, "floor1/mirror-shine")],
            Interval = 0.04f, StartsOn = true
        });
    }

    public static void DrinksMachine(Piece piece)
    {
        CoffeButton Button(string point, int index = 0)
        {
            var node = piece.Node.Add(point, piece.Point(point, index));
            node.Add(new BoxCollider(0.8f, 0.8f) { IsTrigger = true });
            var light = node.Add("Light");
            light.Add(new Sprite("floor1/coffee-button-pressed", piece.Sprite.SortingOrder + 1));
            return node.Add(new CoffeButton { Light = light });
        }
        var cup = piece.Put("floor1/cup-coffe-1", "cup", 2, scale: 0.86f);
        cup.Add(new BoxCollider { IsTrigger = true });
        var opening = piece.Node.Add("Opening", piece.Point("window"));
        piece.Touchable().Add(new CoffeMashineBlockerController());
        piece.Node.Add(new CoffeGameController
        {
            Cup = cup.Add(new CoffeCupActivity
            {
                ActivityType = ActivityType.CUP_COFFE, CabinetType = piece.Cabinet,
                WishActivityType = WishActivityType.DRINK
            }),
            Opening = opening.Add(Mask.Rectangle(new(1.9f, 1.4f))),
            Drinks = [.. Enumerable.Range(0, 9).Select(index => Button("buttons", index))],
            Start = Button("start"), Sugar = Button("sugar"), Close = Button("close"),
        });
    }

    public static void AutomaticDoors(Piece piece)
    {
        IEnumerable<(Node, float)> Leaf(string picture, float slide) => Others(piece, picture).Select(leaf => (leaf, slide));
        piece.Node.Add(new BoxCollider(3, 4.6f) { Offset = new(0, 1.7f), IsTrigger = true });
        var near = piece.Node.Add("Near", new(0, -0.9f));
        var doors = piece.Node.Add(new DoorsTaker
        {
            TakerType = TakerType.DOORS, CabinetType = piece.Cabinet, IsForAvatarUsed = false, InActivityPosition = near,
            NearActivityPosition = near,
            Leaves = [.. Leaf("floor1/doors-left", -1.3f), .. Leaf("floor1/doors-right", 1.3f)],
        });
        piece.Node.Add(new Fixture { Seconds = 3 }).Switched += open => doors.IsHeld = open;
    }

    public static Func<Tween> Spin(Node node) => () => node.TurnBy(-360, 0.7f).With(Ease.Linear).Loop(-1, LoopMode.AddUp);

    public static Func<Tween> Stitch(Node node)
    {
        var rest = node.Y;
        return () => node.MoveYTo(rest + 0.12f, 0.09f).Loop(mode: LoopMode.BackAndForth);
    }

    static Func<Tween> Bob(Node node)
    {
        var rest = node.Scale;
        return () => node.ScaleTo(rest * 1.06f, 0.5f).From(rest).BackAndForth();
    }

    /// <summary>Makes the piece the barber's pole, whose stripes run at a touch.</summary>
    public static void TurningPole(Piece piece)
    {
        var stripes = piece.Node.Parent!.AllBelow<Rolls>()
            .MinBy(rolls => Vector2.Distance(rolls.Node.WorldPosition, piece.Node.WorldPosition));
        Furnishings.Answer(piece, "whoosh").Switched += _ => stripes?.Push();
    }

    /// <summary>Makes the piece the mirror in which a doll on the podium sees its new dress.</summary>
    public static void FittingMirror(Piece piece)
    {
        Furnishings.Answers("sparkle", Effects.Stars)(piece);
        piece.Node.Add("Glass", piece.ToLocal(new(190, 220)))
            .Add(new CameraToSpriteMirror { Size = new(1.4f, 3.6f), CornerRadius = 0.7f, SortingOrder = piece.Sprite.SortingOrder + 1 });
    }

    /// <summary>Lets the cabin belong to the podium before it: a child brings the doll there, too, to change her clothes.</summary>
    public static void WithCabin(Piece podium)
    {
        var mark = podium.Node.GetBelow<GamePin>()!.Node.Parent!;
        foreach (var cabin in Others(podium, "floor1/fitting-room")) PinnedFurniture.AddTo(cabin, cabin.Require<Sprite>(), mark);
    }

    /// <summary>The nodes in the same room that show the given picture.</summary>
    static IEnumerable<Node> Others(Piece piece, string picture) =>
        piece.Node.Parent!.AllBelow<Sprite>().Where(sprite => sprite.Picture?.Name == picture).Select(sprite => sprite.Node);
}
