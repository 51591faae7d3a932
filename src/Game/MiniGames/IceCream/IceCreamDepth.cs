namespace Game.MiniGames.IceCream;

/// <summary>Sorting orders. A recipe's things lie between the room and the table's front; freezers take -10 to 11.</summary>
static class IceCreamDepth
{
    /// <summary>Of the room, and of the light behind what was made.</summary>
    public const int Room = -40, Rays = -19;

    /// <summary>Who looks on from behind the table.</summary>
    public const int Guest = -15;

    /// <summary>Machines and vessels, carried items, and particles.</summary>
    public const int Things = 20, Carried = 40, Effects = 60;

    public const int Front = 100;
}
