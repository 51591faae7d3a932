namespace Spares.Reception.Hub.Paths;

/// <summary>The points that a doll has to walk, and the path to which they belong.</summary>
public sealed record PathData(IReadOnlyList<Vector2> path, PathName name);

/// <summary>Finds the way from one path through a hall to the next.</summary>
public static class PersonsPathsController
{
    /// <summary>The nearest other path, from its nearest point on; null if there is no other one.</summary>
    public static PathData? FindNearestPath(IReadOnlyDictionary<PathName, PathController> paths, PathName current, Vector2 target)
    {
        var points = paths.Values.Where(way => way.pathName != current)
            .SelectMany(way => way.path.Select(point => (Way: way.pathName, Point: point))).ToList();
        if (points.Count == 0) return null;
        var (name, nearest) = points.MinBy(point => Vector2.Distance(target, point.Point));
        return new(GetLongestPartOfPath(paths, name, nearest), name);
    }

    /// <summary>The part of a path from one of its points to the end that is farther away.</summary>
    public static IReadOnlyList<Vector2> GetLongestPartOfPath(IReadOnlyDictionary<PathName, PathController> paths,
        PathName name, Vector2 from)
    {
        var points = paths[name].path.ToList();
        var index = Math.Max(0, points.IndexOf(from));
        return index > points.Count / 2 ? [.. points.Take(index + 1).Reverse()] : [.. points.Skip(index)];
    }
}
