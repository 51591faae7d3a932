namespace Game.MiniGames.Kitchen.Coffee;

/// <summary>Sorting orders of the bar.</summary>
static class CoffeeDepth
{
    public const int Room = -60, Rain = -55, Stool = -30, Guest = -20, Counter = -10, Props = -5, Cup = 10, Hand = 40,
        Cloud = 60, Front = 100;

    /// <summary>The orders inside a cup. Each layer takes four steps; lower layers lie in front of upper ones.</summary>
    public const int Back = 0, Steam = 2, Stick = 3, Layers = 4, Mist = 30, Pieces = 32, Cream = 36, Strewn = 38, Treat = 40,
    Glass = 42, OnRim = 44,
        Ring = 46;
}
