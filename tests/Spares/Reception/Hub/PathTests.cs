using Spares.Reception.Hub.Paths;
using Tests.Engine;

namespace Tests.Spares.Reception.Hub;

public class PathTests
{
    /// <summary>The test has two paths side by side, of ten points each.</summary>
    [Theory]
    [InlineData(5, new[] { 5, 6, 7, 8, 9 })]
    [InlineData(6, new[] { 6, 5, 4, 3, 2, 1, 0 })]
    public void From_the_nearest_point_of_another_way_the_longer_part_is_walked(int nearest, int[] expected)
    {
        var host = Stage.Start();
        var paths = new[] { PathName.path1, PathName.path2 }.ToDictionary(name => name, name =>
        {
            var holder = host.Scene.Root.Add(name.ToString(), new(0, (int)name));
            for (var x = 0; x < 10; x++) holder.Add("Point", new(x, 0));
            return holder.Add(new PathController { pathHolder = holder, pathName = name });
        });
        host.Step();
        var way = PersonsPathsController.FindNearestPath(paths, PathName.path1, new(nearest, 0))!;
        Assert.Equal(PathName.path2, way.name);
        Assert.Equal(expected, way.path.Select(point => (int)point.X));
    }
}
