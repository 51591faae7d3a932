using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Common.PolygonManipulation;
using Vector2 = System.Numerics.Vector2;

namespace Engine.Physics;

/// <summary>Any outline that does not cross itself. Without points it follows the outline of the sprite's picture.</summary>
public sealed class PolygonCollider : Collider
{
    public PolygonCollider() { }

    public PolygonCollider(params Vector2[] points) => Points = points;

    /// <summary>The corners in the node's own units.</summary>
    public IReadOnlyList<Vector2> Points { get; set { field = value; ShapeChanged(); } } = [];

    /// <summary>
    /// The closed lines around the collider's shape: its own points, or the outline of the sprite's picture, which may have several parts.
    /// </summary>
    public IReadOnlyList<IReadOnlyList<Vector2>> Outlines =>
        Points.Count > 0 ? [Points] : Node.Get<Sprite>() is { } sprite ? OutlinesOf(sprite) : [];

    /// <summary>The outlines of a sprite without a collider, in its node's units.</summary>
    public static IReadOnlyList<IReadOnlyList<Vector2>> OutlinesOf(Sprite sprite)
    {
        var place = PlaceOf(sprite);
        return sprite.Picture == null ? []
            : Array.ConvertAll(Outline.Around(sprite.Picture), line => Array.ConvertAll(line, point => Vector2.Transform(point, place)));
    }

    private protected override Convex[] MakeShape()
    {
        if (Points.Count > 0) return [.. Divide(Points).Select(piece => Moved(piece, Matrix3x2.Identity))];
        if (Node.Get<Sprite>() is not { Picture: { } picture } sprite) return [];
        var place = PlaceOf(sprite);
        return [.. Outline.Of(picture).Select(piece => Moved(piece, place))];
    }

    /// <summary>
    /// The matrix from the picture's outline to where the sprite draws it, which depends on the sprite's pivot and on whether it is
    /// flipped.
    /// </summary>
    static Matrix3x2 PlaceOf(Sprite sprite)
    {
        var aside = sprite is { Picture: { } picture, Pivot: { } pivot } ? (picture.Pivot - pivot) / 100 : default;
        return Matrix3x2.CreateTranslation(aside.X, -aside.Y) * Matrix3x2.CreateScale(sprite.FlipX ? -1 : 1, sprite.FlipY ? -1 : 1);
    }

    Convex Moved(Vector2[] corners, Matrix3x2 by)
    {
        var piece = new Convex(corners.Length, 0);
        corners.CopyTo(piece.Points, 0);
        var moved = new Convex(corners.Length, 0);
        moved.Place(piece, by * Matrix3x2.CreateTranslation(Offset));
        return moved;
    }

    /// <summary>Cuts an outline into convex pieces with their corners counter-clockwise.</summary>
    internal static IEnumerable<Vector2[]> Divide(IReadOnlyList<Vector2> outline)
    {
        if (outline.Count < 3) throw new ArgumentException($"A polygon needs three points, not {outline.Count}.");
        var vertices = new Vertices(outline.Select(point => point.ToAether()));
        vertices.ForceCounterClockWise();
        if (vertices.Count <= 8 && vertices.IsConvex()) return [Corners(vertices)];
        return Partition(vertices).Select(Corners);
    }

    /// <summary>
    /// Divides an outline into triangles and joins them to convex pieces. The library's way with fewer pieces never ends on some outlines,
    /// and loses most of some round ones; its own triangles take longer than a frame.
    /// </summary>
    static List<Vertices> Partition(Vertices outline)
    {
        var pieces = SimpleCombiner.PolygonizeTriangles([.. Ears.Cut([.. outline.Select(corner => corner.ToEngine())])
            .Select(triangle => new Vertices(triangle.Select(corner => corner.ToAether())))]);
        pieces.RemoveAll(piece => piece.Count < 3 || piece.GetArea() < 0.0001f);
        foreach (var piece in pieces) piece.ForceCounterClockWise();
        return pieces;
    }

    static Vector2[] Corners(Vertices piece) => [.. piece.Select(corner => corner.ToEngine())];
}
