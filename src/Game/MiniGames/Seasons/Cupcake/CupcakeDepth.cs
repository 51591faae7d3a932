namespace Game.MiniGames.Seasons.Cupcake;

/// <summary>Sorting orders, from back to front.</summary>
static class CupcakeDepth
{
    public const int Mat = -40, Shadow = -39, Cake = 10, Eye = 11, Pupil = 12, Cream = 14, Decoration = 16, Mold = 20, Other = 24, Bag = 30;
}
