namespace Spares.Kit.Rubbing;

/// <summary>Keeps its node on a line, at the point nearest to the pointer.</summary>
/// <param name="path">The line, in the space of the node's parent.</param>
public sealed class PointFollowPath(Line path) : Component
{
    public Vector2 Place => path.Node.PointToWorld(
        Nearest.OnLine(path.Points, path.Node.FromWorld(Camera.Main!.ToWorld(Pointer.Position))));

    protected override void OnUpdate()
    {
        if (Camera.Main != null) Node.WorldPosition = Place;
    }
}
