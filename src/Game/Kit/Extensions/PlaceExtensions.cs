namespace Game.Kit.Extensions;

public static class PlaceExtensions
{
    extension(Box box)
    {
        public Vector2 GetRandomPoint() => new(Chance.Range(box.Min.X, box.Max.X), Chance.Range(box.Min.Y, box.Max.Y));
    }

    extension(Node node)
    {
        /// <summary>Where its children stand in the world: a way that is laid out on the stage.</summary>
        public Vector2[] Path => [.. node.Children.Select(child => child.WorldPosition)];
    }

    /// <summary>The point that another camera shows at the same place of the screen.</summary>
    public static Vector2 ConvertWorldCoordinates(this Vector2 point, Camera from, Camera to) => to.ToWorld(from.ToScreen(point));

    /// <summary>The middle of the smallest box around all of them.</summary>
    public static Vector2 GetCenter(this IEnumerable<Vector2> points) =>
        points.Aggregate((Box?)null, (box, point) => box?.Join(new(point, point)) ?? new Box(point, point))?.Center ?? default;

    /// <summary>The same angle, above -180 and up to 180 degrees.</summary>
    public static float WrapAngle(this float degrees) => 180 - ((180 - degrees) % 360 + 360) % 360;
}
