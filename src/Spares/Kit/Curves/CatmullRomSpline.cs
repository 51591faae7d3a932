namespace Spares.Kit.Curves;

/// <summary>A smooth curve that passes through all of its points.</summary>
public sealed class CatmullRomSpline(params IReadOnlyList<Vector2> points) : Spline
{
    public override int CurveCount => points.Count - 1;

    protected override Vector2 GetPointInCurve(int part, float share)
    {
        Vector2 At(int number) => points[Math.Clamp(number, 0, points.Count - 1)];
        return CurveBend.CatmullRom(At(part - 1), At(part), At(part + 1), At(part + 2), share);
    }
}
