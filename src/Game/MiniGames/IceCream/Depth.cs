namespace Game.MiniGames.IceCream;

/// <summary>Sorting orders. A recipe's things lie between the props and the table's front; freezers take -10 to 11.</summary>
static class Depth
{
    public const int Room = -40, Far = -30, Props = -20;

    /// <summary>Machines and vessels, carried items, and particles.</summary>
    public const int Things = 20, Carried = 40, Effects = 60;

    public const int Front = 100;
}
