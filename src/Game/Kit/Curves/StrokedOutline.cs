namespace Game.Kit.Curves;

/// <summary>Dotted lines that show where to cut, draw or put something.</summary>
public static class StrokedOutline
{
    /// <summary>Around the shape of a node's collider.</summary>
    public static Line AddTo(Node node, float width = 0.1f, Color? color = null, int order = 1) =>
        node.Add("Outline").Add(Dotted(node.Require<PolygonCollider>().Points, width, color, order));

    /// <summary>A figure with even sides; with two points, a straight line as long as the radius.</summary>
    public static Line AddFigure(Node node, int points, float radius, float width = 0.1f, Color? color = null, int order = 1)
    {
        IEnumerable<Vector2> corners = points == 2
            ? [new(-radius / 2, 0), new(radius / 2, 0)]
            : Enumerable.Range(0, points).Select(i => new Vector2(MathF.Cos(i * MathF.Tau / points), MathF.Sin(i * MathF.Tau / points)) * radius);
        var line = node.Add("Figure").Add(Dotted(corners, width, color, order));
        line.IsClosed = points > 2;
        return line;
    }

    static Line Dotted(IEnumerable<Vector2> points, float width, Color? color, int order) =>
        new(points) { IsClosed = true, Width = width, Colors = [color ?? Color.White], Dashes = (width * 2, width * 2.5f), SortingOrder = order };
}
