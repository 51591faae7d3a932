namespace Spares.Reception.Hub.Paths;

public enum PathName { none, path1, path2, path3, path4, path5, path6 }

/// <summary>A way through a hall. Its points are the children of a node, in their order.</summary>
public sealed class PathController : Component
{
    public required Node pathHolder { get; init; }
    public required PathName pathName { get; init; }

    public IReadOnlyList<Vector2> path { get; private set; } = [];

    protected override void OnStart() => path = [.. pathHolder.Children.Select(point => point.WorldPosition)];
}
