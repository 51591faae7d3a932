namespace Game.Reception.Visits;

/// <summary>A path whose points are nodes.</summary>
public sealed class PathContainer : Component
{
    public required IReadOnlyList<Node> path { get; init; }

    public IEnumerable<Vector2> Path => path.Select(point => point.WorldPosition);
}
