namespace Common.Kit.Curves;

/// <summary>Finds the point of a line that is nearest to a finger.</summary>
public static class Nearest
{
    const float NoLength = 1e-5f;

    /// <summary>Returns the nearest point of a segment; its start, if the segment has no length.</summary>
    public static Vector2 OnSegment(Vector2 from, Vector2 to, Vector2 finger)
    {
        var way = to - from;
        return way.Length() <= NoLength ? from : from + way * Math.Clamp(Vector2.Dot(finger - from, way) / way.LengthSquared(), 0, 1);
    }

    /// <summary>Returns the nearest point of a line through several points. Of two equally near places, the first counts.</summary>
    public static Vector2 OnLine(IReadOnlyList<Vector2> points, Vector2 finger) =>
        Enumerable.Range(1, points.Count - 1).Select(i => OnSegment(points[i - 1], points[i], finger))
            .MinBy(point => Vector2.DistanceSquared(point, finger));
}
