namespace Game.MiniGames.IceCream;

/// <summary>
/// What is drawn in front of what. A recipe's own things lie between the props and the table's front, freezers from -10 to 11.
/// </summary>
static class Depth
{
    public const int View = -40, Wall = -30, Props = -20;

    /// <summary>Machines and vessels, what is carried to them, and what flies.</summary>
    public const int Things = 20, Carried = 40, Effects = 60;

    public const int Front = 100;
}
