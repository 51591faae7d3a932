namespace Engine;

public static class Turning
{
    /// <summary>This vector, turned by degrees counter-clockwise.</summary>
    public static Vector2 Turned(this Vector2 way, float degrees) =>
        Vector2.Transform(way, Matrix3x2.CreateRotation(float.DegreesToRadians(degrees)));
}
