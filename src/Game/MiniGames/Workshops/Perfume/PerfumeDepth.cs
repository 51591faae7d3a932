namespace Game.MiniGames.Workshops.Perfume;

/// <summary>The sorting orders of the stage.</summary>
static class PerfumeDepth
{
    public const int Room = -140, Customer = -110, Bench = -100, Board = -50, BurnerBack = -10, Flame = -9, Things = 0, BurnerFront = 5;

    /// <summary>A full pipette waits behind the beaker out of which it came; what is being used lies before the rest.</summary>
    public const int ItemsInteract = 1, EssencePipetteDrag = 14, EssenceBeakerDrag = 15, Cloud = 60;

    /// <summary>Within every vessel, from its shadow to the glass in front of what it holds.</summary>
    public const int Back = 1, Liquid = 2, Inside = 3, Tool = 6, Front = 10, Ornament = 11;
}
