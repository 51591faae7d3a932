namespace Game.Reception.Halls;

/// <summary>Sorting orders on a floor. What stands lower on the screen is in front.</summary>
public static class FloorDepth
{
    /// <summary>Layers behind all that stands on the floor, from back to front.</summary>
    public const int Wall = -100_000, Floor = -99_000, OnWall = -98_000, Closed = -97_000, Sign = -96_000, Rug = -95_000;

    /// <summary>What a finger carries, in front of all that stands on the floor.</summary>
    public const int Carried = 100_000;

    /// <summary>The shade of a room that is still dark, over everything in it.</summary>
    public const int Shade = 80_000;

    /// <summary>Clouds over heads.</summary>
    public const int Cloud = 90_000;

    /// <summary>The order of a doll on a seat, counted from the seat's own: between the seat's back and front.</summary>
    public const int Seated = 4;

    /// <summary>The sorting order of a thing whose foot is at that height of the world. The next nine belong to its parts.</summary>
    public static int At(float y) => -(int)MathF.Round(y * 100) * 10;
}
