namespace Game.MiniGames.Workshops.Cosmetics;

/// <summary>Sorting orders, from back to front.</summary>
static class CosmeticsDepth
{
    public const int Room = -60, Cosmetic = 0;

    /// <summary>The orders of the bowl, and of everything that is drawn between its back and its front.</summary>
    public const int Bowl = 20, Mixture = 21, InBowl = 24, BowlFront = 26;

    public const int Ingredients = 32, Tools = 50, Effects = 70;
}
