namespace Game.Reception.Halls;

/// <summary>
/// A part of a hall, furnished in pixels of the art: x from its left edge, y from the ceiling downwards. Things stand with their foot
/// on the given place, hang with their middle there, and are drawn by how far in front they stand.
/// </summary>
/// <param name="art">The folder of the floor's own pictures; others are named with their folder.</param>
public sealed class Stretch(Node root, string art, Vector2 corner)
{
    /// <summary>The scale of seats and machines, which were drawn for dolls that are a little smaller.</summary>
    public const float ForDolls = 1.16f;

    public Node Root => root;

    /// <summary>Converts pixels of the stretch to the world.</summary>
    public Vector2 At(float x, float y) => corner + new Vector2(x, -y) / 100;

    string Full(string picture) => picture.Contains('/') ? picture : $"{art}/{picture}";

    /// <summary>Puts a picture anywhere in the stretch.</summary>
    public Node Put(string picture, float x, float y, int order, float scale = 1, bool flip = false, Vector2? anchor = null)
    {
        picture = Full(picture);
        var node = root.Add(Path.GetFileName(picture), At(x, y));
        if (scale != 1) node.Scale = new(scale);
        node.Add(new Sprite(picture, order) { FlipX = flip, Pivot = anchor ?? ArtPoints.Anchor(picture) });
        return node;
    }

    /// <summary>Adds a piece of wall with the floor before it.</summary>
    public void Tile(string wall, string floor, float x = 0)
    {
        Put(wall, x, 0, FloorDepth.Wall, anchor: Vector2.Zero);
        Put(floor, x, 640, FloorDepth.Floor, anchor: Vector2.Zero);
    }

    /// <summary>Adds a picture that begins at the left edge of the stretch, such as a wall.</summary>
    public Node Back(string picture, float y, int order) => Put(picture, 0, y, order, anchor: Vector2.Zero);

    public Node Hang(string picture, float x, float y, float scale = 1, bool flip = false) =>
        Put(picture, x, y, FloorDepth.OnWall, scale, flip);

    public Node Stand(string picture, float x, float y, float scale = 1, bool flip = false) =>
        Put(picture, x, y, FloorDepth.At(At(x, y).Y), scale, flip);

    /// <summary>Adds a seat of two pictures. Dolls on it are drawn between them.</summary>
    public Node Seat(string picture, float x, float y, float scale = ForDolls)
    {
        picture = Full(picture);
        var seat = Stand($"{picture}-back", x, y, scale);
        seat.Name = Path.GetFileName(picture);
        Part(seat, $"{picture}-front", default, FloorDepth.Seated + 4, ArtPoints.Anchor($"{picture}-back"));
        return seat;
    }

    /// <summary>Puts a picture on a thing, at one of the points that the thing's picture has for it.</summary>
    public Node On(Node thing, string point, string picture, int order = 1, int index = 0)
    {
        var sprite = thing.Require<Sprite>();
        var offset = ArtPoints.All(sprite.Picture!.Name, point)[index] - (sprite.Pivot ?? sprite.Picture.Pivot);
        return Part(thing, picture, offset, order);
    }

    /// <param name="offset">The picture's offset in pixels from the thing's foot, y downwards.</param>
    /// <param name="order">The sorting order, counted from the thing's own.</param>
    public Node Part(Node thing, string picture, Vector2 offset, int order = 1, Vector2? anchor = null)
    {
        picture = Full(picture);
        var node = thing.Add(Path.GetFileName(picture), new Vector2(offset.X, -offset.Y) / 100);
        node.Add(new Sprite(picture, thing.Require<Sprite>().SortingOrder + order) { Pivot = anchor ?? ArtPoints.Anchor(picture) });
        return node;
    }

    /// <summary>Adds a mask for an opening, in pixels of the stretch. What slides behind the opening is drawn with this mask.</summary>
    public Mask Opening(float x, float y, float width, float height)
    {
        var mask = Mask.Rectangle(new Vector2(width, height) / 100);
        root.Add("Opening", At(x + width / 2, y + height / 2)).Add(mask);
        return mask;
    }

    /// <summary>Adds light around a lamp, on what lies behind it.</summary>
    /// <param name="place">The middle of the light, in the lamp's own units.</param>
    public static Node Glow(Node lamp, Vector2 place, Vector2 size)
    {
        var glow = lamp.Add("Glow", place);
        glow.Scale = size;
        glow.Add(new Sprite("floor1/mirror-shine", lamp.Require<Sprite>().SortingOrder - 1));
        glow.Add(new LightObject());
        return glow;
    }

    /// <summary>Adds several lamps to a thing, at the points that its picture has for them. A wave of light runs through them.</summary>
    public void Lamps(Node thing, string lamp)
    {
        var count = ArtPoints.All(thing.Require<Sprite>().Picture!.Name, "lamps").Length;
        thing.Add(new IconAnimation(
            [.. Enumerable.Range(0, count).Select(index => On(thing, "lamps", lamp, index: index).Require<Sprite>())]));
    }

    /// <summary>Adds a small round table with things side by side. The things can be taken from it.</summary>
    public void SideTable(float x, float y, params string[] things)
    {
        var table = Stand("floor1/side-table", x, y, things.Length > 2 ? 1.5f : 1.2f);
        for (var i = 0; i < things.Length; i++)
        {
            var (right, up) = ((i - (things.Length - 1) / 2f) * 62, 100 - i % 2 * 6);
            if (things[i].StartsWith("icons/", StringComparison.Ordinal)) Icon(things[i], table, right, up);
            else Item(things[i], table, right, up);
        }
    }

    /// <summary>Puts a thing from the icon set onto another one, from where it can be taken.</summary>
    public Node Icon(string thing, Node on, float right, float up, float scale = 2.9f)
    {
        var node = Item(thing, on, right, up, scale);
        node.Require<Sprite>().Pivot = new(16, 30.5f);
        return node;
    }

    /// <summary>Puts a thing onto another one, from where it can be taken.</summary>
    /// <param name="up">The height above the other thing's foot, in pixels.</param>
    public Node Item(string thing, Node on, float right, float up, float scale = 0.95f)
    {
        var place = on.WorldPosition + new Vector2(right, up) * on.WorldScale / 100 - corner;
        return Put(thing, place.X * 100, -place.Y * 100, on.Require<Sprite>().SortingOrder + 9, scale);
    }
}
