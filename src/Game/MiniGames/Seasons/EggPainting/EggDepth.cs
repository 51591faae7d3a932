namespace Game.MiniGames.Seasons.EggPainting;

/// <summary>Sorting orders, from back to front.</summary>
static class EggDepth
{
    /// <summary>Of the stand and the basket, with the egg between their backs and their fronts.</summary>
    public const int Back = 10, Egg = 20, Front = 30;

    public const int Effects = 50;
}
