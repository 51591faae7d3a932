using Game.Reception.Hub.Cabinets;

namespace Game.Reception.Halls;

/// <summary>The measures of a floor, in units of the world. The screen shows most of its height, so that dolls are large.</summary>
/// <param name="Left">Where the world ends.</param>
/// <param name="Right">Where the world ends.</param>
public sealed record HallLayout(float Left, float Right)
{
    /// <summary>From the lower edge of the drawn floor to the drawn ceiling.</summary>
    public const float Height = 10.8f;

    /// <summary>As much of it as a floor's screen shows: a standing doll fills a third.</summary>
    const float Near = 9;

    /// <summary>The strip of floor below the screen.</summary>
    const float Hidden = 0.3f;

    /// <summary>One stretch of wall and floor: they repeat.</summary>
    public const float Tile = 9.6f;

    /// <summary>The first row of the drawing that is seen, in pixels from its ceiling.</summary>
    public const float FirstRow = (Height - Hidden - Near) * 100;

    /// <summary>The lower edge of what is drawn.</summary>
    public float Ground { get; init; } = 14.5f;

    /// <summary>Where the pictures of walls begin.</summary>
    public float Ceiling => Ground + Height;

    /// <summary>The height that the screen shows.</summary>
    public float Seen { get; init; } = Near;

    public float Bottom => Ground + MathF.Min(Hidden, Height - Seen);
    public float Top => Bottom + Seen;

    /// <summary>Where feet may be: right before the wall, and at the lower edge of the screen.</summary>
    public float WalkTop => Ceiling - 7.15f;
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

    public float CameraSize => Seen / 2;
    public float CameraY => Bottom + CameraSize;

    /// <summary>A point of the drawing of the whole floor, in pixels from its upper left corner.</summary>
    public Vector2 At(float x, float y) => new(Left + x / 100, Ceiling - y / 100);

    /// <summary>A stretch of the floor, in pixels of the drawing.</summary>
    public CabinetData Zone(CabinetType cabinet, float from, float to) => new(cabinet, At(from, 0).X, At(to, 0).X);

    public Box World => new(new(Left, Bottom), new(Right, Top));
}
