namespace Game.MiniGames.Seasons.Cauldrons;

/// <summary>The sorting orders of the stage. There are several rows of candies in the brew.</summary>
static class CauldronDepth
{
    public const int Shadow = -1, Back = 0, Brew = 1, Candies = 2, Rows = 4, Bubbles = Candies + 3 * Rows, Front = Bubbles + 1,
        Face = Front + 2, Wish = 24, Flying = 30;
}
