namespace Common.Kit.Curves;

/// <summary>Keeps its node on a curve, also while the curve itself moves.</summary>
public sealed class MoveAlongCurve(Spline path) : Component
{
    /// <summary>From 0 at the start of the curve to 1 at its end.</summary>
    public float position { get; set; }

    protected override void OnStart() => OnUpdate();

    protected override void OnUpdate() => Node.WorldPosition = path.GetPointInCurveWorldCoordinates(position);
}
