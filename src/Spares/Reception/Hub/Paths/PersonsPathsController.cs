namespace Spares.Reception.Hub.Paths;

/// <summary>What is to be walked, and the way to which it belongs.</summary>
public sealed record PathData(IReadOnlyList<Vector2> path, PathName name);

/// <summary>Leads from one way through a hall to the next.</summary>
public static class PersonsPathsController
{
    /// <summary>The nearest other way, from its nearest point on. Null if there is no other one.</summary>
    public static PathData? FindNearestPath(IReadOnlyDictionary<PathName, PathController> paths, PathName current, Vector2 target)
    {
        var points = paths.Values.Where(way => way.pathName != current)
            .SelectMany(way => way.path.Select(point => (Way: way.pathName, Point: point))).ToList();
        if (points.Count == 0) return null;
        var (name, nearest) = points.MinBy(point => Vector2.Distance(target, point.Point));
        return new(GetLongestPartOfPath(paths, name, nearest), name);
    }

    /// <summary>From a point of a way to that end of it which is farther away.</summary>
    public static IReadOnlyList<Vector2> GetLongestPartOfPath(IReadOnlyDictionary<PathName, PathController> paths,
        PathName name, Vector2 from)
    {
        var points = paths[name].path.ToList();
        var index = Math.Max(0, points.IndexOf(from));
        return index > points.Count / 2 ? [.. points.Take(index + 1).Reverse()] : [.. points.Skip(index)];
    }
}
