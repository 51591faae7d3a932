namespace Game.MiniGames.Kitchen.Popcorn;

/// <summary>The sorting orders of the stage.</summary>
static class PopcornDepth
{
    public const int Fair = -80, Kiosk = -50, Plate = -1, Things = 0, Near = 5, Carried = 20, Stream = 19, Front = 100;

    /// <summary>
    /// The orders within every vessel. Its content is drawn between its back and its front, so that grains can move from one vessel to
    /// another.
    /// </summary>
    public const int Back = 1, Heap = 2, Grains = 4, VesselFront = 20;
}
