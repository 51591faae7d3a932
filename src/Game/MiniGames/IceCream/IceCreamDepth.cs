namespace Game.MiniGames.IceCream;

/// <summary>Sorting orders. A recipe's things lie between the room and the table's front; freezers take -10 to 11.</summary>
static class IceCreamDepth
{
    /// <summary>The orders of the room, and of the light behind the finished thing.</summary>
    public const int Room = -40, Rays = -19;

    /// <summary>The order of the doll that looks on from behind the table.</summary>
    public const int Guest = -15;

    /// <summary>The orders of machines and vessels, of carried items, and of particles.</summary>
    public const int Things = 20, Carried = 40, Effects = 60;

    public const int Front = 100;
}
