namespace Game.MiniGames.Seasons.Drinks;

/// <summary>The sorting orders of the stage.</summary>
static class DrinkDepth
{
    public const int Mat = -40, Glass = 0, Station = 4, Tool = 20, Ring = 30, Held = 40;
}
