namespace Spares.Kit.Curves;

/// <summary>Its line always leads from one thing to the next, wherever they move: strings, leashes, hoses.</summary>
public sealed class RuntimeLineRenderer(params IReadOnlyList<Node> points) : Component
{
    Line Line => field ??= Node.Require<Line>();

    protected override void OnLateUpdate() =>
        Line.SetPoints(points.Where(point => point.IsAlive).Select(point => Node.FromWorld(point.WorldPosition)));
}
