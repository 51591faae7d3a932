using Game.Reception.Activities.Fixtures;
using Game.Reception.Activities.Items;
using Game.Reception.Halls;

namespace Game.Reception.Activities;

/// <summary>A picture in a hall, which is about to get its behaviour.</summary>
public sealed record Piece(Node Node, Sprite Sprite, CabinetType Cabinet)
{
    /// <summary>The height of a sitting doll above its own feet, in units.</summary>
    const float SeatHeight = 144 * DollBuilding.FloorSize / 100;

    /// <summary>The distance in front of a place where dolls get on and off.</summary>
    const float StepOff = 0.35f;

    /// <summary>The touch width of each of several seats side by side.</summary>
    const float NeighbourWidth = 1.5f;

    /// <summary>The height of a place for dropped dolls: from a carried doll's feet to the finger, and a little more.</summary>
    const float CarriedHeight = 3;

    /// <summary>The names under which art notes the places of dolls on a picture.</summary>
    static readonly string[] placesOfDolls = ["seats", "stand", "inside"];

    string Name => Sprite.Picture!.Name;

    /// <summary>The thing's number among its kind. It counts from 1 in the art, and from 0 in the game.</summary>
    public int ID => int.TryParse(Name[(Name.LastIndexOf('-') + 1)..], out var number) ? number - 1 : 0;

    /// <summary>A point that the art has for this picture, in the node's own units.</summary>
    public Vector2 Point(string name, int index = 0) => ToLocal(ArtPoints.All(Name, name)[index]);

    /// <summary>Converts pixels of the picture to the node's own units.</summary>
    public Vector2 ToLocal(Vector2 pixels)
    {
        var way = pixels - (Sprite.Pivot ?? Sprite.Picture!.Pivot);
        return new Vector2(Sprite.FlipX ? -way.X : way.X, -way.Y) / 100;
    }

    /// <summary>Puts another picture on this one, at a point that the art has for it.</summary>
    public Node Put(string picture, string point, int order = 1, int index = 0, float scale = 1)
    {
        var node = Node.Add(Path.GetFileName(picture), Point(point, index));
        node.Scale = new(scale);
        node.Add(new Sprite(picture, Sprite.SortingOrder + order) { Pivot = ArtPoints.Anchor(picture) });
        return node;
    }

    /// <summary>Puts another picture of the same size right on this one.</summary>
    public Sprite Layer(string picture, int order = 1) =>
        Node.Add(Path.GetFileName(picture)).Add(new Sprite(picture, Sprite.SortingOrder + order) { Pivot = Sprite.Pivot });

    /// <summary>The nodes of pictures that the scene has put on this one, by the beginning of their name.</summary>
    public Node[] Parts(string picture) =>
        [.. Node.AllBelow<Sprite>()
        .Where(part => part != Sprite && part.Picture?.Name.StartsWith(picture, StringComparison.Ordinal) == true)
        .Select(part => part.Node)];

    public Particles Effect(string point, ParticleEffect effect, int order = 5) =>
        Node.Add("Effect", Point(point)).Add(new Particles(effect, Sprite.SortingOrder + order) { StartsByItself = false });

    /// <summary>Adds a touch area, if there is none yet. Without a size, it is what the art notes as "touch", or the whole picture.</summary>
    public Node Touchable(Vector2 size = default, Vector2 offset = default)
    {
        if (size == default && ArtPoints.Has(Name, "touch"))
        {
            var area = ArtPoints.Area(Name, "touch");
            (size, offset) = (area.Size / 100, ToLocal(area.Center));
        }
        if (Node.Get<Collider>() == null) Node.Add(new BoxCollider(size.X, size.Y) { Offset = offset, IsTrigger = true });
        return Node;
    }

    /// <summary>Makes the piece a thing that can be dragged.</summary>
    /// <param name="id">The number of the thing among its kind; null for the one in the picture's name.</param>
    public ItemActivity Thing(ActivityType type, int? id = null, Func<StationaryActivity?>? controls = null) =>
        Node.Get<ItemActivity>() ?? Touchable().Add(new ItemActivity // a thing in a cupboard was made together with the cupboard
        {
            ActivityType = type, CabinetType = Cabinet, WishActivityType = ItemKinds.Find(type)!.Wish, ID = id ?? ID,
            FindControls = controls,
        });

    /// <summary>Adds a place for a doll at each of the picture's seats, or where dolls stand at it.</summary>
    public void Places(Func<Seat, ActivityTaker> make)
    {
        var point = Array.Find(placesOfDolls, point => ArtPoints.Has(Name, point)) ?? throw new InvalidOperationException(
            $"The picture \"{Name}\" notes no place for dolls: it has none of {string.Join(", ", placesOfDolls)}.");
        var lower = point == "seats" ? SeatHeight / Node.WorldScale.Y : 0;
        var size = Sprite.Picture!.Size / 100;
        var count = ArtPoints.All(Name, point).Length;
        for (var i = 0; i < count; i++)
            AddPlace(Point(point, i) - new Vector2(0, lower), new(count == 1 ? size.X : NeighbourWidth, size.Y), make);
    }

    /// <summary>Adds a single place for a doll.</summary>
    /// <param name="feet">The point where the doll's feet would be if it stood, in the node's own units.</param>
    /// <param name="size">The size of the place for dropped dolls. A carried doll hangs far below the finger.</param>
    public T AddPlace<T>(Vector2 feet, Vector2 size, Func<Seat, T> make) where T : ActivityTaker
    {
        var node = Node.Add("Place", new(feet.X, 0));
        size.Y = MathF.Max(size.Y, CarriedHeight / Node.WorldScale.Y);
        node.Add(new BoxCollider(size.X, size.Y) { Offset = new(0, size.Y / 2 - 0.3f), IsTrigger = true });
        var on = node.Add("On", new(0, feet.Y));
        // dolls on a rug stand on the floor
        if (Sprite.SortingOrder > FloorDepth.Rug / 2) on.Add(new SeatDepth(Sprite.SortingOrder + FloorDepth.Seated));
        var seat = new Seat(this, on, node.Add("Near", new(0, -StepOff)));
        return node.Add(seat.For(make(seat)));
    }
}

/// <summary>The two nodes of a place on a piece: where a doll is, and where it gets on.</summary>
public sealed record Seat(Piece Piece, Node On, Node Near)
{
    /// <summary>Tells the place where its guests are and get on, unless it has nodes of its own for that.</summary>
    public T For<T>(T place) where T : ActivityTaker
    {
        place.InActivityPosition ??= On;
        place.NearActivityPosition ??= Near;
        return place;
    }

    /// <summary>Adds the sign that a game begins here.</summary>
    /// <param name="height">The height of the sign above the feet of the guest.</param>
    /// <param name="lightsFloor">Whether the floor before the place is lit. Below a thing that is wider, only arcs would show.</param>
    public Node AddHint(float height = 2.1f, string? icon = null, bool lightsFloor = true)
    {
        var seated = On.Get<SeatDepth>()?.SortingOrder ?? FloorDepth.At(On.WorldPosition.Y) + FloorDepth.Seated;
        var mark = GameMark.AddTo(On, Piece.Cabinet, height, seated + 5,
            lightsFloor ? Near.WorldPosition.Y + 0.3f - On.WorldPosition.Y : null, icon);
        if (Piece.Node.Get<StationaryActivity>() == null) PinnedFurniture.AddTo(mark, Piece.Sprite, mark); // a machine has its own
        return mark;
    }
}

public static class PieceExtensions
{
    public static Piece AsPiece(this Node node, CabinetType cabinet) => new(node, node.Require<Sprite>(), cabinet);
}
