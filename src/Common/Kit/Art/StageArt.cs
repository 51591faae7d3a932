namespace Common.Kit.Art;

/// <summary>
/// Places the pictures of one folder on a mini-game's stage, by the points that are noted for them. A stage is drawn 1920 x 1080, with its
/// middle at the origin.
/// </summary>
public sealed class StageArt(string folder)
{
    public static readonly Box Area = Box.Around(default, new(19.2f, 10.8f));

    /// <summary>The area to which most rooms are drawn around the stage, for screens of other shapes.</summary>
    public static readonly Box Room = Box.Around(default, new(26, 12.4f));

    /// <summary>Converts a place in the stage's pixels, from the upper left corner, to units.</summary>
    public static Vector2 At(float x, float y) => new((x - 960) / 100, (540 - y) / 100);

    /// <summary>The picture's full name. A name with a folder in it is full already.</summary>
    public string this[string picture] => picture.Contains('/') ? picture : $"{folder}/{picture}";

    /// <summary>Adds a picture on a node of its own. The picture's anchor is at the given place, and the picture turns around it.</summary>
    /// <param name="anchor">The name of a point that replaces the picture's own anchor.</param>
    public Sprite Put(Node parent, string picture, Vector2 at = default, int order = 0, string? anchor = null)
    {
        var name = this[picture];
        var pivot = anchor == null ? AnchorOf(picture) : ArtPoints.One(name, anchor);
        return parent.Add(picture, at).Add(new Sprite(name, order) { Pivot = pivot });
    }

    /// <summary>Repeats a picture side by side, starting with its upper left corner at the given place.</summary>
    public static Sprite Repeat(Node parent, string picture, Vector2 at, float length, int order, float scale = 1)
    {
        var node = parent.Add(picture, at);
        node.Scale = new(scale);
        var sprite = node.Add(new Sprite(picture, order) { Mode = SpriteMode.Tiled, Pivot = Vector2.Zero });
        sprite.Size = new(length / scale, sprite.Picture!.Size.Y / 100);
        return sprite;
    }

    /// <summary>Returns the way from a picture's anchor to one of its other points, in units.</summary>
    public Vector2 Point(string picture, string name) => Points(picture, name)[0];

    public Vector2[] Points(string picture, string name)
    {
        var anchor = AnchorOf(picture);
        return [.. ArtPoints.All(this[picture], name).Select(point => new Vector2(point.X - anchor.X, anchor.Y - point.Y) / 100)];
    }

    public float Number(string picture, string name) => ArtPoints.Number(this[picture], name);

    /// <summary>Adds a mask in the shape of a picture.</summary>
    public Mask Cut(Node parent, string picture)
    {
        var mask = new Mask(this[picture]);
        var middle = mask.Picture!.Pivot - AnchorOf(picture);
        parent.Add(picture + "-mask", new Vector2(middle.X, -middle.Y) / 100).Add(mask);
        return mask;
    }

    Vector2 AnchorOf(string picture) => ArtPoints.Anchor(this[picture]) ?? Picture.Load(this[picture]).Pivot;
}
