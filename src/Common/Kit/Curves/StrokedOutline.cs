namespace Common.Kit.Curves;

/// <summary>Dotted lines that show where to cut, draw or put something.</summary>
public static class StrokedOutline
{
    /// <summary>Draws a dotted line around the shape of a node's collider.</summary>
    /// <returns>The node that holds the lines: one for each part of the shape.</returns>
    public static Node AddTo(Node node, float width = 0.1f, Color? color = null, int order = 1) =>
        Add(node, node.Require<PolygonCollider>().Outlines, width, color, order);

    /// <summary>Draws a dotted line around the picture of a node's sprite.</summary>
    /// <inheritdoc cref="AddTo"/>
    public static Node AddAround(Sprite sprite, float width = 0.1f, Color? color = null, int order = 1) =>
        Add(sprite.Node, [.. PolygonCollider.OutlinesOf(sprite).Select(Rounded)], width, color, order);

    /// <summary>Draws a dotted ring that lies flat around what a sprite shows.</summary>
    /// <inheritdoc cref="AddTo"/>
    public static Node AddRing(Sprite sprite, float width = 0.1f, Color? color = null, int order = 1)
    {
        var (middle, half) = (sprite.Bounds.Center, sprite.Bounds.Size * new Vector2(0.62f, 0.4f));
        return Add(sprite.Node, [[.. Circle(40).Select(point => middle + half * point)]], width, color, order);
    }

    static Node Add(Node node, IReadOnlyList<IReadOnlyList<Vector2>> outlines, float width, Color? color, int order)
    {
        if (outlines.Count == 0) throw new InvalidOperationException($"\"{node.Path}\" has no shape to draw a line around.");
        var holder = node.Add("Outline");
        foreach (var outline in outlines) holder.Add("Line").Add(Dotted(outline, width, color, order));
        return holder;
    }

    /// <summary>Smooths a traced outline by cutting off its corners twice.</summary>
    static IReadOnlyList<Vector2> Rounded(IReadOnlyList<Vector2> outline)
    {
        for (var pass = 0; pass < 2; pass++)
            outline = [.. outline.SelectMany((point, i) =>
            {
                var next = outline[(i + 1) % outline.Count];
                return (Vector2[])[Vector2.Lerp(point, next, 0.25f), Vector2.Lerp(point, next, 0.75f)];
            })];
        return outline;
    }

    /// <summary>Draws a regular polygon; with two points, a straight line as long as the radius.</summary>
    public static Line AddFigure(Node node, int points, float radius, float width = 0.1f, Color? color = null, int order = 1)
    {
        IEnumerable<Vector2> corners = points == 2
            ? [new(-radius / 2, 0), new(radius / 2, 0)]
            : Circle(points).Select(point => point * radius);
        var line = node.Add("Figure").Add(Dotted(corners, width, color, order));
        line.IsClosed = points > 2;
        return line;
    }

    static IEnumerable<Vector2> Circle(int points) =>
        Enumerable.Range(0, points).Select(i => new Vector2(MathF.Cos(i * MathF.Tau / points), MathF.Sin(i * MathF.Tau / points)));

    static Line Dotted(IEnumerable<Vector2> points, float width, Color? color, int order) =>
        new(points)
        {
            IsClosed = true, Width = width, Colors = [color ?? Color.White], Dashes = (width * 2, width * 2.5f), SortingOrder = order,
        };
}
