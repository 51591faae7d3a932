namespace Game.MiniGames.Kitchen.Soda.Items;

/// <summary>The sorting orders of the stage.</summary>
static class SodaDepth
{
    /// <summary>The raccoon is drawn within the room. Only its paws lie on the counter.</summary>
    public const int Room = -10, Paws = -9;

    public const int Machine = 0, MachineHead = 1, MachineButtons = 2;

    /// <summary>The parts of a glass from back to front, with everything that is drawn between them.</summary>
    public const int Glass = 10, Water = 11, InWater = 12, Bubbles = 13, Stream = 14, GlassFront = 15, Drops = 16;

    public const int IceBucket = 20, Front = 100;
}
