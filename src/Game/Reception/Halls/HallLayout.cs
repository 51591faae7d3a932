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
    public float WalkBottom => Bottom + 0.7f;

    /// <summary>Sees the hall from the floor to the ceiling.</summary>
    public float CameraSize => Height / 2;
    public float CameraY => Bottom + CameraSize;

    public Box World => new(new(Left, Bottom), new(Right, Top));
}
