namespace Engine;

/// <summary>An upright rectangle in the world: y grows upwards, so <see cref="Max"/> is its upper right corner.</summary>
public readonly record struct Box(Vector2 Min, Vector2 Max)
{
    public static readonly Box Nothing = new(new(float.PositiveInfinity), new(float.NegativeInfinity));

    public Vector2 Size => Max - Min;
    public Vector2 Center => (Min + Max) / 2;
    public float Width => Max.X - Min.X;
    public float Height => Max.Y - Min.Y;

    public static Box Around(Vector2 center, Vector2 size) => new(center - size / 2, center + size / 2);

    public bool Contains(Vector2 point) => point.X >= Min.X && point.Y >= Min.Y && point.X <= Max.X && point.Y <= Max.Y;

    public bool Overlaps(Box other) => Min.X <= other.Max.X && Max.X >= other.Min.X && Min.Y <= other.Max.Y && Max.Y >= other.Min.Y;

    public Vector2 Clamp(Vector2 point) => Vector2.Max(Min, Vector2.Min(Max, point));

    public Box Join(Box other) => new(Vector2.Min(Min, other.Min), Vector2.Max(Max, other.Max));

    /// <summary>The area that both boxes cover; its size is negative when they lie apart.</summary>
    public Box Intersect(Box other) => new(Vector2.Max(Min, other.Min), Vector2.Min(Max, other.Max));

    /// <summary>The upright box around this one after it was turned, scaled and moved.</summary>
    public Box Transform(in Matrix3x2 by)
    {
        if (this == Nothing) return this; // infinity times zero is no number
        Vector2 a = Vector2.Transform(Min, by), b = Vector2.Transform(Max, by);
        Vector2 c = Vector2.Transform(new(Min.X, Max.Y), by), d = Vector2.Transform(new(Max.X, Min.Y), by);
        return new(Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
    }
}
