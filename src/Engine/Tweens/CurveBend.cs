namespace Engine.Tweens;

/// <summary>Points on a curved stretch between two ends, by the share of the way, from 0 to 1.</summary>
public static class CurveBend
{
    /// <summary>A Bézier curve, which leaves and arrives in the directions of its two handles.</summary>
    public static Vector2 CubicBezier(Vector2 from, Vector2 leaving, Vector2 arriving, Vector2 to, float t)
    {
        var u = 1 - t;
        return u * u * u * from + 3 * u * u * t * leaving + 3 * u * t * t * arriving + t * t * t * to;
    }

    /// <summary>
    /// A stretch of a smooth way through many points. Its direction at each point is that between the point's neighbours.
    /// </summary>
    public static Vector2 CatmullRom(Vector2 before, Vector2 from, Vector2 to, Vector2 after, float t) =>
        (2 * from + (to - before) * t + (2 * before - 5 * from + 4 * to - after) * (t * t) + (3 * from - before - 3 * to + after)
            * (t * t * t)) / 2;
}
