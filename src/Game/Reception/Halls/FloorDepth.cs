namespace Game.Reception.Halls;

/// <summary>Who stands lower on the screen is in front.</summary>
public static class FloorDepth
{
    /// <summary>Far behind all that stands on the floor, from back to front.</summary>
    public const int Wall = -100_000, Floor = -99_000, OnWall = -98_000, Closed = -97_000, Sign = -96_000, Rug = -95_000;

    /// <summary>In front of all that stands on the floor: what a finger carries.</summary>
    public const int Carried = 100_000;

    /// <summary>Over everything in a room that is still dark.</summary>
    public const int Shade = 80_000;

    /// <summary>Clouds over heads.</summary>
    public const int Cloud = 90_000;

    /// <summary>Between back and front of a seat: where the one who sits there is drawn, counted from the seat's own order.</summary>
    public const int Seated = 4;

    /// <summary>The sorting order of a thing whose foot is at that height of the world. The next nine belong to its parts.</summary>
    public static int At(float y) => -(int)MathF.Round(y * 100) * 10;
}
