using Game.Reception.Hub.Cabinets;

namespace Game.Reception.Halls;

/// <summary>The measures of a floor, in units of the world. The screen shows most of its height, so that dolls are large.</summary>
/// <param name="Left">The left end of the world.</param>
/// <param name="Right">The right end of the world.</param>
public sealed record HallLayout(float Left, float Right)
{
    /// <summary>The height from the lower edge of the drawn floor to the drawn ceiling.</summary>
    public const float Height = 10.8f;

    /// <summary>The height that a floor's screen shows. A standing doll fills a third of it.</summary>
    const float Near = 9;

    /// <summary>The height of the strip of floor below the screen.</summary>
    const float Hidden = 0.3f;

    /// <summary>The width of one piece of wall and floor, which is repeated.</summary>
    public const float Tile = 9.6f;

    /// <summary>The first row of the drawing that is seen, in pixels from its ceiling.</summary>
    public const float FirstRow = (Height - Hidden - Near) * 100;

    /// <summary>The y of the lower edge of what is drawn.</summary>
    public float Ground { get; init; } = 14.5f;

    /// <summary>The y of the upper edge of the walls' pictures.</summary>
    public float Ceiling => Ground + Height;

    /// <summary>The height that the screen shows.</summary>
    public float Seen { get; init; } = Near;

    public float Bottom => Ground + MathF.Min(Hidden, Height - Seen);
    public float Top => Bottom + Seen;

    /// <summary>The y range for feet: from right before the wall down to the lower edge of the screen.</summary>
    public float WalkTop => Ceiling - 7.15f;
    public float WalkBottom => Bottom + Edge;

    /// <summary>The distance from the lower edge of the screen to the lowest place for feet.</summary>
    public float Edge { get; init; } = 0.7f;

    /// <summary>Areas that take up the floor, such as a pool. Dolls go around their front.</summary>
    public IReadOnlyList<Box> Basins { get; init; } = [];

    /// <summary>Moves a point out of the basins to where feet may be.</summary>
    public Vector2 OnFloor(Vector2 feet)
    {
        const float steepness = 2.2f; // the edges slope, so that nobody runs into a corner
        foreach (var basin in Basins)
        {
            var inside = MathF.Min(feet.X - basin.Min.X, basin.Max.X - feet.X);
            if (inside > 0) feet.Y = MathF.Min(feet.Y, MathF.Max(basin.Min.Y, basin.Max.Y - inside * steepness));
        }
        return feet;
    }

    public float CameraSize => Seen / 2;
    public float CameraY => Bottom + CameraSize;

    /// <summary>Converts a point of the drawing of the whole floor, in pixels from its upper left corner, to the world.</summary>
    public Vector2 At(float x, float y) => new(Left + x / 100, Ceiling - y / 100);

    /// <summary>Makes the zone of a cabinet from its edges in pixels of the drawing.</summary>
    public CabinetData Zone(CabinetType cabinet, float from, float to) => new(cabinet, At(from, 0).X, At(to, 0).X);

    public Box World => new(new(Left, Bottom), new(Right, Top));
}
