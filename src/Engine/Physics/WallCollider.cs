namespace Engine.Physics;

/// <summary>
/// A wall along a line, such as a glass, a bowl or the rim of a table: things lie in it and bounce off it from both sides. The line lies in
/// the middle of the wall.
/// </summary>
public sealed class WallCollider : Collider
{
    /// <summary>How far a sharp corner may stick out, as a multiple of half the thickness.</summary>
    const float SharpestCorner = 2.5f;

    public WallCollider() { }

    public WallCollider(params Vector2[] points) => Points = points;

    /// <summary>The wall's corners in the node's own units.</summary>
    public IReadOnlyList<Vector2> Points { get; set { field = value; ShapeChanged(); } } = [];

    public float Thickness { get; set { field = value; ShapeChanged(); } } = 0.15f;

    /// <summary>Whether the last point is joined to the first.</summary>
    public bool IsClosed { get; set { field = value; ShapeChanged(); } }

    private protected override Convex[] MakeShape()
    {
        var points = Points.Where((point, i) => i == 0 || point != Points[i - 1]).Select(point => point + Offset).ToArray();
        if (points.Length < 2) throw new ArgumentException($"The wall of \"{Node.Path}\" needs two points.");
        var pieces = new Convex[IsClosed ? points.Length : points.Length - 1];
        for (var i = 0; i < pieces.Length; i++)
        {
            var next = (i + 1) % points.Length;
            Vector2 from = points[i], to = points[next], atFrom = SideAt(points, i), atTo = SideAt(points, next);
            pieces[i] = new(4, 0);
            (pieces[i].Points[0], pieces[i].Points[1], pieces[i].Points[2], pieces[i].Points[3]) = (from - atFrom, to - atTo,
                to + atTo, from + atFrom);
            pieces[i].UpdateBounds();
        }
        return pieces;
    }

    /// <summary>
    /// The way from a point of the line to the wall's left side. Neighbouring pieces share it, so that nothing catches in a gap between
    /// them.
    /// </summary>
    Vector2 SideAt(Vector2[] points, int number)
    {
        var before = IsClosed || number > 0 ? LeftOf(points[(number + points.Length - 1) % points.Length], points[number]) : (Vector2?)null;
        var after = IsClosed || number < points.Length - 1 ? LeftOf(points[number], points[(number + 1) % points.Length]) : (Vector2?)null;
        var one = before ?? after!.Value;
        var middle = one + (after ?? one);
        if (middle.LengthSquared() < 1e-6f) return one * (Thickness / 2);
        middle = Vector2.Normalize(middle);
        return middle * (Thickness / 2 * Math.Min(SharpestCorner, 1 / Vector2.Dot(middle, one)));
    }

    static Vector2 LeftOf(Vector2 from, Vector2 to)
    {
        var way = Vector2.Normalize(to - from);
        return new(-way.Y, way.X);
    }
}
