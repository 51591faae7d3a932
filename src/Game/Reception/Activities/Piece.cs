using Game.Reception.Activities.Fixtures;
using Game.Reception.Activities.Items;
using Game.Reception.Halls;

namespace Game.Reception.Activities;

/// <summary>A picture that a scene has put into its hall, about to come to life.</summary>
public sealed record Piece(Node Node, Sprite Sprite, CabinetType Cabinet)
{
    /// <summary>How high dolls sit above their own feet, in units.</summary>
    const float SeatHeight = 144 * DollBuilding.FloorSize / 100;

    /// <summary>In front of a place, where dolls get on and off.</summary>
    const float StepOff = 0.35f;

    /// <summary>Of seats side by side.</summary>
    const float NeighbourWidth = 1.5f;

    /// <summary>From a carried doll's feet to the finger, and a little more.</summary>
    const float CarriedHeight = 3;

    string Name => Sprite.Picture!.Name;

    /// <summary>Things of a kind are numbered from 1 in the art, and from 0 in the game.</summary>
    public int ID => int.TryParse(Name[(Name.LastIndexOf('-') + 1)..], out var number) ? number - 1 : 0;

    /// <summary>A point that the art has for this picture, in the node's own units.</summary>
    public Vector2 Point(string name, int index = 0) => ToLocal(ArtPoints.All(Name, name)[index]);

    /// <summary>From pixels of the picture to the node's own units.</summary>
    public Vector2 ToLocal(Vector2 pixels)
    {
        var way = pixels - (Sprite.Pivot ?? Sprite.Picture!.Pivot);
        return new Vector2(Sprite.FlipX ? -way.X : way.X, -way.Y) / 100;
    }

    /// <summary>Another picture on this one, at such a point.</summary>
    public Node Put(string picture, string point, int order = 1, int index = 0, float scale = 1)
    {
        var node = Node.Add(Path.GetFileName(picture), Point(point, index));
        node.Scale = new(scale);
        node.Add(new Sprite(picture, Sprite.SortingOrder + order) { Pivot = ArtPoints.Anchor(picture) });
        return node;
    }

    /// <summary>Another picture of the same size, right on this one.</summary>
    public Sprite Layer(string picture, int order = 1) =>
        Node.Add(Path.GetFileName(picture)).Add(new Sprite(picture, Sprite.SortingOrder + order) { Pivot = Sprite.Pivot });

    /// <summary>Pictures that the scene has put on this one.</summary>
    public Node[] Parts(string picture) =>
        [.. Node.AllBelow<Sprite>()
        .Where(part => part != Sprite && part.Picture?.Name.StartsWith(picture, StringComparison.Ordinal) == true)
        .Select(part => part.Node)];

    public Particles Effect(string point, ParticleEffect effect, int order = 5) =>
        Node.Add("Effect", Point(point)).Add(new Particles(effect, Sprite.SortingOrder + order) { StartsByItself = false });

    /// <summary>Lets fingers find it.</summary>
    public Node Touchable(Vector2 size = default, Vector2 offset = default)
    {
        if (Node.Get<Collider>() == null) Node.Add(new BoxCollider(size.X, size.Y) { Offset = offset, IsTrigger = true });
        return Node;
    }

    /// <summary>A thing to drag.</summary>
    /// <param name="id">Which one of its kind; none: as its picture says.</param>
    public ItemActivity Thing(ActivityType type, int? id = null, Func<StationaryActivity?>? controls = null) =>
        Node.Get<ItemActivity>() ?? Touchable().Add(new ItemActivity // what lies in a cupboard was made together with that
        {
            ActivityType = type, CabinetType = Cabinet, WishActivityType = ItemKinds.Find(type)!.Wish, ID = id ?? ID,
            FindControls = controls,
        });

    /// <summary>A place for a doll at each of the picture's seats, or where it has dolls stand.</summary>
    public void Places(Func<Seat, ActivityTaker> make)
    {
        var point = Sprite.Picture!.Name is var name
            && ArtPoints.Has(name, "seats") ? "seats" : ArtPoints.Has(name, "stand") ? "stand" : "inside";
        var lower = point == "seats" ? SeatHeight / Node.WorldScale.Y : 0;
        var size = Sprite.Picture.Size / 100;
        var count = ArtPoints.All(name, point).Length;
        for (var i = 0; i < count; i++)
            AddPlace(Point(point, i) - new Vector2(0, lower), new(count == 1 ? size.X : NeighbourWidth, size.Y), make);
    }

    /// <summary>A single place for a doll.</summary>
    /// <param name="feet">Where its feet would be if it stood, in the node's own units.</param>
    /// <param name="size">How large it is for those who are dropped there. A carried doll hangs far below the finger.</param>
    public T AddPlace<T>(Vector2 feet, Vector2 size, Func<Seat, T> make) where T : ActivityTaker
    {
        var node = Node.Add("Place", new(feet.X, 0));
        size.Y = MathF.Max(size.Y, CarriedHeight / Node.WorldScale.Y);
        node.Add(new BoxCollider(size.X, size.Y) { Offset = new(0, size.Y / 2 - 0.3f), IsTrigger = true });
        var on = node.Add("On", new(0, feet.Y));
        // on a rug they stand on the floor
        if (Sprite.SortingOrder > FloorDepth.Rug / 2) on.Add(new SeatDepth(Sprite.SortingOrder + FloorDepth.Seated));
        return node.Add(make(new(this, on, node.Add("Near", new(0, -StepOff)))));
    }
}

/// <summary>Where a doll is on a piece, and where it gets on.</summary>
public sealed record Seat(Piece Piece, Node On, Node Near)
{
    /// <summary>Shows that a game begins here.</summary>
    /// <param name="height">Of the sign, above the feet of who will be here.</param>
    public Node AddHint(float height = 2.1f, string? icon = null)
    {
        var seated = On.Get<SeatDepth>()?.SortingOrder ?? FloorDepth.At(On.WorldPosition.Y) + FloorDepth.Seated;
        return GameMark.AddTo(On, Piece.Cabinet, height, seated + 5, Near.WorldPosition.Y + 0.3f - On.WorldPosition.Y, icon);
    }
}

public static class PieceExtensions
{
    public static Piece AsPiece(this Node node, CabinetType cabinet) => new(node, node.Require<Sprite>(), cabinet);
}
