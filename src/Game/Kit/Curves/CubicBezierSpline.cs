namespace Game.Kit.Curves;

/// <summary>
/// A way drawn with control points: each part has its two ends and two handles between them, and the next part begins at the last end. So
/// there are 4, 7, 10… points. On a node, the curve lies in that node's space.
/// </summary>
public sealed class CubicBezierSpline : Component
{
    readonly Vector2[] points;

    public CubicBezierSpline(params Vector2[] points)
    {
        if (points.Length < 4 || points.Length % 3 != 1)
            throw new ArgumentException($"A curve needs 4, 7, 10... points, not {points.Length}.");
        this.points = points;
    }

    public int CurveCount => (points.Length - 1) / 3;

    /// <param name="share">From 0 at the start to 1 at the end; each part takes the same share.</param>
    public Vector2 GetPointInCurve(float share)
    {
        share = Math.Clamp(share, 0, 1) * CurveCount;
        var part = Math.Min((int)share, CurveCount - 1);
        float t = share - part, u = 1 - t;
        var p = points.AsSpan(3 * part, 4);
        return u * u * u * p[0] + 3 * u * u * t * p[1] + 3 * u * t * t * p[2] + t * t * t * p[3];
    }

    /// <inheritdoc cref="GetPointInCurve"/>
    public Vector2 GetPointInCurveWorldCoordinates(float share) => Node.PointToWorld(GetPointInCurve(share));

    /// <summary>Evenly spaced points of the curve, with both ends: for lines, and for things that travel along it.</summary>
    public Vector2[] GetPoints(int count) => [.. Enumerable.Range(0, count).Select(i => GetPointInCurve(i / (count - 1f)))];

    /// <summary>The curve's normal at this share, one unit long, to the left of its direction.</summary>
    public Vector2 PerpendicularOfPoint(float share)
    {
        var way = GetPointInCurve(Math.Min(1, share + 0.01f)) - GetPointInCurve(Math.Max(0, share - 0.01f));
        return way == default ? default : Vector2.Normalize(new(-way.Y, way.X));
    }
}
