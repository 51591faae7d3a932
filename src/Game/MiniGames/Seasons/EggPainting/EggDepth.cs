namespace Game.MiniGames.Seasons.EggPainting;

/// <summary>Sorting orders, from back to front.</summary>
static class EggDepth
{
    /// <summary>The orders of the stand and the basket, whose backs and fronts lie around the egg.</summary>
    public const int Back = 10, Egg = 20, Front = 30;

    public const int Effects = 50;
}
