namespace Game.Reception.Halls;

/// <summary>The measures of a floor, in units of the world. Every hall is as high as a screen.</summary>
/// <param name="Left">Where the world ends.</param>
/// <param name="Right">Where the world ends.</param>
public sealed record HallLayout(float Left, float Right)
{
    public const float Height = 10.8f;

    /// <summary>One stretch of wall and floor: they repeat.</summary>
    public const float Tile = 9.6f;

    public float Bottom { get; init; } = 14.5f;
    public float Top => Bottom + Height;

    /// <summary>Where feet may be: right before the wall, and at the lower edge of the screen.</summary>
    public float WalkTop => Top - 7.15f;
    public float WalkBottom => Bottom + Edge;

    /// <summary>From the lower edge of the screen to where feet may be.</summary>
    public float Edge { get; init; } = 0.7f;

    /// <summary>What takes up the floor, such as a pool. Dolls go around its front.</summary>
    public IReadOnlyList<Box> Basins { get; init; } = [];

    /// <summary>The nearest place for feet.</summary>
    public Vector2 OnFloor(Vector2 feet)
    {
        const float steepness = 2.2f; // so that nobody runs into a corner
        foreach (var basin in Basins)
        {
            var inside = MathF.Min(feet.X - basin.Min.X, basin.Max.X - feet.X);
            if (inside > 0) feet.Y = MathF.Min(feet.Y, MathF.Max(basin.Min.Y, basin.Max.Y - inside * steepness));
        }
        return feet;
    }

    /// <summary>Sees the hall from the floor to the ceiling.</summary>
    public float CameraSize => Height / 2;
    public float CameraY => Bottom + CameraSize;

    public Box World => new(new(Left, Bottom), new(Right, Top));
}
