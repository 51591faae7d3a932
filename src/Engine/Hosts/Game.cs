namespace Engine.Hosts;

/// <summary>What both hosts share: a clean start.</summary>
static class Game
{
    public static void Reset()
    {
        Painter.Reset();
        Screen.Reset();
        World.Reset();
    }
}
