namespace Common.Kit.Kitchen;

/// <summary>The room inside a vessel. It finds the surface at which the liquid keeps its amount, however the vessel leans.</summary>
sealed class Vessel
{
    const int Steps = 14;

    readonly Vector2[] upright, leaning;
    readonly List<Vector2> below = [];
    readonly float bottom, height;
    float lean;

    /// <param name="outline">The closed outline, in units from the vessel's node.</param>
    public Vessel(Vector2[] outline)
    {
        (upright, leaning) = (outline, [.. outline]);
        bottom = outline.Min(point => point.Y);
        height = outline.Max(point => point.Y) - bottom;
        Bounds = Around(outline);
    }

    public Box Bounds { get; }

    /// <summary>The outline while the vessel stands upright.</summary>
    public IReadOnlyList<Vector2> Outline => upright;

    /// <summary>The outline below the surface, in coordinates in which the surface is level.</summary>
    public IReadOnlyList<Vector2> Below => below;

    /// <summary>The ends of the surface, in the same coordinates.</summary>
    public Vector2 Left { get; private set; }
    public Vector2 Right { get; private set; }

    /// <param name="level">The level, as a share of the height, that the liquid has while the vessel stands upright.</param>
    /// <param name="degrees">The vessel's tilt.</param>
    public void Fill(float level, float degrees)
    {
        if (degrees != lean) Lean(degrees);
        var surface = bottom + height * level;
        if (degrees != 0) surface = Settle(AreaBelow(upright, surface));
        Cut(leaning, surface);
        (Left, Right) = (new(float.MaxValue, surface), new(float.MinValue, surface));
        foreach (var point in below)
        {
            if (point.Y < surface - 0.001f) continue;
            if (point.X < Left.X) Left = point;
            if (point.X > Right.X) Right = point;
        }
    }

    void Lean(float degrees)
    {
        lean = degrees;
        var turn = Matrix3x2.CreateRotation(degrees * (MathF.PI / 180));
        for (var i = 0; i < upright.Length; i++) leaning[i] = Vector2.Transform(upright[i], turn);
    }

    /// <summary>Finds the height of the surface at which the tilted vessel holds this amount.</summary>
    float Settle(float area)
    {
        var bounds = Around(leaning);
        var (low, high) = (bounds.Min.Y, bounds.Max.Y);
        for (var i = 0; i < Steps; i++)
        {
            var middle = (low + high) / 2;
            if (AreaBelow(leaning, middle) < area) low = middle;
            else high = middle;
        }
        return high;
    }

    float AreaBelow(Vector2[] outline, float surface)
    {
        Cut(outline, surface);
        var area = 0f;
        for (var i = 0; i < below.Count; i++)
        {
            var (a, b) = (below[i], below[(i + 1) % below.Count]);
            area += a.X * b.Y - b.X * a.Y;
        }
        return MathF.Abs(area) / 2;
    }

    void Cut(Vector2[] outline, float surface)
    {
        below.Clear();
        for (var i = 0; i < outline.Length; i++)
        {
            var (a, b) = (outline[i], outline[(i + 1) % outline.Length]);
            if (a.Y <= surface) below.Add(a);
            if (a.Y <= surface != b.Y <= surface) below.Add(Vector2.Lerp(a, b, (surface - a.Y) / (b.Y - a.Y)));
        }
    }

    static Box Around(Vector2[] points) => new(points.Aggregate(Vector2.Min), points.Aggregate(Vector2.Max));
}
