namespace Common.Kit.Extensions;

public static class PlaceExtensions
{
    extension(Box box)
    {
        public Vector2 GetRandomPoint() => new(Chance.Range(box.Min.X, box.Max.X), Chance.Range(box.Min.Y, box.Max.Y));
    }

    extension(Node node)
    {
        /// <summary>The places of the node's children in the world, for ways that are laid out with nodes.</summary>
        public Vector2[] Path => [.. node.Children.Select(child => child.WorldPosition)];
    }

    /// <summary>The point that another camera shows at the same place of the screen.</summary>
    public static Vector2 ConvertWorldCoordinates(this Vector2 point, Camera from, Camera to) => to.ToWorld(from.ToScreen(point));

    /// <summary>The middle of the smallest box around all points.</summary>
    public static Vector2 GetCenter(this IEnumerable<Vector2> points) =>
        points.Aggregate((Box?)null, (box, point) => box?.Join(new(point, point)) ?? new Box(point, point))?.Center ?? default;

    /// <summary>The same angle between -180 (excluded) and 180 degrees.</summary>
    public static float WrapAngle(this float degrees) => 180 - ((180 - degrees) % 360 + 360) % 360;
}
