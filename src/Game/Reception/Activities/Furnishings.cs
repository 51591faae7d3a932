using Game.Reception.Activities.Fixtures;
using Game.Reception.Activities.Items;
using Game.Reception.Activities.Places;
using Game.Reception.Dolls;
using Game.Reception.Halls;
using Game.Reception.Hub.Cabinets;

namespace Game.Reception.Activities;

/// <summary>
/// Gives the pictures of a hall their behaviour. Scenes only put pictures in place and call <see cref="BringToLife"/> with the table of
/// their floor; a new thing is a new entry there, made by one of the methods here.
/// </summary>
public static class Furnishings
{
    /// <summary>The behaviour of things that stand on several floors.</summary>
    static readonly Dictionary<string, Action<Piece>> shared = new()
    {
        ["floor1/side-table"] = CanBeDusted,
        ["room/manicure-table"] = CanBeDusted,
        ["floor1/cookie"] = Thing(ActivityType.COOKIE),
        ["floor1/cup-coffe"] = Thing(ActivityType.CUP_COFFE),
        ["floor1/drink-glass"] = Thing(ActivityType.DRINK_GLASS),
        ["floor1/bubbles"] = Thing(ActivityType.BUBBLES),
        ["floor1/garbage"] = Thing(ActivityType.GARBAGE),
        ["floor1/cake"] = Thing(ActivityType.COOKIE, id: 1),
        ["floor1/trash"] = piece => piece.Touchable().Add(new TrashTaker
        {
            TakerType = TakerType.TRASH, HitIndexDrop = 1, IsForAvatarUsed = false, CabinetType = piece.Cabinet,
            activitiesTypes = [ActivityType.GARBAGE], activitiesNotReplacable = [],
            Garbage = piece.Put("floor1/trash-garbage", "inside"), Lid = piece.Put("floor1/trash-lid", "lid", 2),
            Flies = piece.Effect("lid", Flies),
        }),
    };

    static ParticleEffect Flies => new("effects/dot")
    {
        Rate = 2, Loops = true, Life = (1.5f, 2.5f), Source = ParticleSource.Ellipse, Area = new(1.2f, 0.6f),
        Speed = (0.3f, 0.9f), Size = 0.16f,
        Colors = [Color.Hex("#4A3B5C")], SizeOverLife = [0, 1, 1, 0],
    };

    /// <summary>
    /// Lets everything below the node be used whose picture is known. Signs that hop over a place only show the way there.
    /// </summary>
    /// <param name="cabinet">The cabinet to whose part of the floor the things belong.</param>
    /// <param name="floor">The table for the pictures of this floor. Numbers at the end of a picture's name are left out.</param>
    public static void BringToLife(Node part, CabinetType cabinet, IReadOnlyDictionary<string, Action<Piece>> floor)
    {
        foreach (var sprite in part.AllBelow<Sprite>().ToArray())
        {
            if (sprite.Picture?.Name is not { } name || sprite.Node.Parent?.Get<Hops>() != null) continue;
            var (kind, piece) = (KindOf(name), new Piece(sprite.Node, sprite, cabinet));
            (floor.GetValueOrDefault(kind) ?? shared.GetValueOrDefault(kind))?.Invoke(piece);
        }
    }

    static string KindOf(string picture) =>
        picture.TrimEnd("0123456789".ToCharArray()) is var kind && kind != picture ? kind.TrimEnd('-') : picture;

    static void CanBeDusted(Piece piece) => piece.Touchable().Add<WorkSurface>();

    /// <summary>A thing that can be taken, see <see cref="Items.ItemKinds"/>.</summary>
    /// <param name="id">The number of the thing among its kind; null for the one in the picture's name.</param>
    public static Action<Piece> Thing(ActivityType type, int? id = null) => piece => piece.Thing(type, id);

    /// <summary>
    /// Seats on which dolls rest. A doll that wishes to sit may take any of them. On a flipped seat dolls look to the left.
    /// </summary>
    public static Action<Piece> Seats(TakerType type, WishTakerType wish = WishTakerType.SIT) => piece => piece.Places(_ => new Place
    {
        TakerType = type, WishTakerType = wish, CabinetType = piece.Cabinet, Cushion = piece.Node, IsToRightRoation = !piece.Sprite.FlipX,
    });

    /// <summary>An armchair from which a doll can go to these cabinets, see <see cref="ArmchairWithUITaker"/>.</summary>
    public static Action<Piece> LeadsTo(params (CabinetType Cabinet, string Icon)[] ways) => piece =>
    {
        var canvas = piece.Node.Add("Ways", new(0, 1.65f));
        var buttons = ways.Select(way =>
        {
            var button = canvas.Add(way.Icon);
            button.Scale = new(0.75f);
            button.Add(new Sprite("ui/buttons/round-primary", FloorDepth.Cloud));
            button.Add("Light", new(0, 0.06f)).Add(new Sprite("effects/dot", FloorDepth.Cloud + 1)).Node.Scale = new(2.5f);
            button.Add("Icon", new(0, 0.06f)).Add(new Sprite($"icons/{way.Icon}", FloorDepth.Cloud + 2)).Node.Scale = new(3);
            button.Add(new BoxCollider(1.9f, 1.9f) { IsTrigger = true });
            return button.Add(new CabinetIconButton { type = way.Cabinet });
        }).ToArray();
        piece.Places(_ => new ArmchairWithUITaker
        {
            TakerType = TakerType.ARMCHAIR, WishTakerType = WishTakerType.SIT, CabinetType = piece.Cabinet,
            Cushion = piece.Node, IsToRightRoation = !piece.Sprite.FlipX, canvas = canvas, iconButtons = buttons,
        });
    };

    /// <summary>The place of a game's guest. A hint hops over it while it is free.</summary>
    /// <param name="game">The name of the game's scene.</param>
    public static Action<Piece> Entry(TakerType type, string game) => piece => piece.Places(seat => new Place
    {
        TakerType = type, WishTakerType = GameRecords.Of(game).Wish, CabinetType = GameRecords.Of(game).Cabinet,
        HitIndexDrop = 1, Hint = seat.AddHint(icon: GameRecords.Of(game).Icon),
    });

    /// <summary>Makes the piece a door or a similar thing with two pictures, "-open" and "-closed".</summary>
    public static void Door(Piece piece)
    {
        var name = piece.Sprite.Picture!.Name;
        var stem = name[..name.LastIndexOf('-')];
        piece.Touchable().Add(new Fixture
        {
            On = stem + "-open", Off = stem + "-closed",
            StartsOn = name.EndsWith("-open", StringComparison.Ordinal), Sound = "door"
        });
    }

    /// <summary>A thing that only answers to a touch: with a bounce, a sound and a few sparks.</summary>
    public static Action<Piece> Answers(string sound, ParticleEffect? effect = null) => piece =>
    {
        var answer = Answer(piece, sound);
        if (effect != null)
            answer.Switched += _ => Particles.Show(effect, piece.Sprite.WorldBounds.Center, order: piece.Sprite.SortingOrder + 8);
    };

    /// <summary>Makes the piece a ball to play with.</summary>
    public static void Bounces(Piece piece)
    {
        var ball = piece.Touchable();
        ball.Add(new Body { GravityScale = 0, FixedRotation = true });
        ball.Add(new DownChecker { DownPos = ball });
        ball.Add(new BallActivity());
    }

    /// <summary>Makes a thing answer to a touch with a sound. The caller adds the rest.</summary>
    public static Fixture Answer(Piece piece, string sound) => piece.Touchable().Add(new Fixture { Sound = sound, CountsEachTap = true });
}
