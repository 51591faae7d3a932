namespace Spares.Kit.Rubbing;

/// <summary>Draws the line on its node through the places of several nodes, in their order, and back to the first one.</summary>
/// <param name="pointsHolder">The parent of these nodes.</param>
public sealed class LinesDrawer(Node pointsHolder) : Component
{
    protected override void OnStart()
    {
        var path = pointsHolder.Children.Select(point => Node.FromWorld(point.WorldPosition)).ToList();
        if (path.Count > 0) Node.Require<Line>().SetPoints(path.Append(path[0]));
    }
}
