namespace Game.MiniGames.Kitchen.Popcorn;

/// <summary>The sorting orders of the stage.</summary>
static class PopcornDepth
{
    public const int Fair = -80, Kiosk = -50, Plate = -1, Things = 0, Near = 5, Carried = 20, Stream = 19, Front = 100;

    /// <summary>
    /// Within every vessel: what lies in it is drawn between its back and its front. So grains can change from one to the other.
    /// </summary>
    public const int Back = 1, Heap = 2, Grains = 4, VesselFront = 20;
}
