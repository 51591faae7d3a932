/*
 * Tests circles and convex polygons against each other and against rays. A shape is built by a
 * factory, or made empty and filled by Place; both finish with UpdateBounds, because Overlaps
 * trusts Bounds and rejects by it first. One point means a circle, and that count picks the branch
 * in each test. The polygon tests take the inside to be left of every side, so they hold only for
 * counter-clockwise corners.
 */
namespace Engine.Physics;

/// <summary>A convex shape in the world: corners counter-clockwise, or one point with a radius.</summary>
sealed class Convex(int corners, float radius)
{
    /// <summary>
    /// The number of corners is fixed here; Place needs a source with the same number.
    /// </summary>
    public readonly Vector2[] Points = new Vector2[corners];
    public float Radius = radius;
    public Box Bounds;

    public static Convex Circle(Vector2 center, float radius)
    {
        // A radius of 0 is allowed and makes a point, which is how Physics.At asks for a single
        // place.
        var circle = new Convex(1, radius);
        circle.Points[0] = center;
        circle.UpdateBounds();
        return circle;
    }

    public static Convex Rectangle(Box box)
    {
        // Lower left, lower right, upper right, upper left: counter-clockwise with Y pointing up.
        var rectangle = new Convex(4, 0);
        (rectangle.Points[0], rectangle.Points[1]) = (box.Min, new(box.Max.X, box.Min.Y));
        (rectangle.Points[2], rectangle.Points[3]) = (box.Max, new(box.Min.X, box.Max.Y));
        rectangle.UpdateBounds();
        return rectangle;
    }

    /// <summary>Copies a shape, turned, scaled and moved. Mirroring keeps the corners counter-clockwise; a circle stays round.</summary>
    public void Place(Convex shape, in Matrix3x2 by)
    {
        // A negative determinant means the matrix mirrors, which would turn the corners clockwise.
        // Writing them backwards undoes that: of four corners, the first goes to index 3.
        var isMirrored = by.GetDeterminant() < 0;
        for (var i = 0; i < Points.Length; i++)
            Points[isMirrored ? Points.Length - 1 - i : i] = Vector2.Transform(shape.Points[i], by);
        // The radius grows with the longer of the two transformed axes, so a radius of 1 scaled by
        // (2, 3) becomes 3.
        Radius = shape.Radius == 0
            ? 0 : shape.Radius * MathF.Sqrt(MathF.Max(by.M11 * by.M11 + by.M12 * by.M12, by.M21 * by.M21 + by.M22 * by.M22));
        UpdateBounds();
    }

    /// <summary>
    /// Has to run after each change to Points or Radius, and needs at least one point.
    /// </summary>
    public void UpdateBounds()
    {
        Vector2 min = Points[0], max = min;
        foreach (var point in Points) (min, max) = (Vector2.Min(min, point), Vector2.Max(max, point));
        Bounds = new(min - new Vector2(Radius), max + new Vector2(Radius));
    }

    public bool Overlaps(Convex other)
    {
        if (!Bounds.Overlaps(other.Bounds)) return false;
        if (Points.Length == 1) return other.Reaches(Points[0], Radius);
        if (other.Points.Length == 1) return Reaches(other.Points[0], other.Radius);
        // Two separate convex polygons have a side of one or the other that divides them, so both
        // must be asked. Radius plays no part here.
        return !IsApart(this, other) && !IsApart(other, this);
    }

    /// <summary>Whether a circle touches this shape.</summary>
    bool Reaches(Vector2 center, float radius)
    {
        var reach = radius + Radius;
        if (Points.Length == 1) return Vector2.DistanceSquared(center, Points[0]) <= reach * reach;
        var isInside = true;
        for (var i = 0; i < Points.Length; i++)
        {
            // The last corner joins up with the first through the remainder.
            Vector2 from = Points[i], edge = Points[(i + 1) % Points.Length] - from, way = center - from;
            if (Cross(edge, way) < 0) isInside = false;
            // The nearest point on the side, as a share of its length from 0 to 1. The tiny
            // minimum avoids dividing by zero when two corners coincide.
            var share = Math.Clamp(Vector2.Dot(way, edge) / MathF.Max(edge.LengthSquared(), 1e-12f), 0, 1);
            if (Vector2.DistanceSquared(way, edge * share) <= reach * reach) return true;
        }
        return isInside;
    }

    /// <summary>True if one of the first shape's sides has all of the second shape in front of it.</summary>
    static bool IsApart(Convex one, Convex other)
    {
        for (var i = 0; i < one.Points.Length; i++)
        {
            var from = one.Points[i];
            var edge = one.Points[(i + 1) % one.Points.Length] - from;
            // A side without length has no front, so it can't separate anything. Points exactly on
            // a side's line are not in front, so shapes that just touch count as overlapping.
            var isApart = edge != Vector2.Zero;
            for (var j = 0; isApart && j < other.Points.Length; j++) isApart = Cross(edge, other.Points[j] - from) < 0;
            if (isApart) return true;
        }
        return false;
    }

    /// <summary>Whether a ray meets this shape, and how far along; 0 when the ray starts inside.</summary>
    public bool IsHit(Vector2 from, Vector2 direction, float length, out float distance, out Vector2 normal)
    {
        (distance, normal) = (0, -direction);
        // Settles the inside case first; both methods below rely on the ray starting outside. They
        // also need a direction of length 1, which Physics.Ray provides.
        if (Reaches(from, 0)) return true;
        return Points.Length == 1
            ? IsRoundHit(from, direction, length, ref distance, ref normal) : IsEdgeHit(from, direction, length, ref distance, ref normal);
    }

    bool IsRoundHit(Vector2 from, Vector2 direction, float length, ref float distance, ref Vector2 normal)
    {
        var way = Points[0] - from;
        var nearest = Vector2.Dot(way, direction);
        // The square of half the chord that the ray cuts. From (0, 0) along (1, 0), a circle at
        // (5, 3) with radius 5 gives 25 - (34 - 25) = 16, so the hit is at 5 - 4 = 1.
        var depth = Radius * Radius - (way.LengthSquared() - nearest * nearest);
        if (nearest < 0 || depth < 0) return false;
        distance = nearest - MathF.Sqrt(depth);
        normal = Vector2.Normalize(from + direction * distance - Points[0]);
        return distance <= length;
    }

    bool IsEdgeHit(Vector2 from, Vector2 direction, float length, ref float distance, ref Vector2 normal)
    {
        // The ray is inside the shape between the last side it enters and the first it leaves. For
        // a box from (2, -1) to (4, 1), a ray from (0, 0) along (1, 0) has enter 2 and leave 4;
        // with a length of 1, leave is 1 and it misses.
        float enter = 0, leave = length;
        for (var i = 0; i < Points.Length; i++)
        {
            var edge = Points[(i + 1) % Points.Length] - Points[i];
            var outwards = new Vector2(edge.Y, -edge.X);
            float speed = Vector2.Dot(outwards, direction), gap = Vector2.Dot(outwards, Points[i] - from);
            // Parallel to this side and in front of it, so the ray can never get in.
            if (speed == 0 && gap < 0) return false;
            if (speed < 0 && gap / speed > enter) (enter, normal) = (gap / speed, Vector2.Normalize(outwards));
            if (speed > 0) leave = MathF.Min(leave, gap / speed);
        }
        distance = enter;
        return enter <= leave;
    }

    /// <summary>
    /// Positive if b points to the left of a: (1, 0) and (0, 1) give 1.
    /// </summary>
    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
