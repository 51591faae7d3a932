namespace Spares.Kit.Rubbing;

/// <summary>Keeps a thing on a line, at the point that is nearest to the pointer.</summary>
/// <param name="path">In the space of the thing's parent.</param>
public sealed class PointFollowPath(Line path) : Component
{
    public Vector2 Place => path.Node.PointToWorld(
        Nearest.OnLine(path.Points, path.Node.FromWorld(Camera.Main!.ToWorld(Pointer.Position))));

    protected override void OnUpdate()
    {
        if (Camera.Main != null) Node.WorldPosition = Place;
    }
}
