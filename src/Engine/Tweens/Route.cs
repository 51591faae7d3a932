/*
 * Turns corner points into a chain of short straight pieces and notes the distance from the start
 * to each point. At then finds a place by distance, which keeps the pace even where the curve's
 * own parameter would not.
 */
namespace Engine.Tweens;

/// <summary>A way through points, straight or as a smooth curve. Equal shares of it are equally long.</summary>
sealed class Route
{
    const int StepsPerBend = 16;

    readonly List<Vector2> points = [];
    readonly List<float> distances = [0];

    public Route(Vector2 start, IReadOnlyList<Vector2> through, bool smooth)
    {
        // Repeats the start and the last point beyond the ends, where a bend lacks a neighbour.
        Vector2 Corner(int i) => i <= 0 ? start : through[Math.Min(i, through.Count) - 1];

        points.Add(start);
        for (var i = 0; i < through.Count; i++)
        {
            if (smooth)
                for (var step = 1; step < StepsPerBend; step++)
                    Add(CurveBend.CatmullRom(Corner(i - 1), Corner(i), Corner(i + 1), Corner(i + 2), (float)step / StepsPerBend));
            Add(through[i]);
        }
    }

    public float Length => distances[^1];

    public Vector2 At(float distance)
    {
        if (distance <= 0 || points.Count == 1) return points[0];
        if (distance >= Length) return points[^1];
        var next = distances.BinarySearch(distance);
        // The complement is the first point further on: with distances 0, 3, 7, distance 5 gives
        // index 2 and share 0.5.
        if (next < 0) next = ~next;
        var share = (distance - distances[next - 1]) / (distances[next] - distances[next - 1]);
        return Vector2.Lerp(points[next - 1], points[next], share);
    }

    void Add(Vector2 point)
    {
        var step = Vector2.Distance(points[^1], point);
        // A repeated point would make At divide by zero.
        if (step <= 0) return;
        points.Add(point);
        distances.Add(distances[^1] + step);
    }
}
