namespace Game.MiniGames.Kitchen.Soda.Items;

/// <summary>What is drawn in front of what.</summary>
static class Depth
{
    public const int Room = -10, Machine = 0, MachineHead = 1, MachineButtons = 2;

    /// <summary>A glass, from its back to its front. What flows into it lies between.</summary>
    public const int Glass = 10, Water = 11, InWater = 12, Bubbles = 13, Stream = 14, GlassFront = 15, Drops = 16;

    public const int IceBucket = 20, Front = 100;
}
