namespace Game.MiniGames.Workshops.Perfume;

/// <summary>The sorting orders of the stage.</summary>
static class PerfumeDepth
{
    public const int Room = -140, Customer = -110, Bench = -100, Board = -50, BurnerBack = -10, Flame = -9, Things = 0, BurnerFront = 5;

    /// <summary>The orders of instruments in use, which lie in front of the others. A full pipette waits behind its beaker.</summary>
    public const int ItemsInteract = 1, EssencePipetteDrag = 14, EssenceBeakerDrag = 15, Cloud = 60;

    /// <summary>The orders within every vessel, from its shadow to the glass in front of its content.</summary>
    public const int Back = 1, Liquid = 2, Inside = 3, Tool = 6, Front = 10, Ornament = 11;
}
