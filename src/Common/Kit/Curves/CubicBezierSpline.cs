namespace Common.Kit.Curves;

/// <summary>
/// A curve of cubic Bézier parts: each part has its two ends and two handles between them, and the next part begins at the last end. So
/// there are 4, 7, 10… points.
/// </summary>
public sealed class CubicBezierSpline : Spline
{
    readonly Vector2[] points;

    public CubicBezierSpline(params Vector2[] points)
    {
        if (points.Length < 4 || points.Length % 3 != 1)
            throw new ArgumentException($"A curve needs 4, 7, 10... points, not {points.Length}.");
        this.points = points;
    }

    public override int CurveCount => (points.Length - 1) / 3;

    protected override Vector2 GetPointInCurve(int part, float share) =>
        CurveBend.CubicBezier(points[3 * part], points[3 * part + 1], points[3 * part + 2], points[3 * part + 3], share);
}
