namespace Common.Kit.Curves;

/// <summary>Keeps its node on a curve, also while the curve itself moves.</summary>
public sealed class MoveAlongCurve(Spline path) : Component
{
    /// <summary>The node's place on the curve, from 0 at its start to 1 at its end.</summary>
    public float position { get; set; }

    protected override void OnStart() => OnUpdate();

    protected override void OnUpdate() => Node.WorldPosition = path.GetPointInCurveWorldCoordinates(position);
}
