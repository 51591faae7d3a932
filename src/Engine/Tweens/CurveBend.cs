namespace Engine.Tweens;

/// <summary>One bend of a curve: the point after a share of the way, from 0 to 1.</summary>
public static class CurveBend
{
    /// <summary>It leaves and arrives in the directions of the two handles.</summary>
    public static Vector2 CubicBezier(Vector2 from, Vector2 leaving, Vector2 arriving, Vector2 to, float t)
    {
        var u = 1 - t;
        return u * u * u * from + 3 * u * u * t * leaving + 3 * u * t * t * arriving + t * t * t * to;
    }

    /// <summary>Part of a smooth way through many points: its direction at each of them is that between the neighbours.</summary>
    public static Vector2 CatmullRom(Vector2 before, Vector2 from, Vector2 to, Vector2 after, float t) =>
        (2 * from + (to - before) * t + (2 * before - 5 * from + 4 * to - after) * (t * t) + (3 * from - before - 3 * to + after)
            * (t * t * t)) / 2;
}
