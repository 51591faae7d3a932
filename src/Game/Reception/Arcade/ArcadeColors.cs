/*
 * Holds six tints for this floor's lights, gathered in All, whose order matters because
 * ArcadeThings and ShiningTiles choose from it by index.
 */
namespace Game.Reception.Arcade;

/// <summary>The colours of this floor's lights.</summary>
static class ArcadeColors
{
    public static readonly Color Pink = Color.Hex("#FF5BB4"), Ice = Color.Hex("#4BE3FF"), Lemon = Color.Hex("#FFD84F"),
        Lime = Color.Hex("#8CFF9E"), Grape = Color.Hex("#B78CFF"), Orange = Color.Hex("#FF9B5C");

    /// <summary>
    /// Stays below the six colours, since static initializers run from top to bottom.
    /// </summary>
    public static readonly Color[] All = [Pink, Ice, Lemon, Lime, Grape, Orange];
}
