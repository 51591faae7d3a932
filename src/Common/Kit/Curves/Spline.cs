namespace Common.Kit.Curves;

/// <summary>A curve of several parts. It lies in the space of its node.</summary>
public abstract class Spline : Component
{
    public abstract int CurveCount { get; }

    /// <summary>Returns the point at a share of one part of the curve.</summary>
    protected abstract Vector2 GetPointInCurve(int part, float share);

    /// <param name="share">The place from 0 at the start to 1 at the end; each part of the curve takes the same share.</param>
    public Vector2 GetPointInCurve(float share)
    {
        share = Math.Clamp(share, 0, 1) * CurveCount;
        var part = Math.Min((int)share, CurveCount - 1);
        return GetPointInCurve(part, share - part);
    }

    /// <inheritdoc cref="GetPointInCurve(float)"/>
    public Vector2 GetPointInCurveWorldCoordinates(float share) => Node.PointToWorld(GetPointInCurve(share));

    /// <summary>Returns evenly spaced points of the curve, with both ends: for lines, and for things that travel along it.</summary>
    public Vector2[] GetPoints(int count) => [.. Enumerable.Range(0, count).Select(i => GetPointInCurve(i / (count - 1f)))];

    /// <summary>Returns the curve's normal at this share, one unit long, to the left of its direction.</summary>
    public Vector2 PerpendicularOfPoint(float share)
    {
        var way = GetPointInCurve(Math.Min(1, share + 0.01f)) - GetPointInCurve(Math.Max(0, share - 0.01f));
        return way == default ? default : Vector2.Normalize(new(-way.Y, way.X));
    }
}
