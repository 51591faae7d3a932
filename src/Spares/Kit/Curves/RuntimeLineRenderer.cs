namespace Spares.Kit.Curves;

/// <summary>Keeps the line on its node between moving things, for strings, leashes and hoses.</summary>
public sealed class RuntimeLineRenderer(params IReadOnlyList<Node> points) : Component
{
    Line Line => field ??= Node.Require<Line>();

    protected override void OnLateUpdate() =>
        Line.SetPoints(points.Where(point => point.IsAlive).Select(point => Node.FromWorld(point.WorldPosition)));
}
