namespace Engine.Hosts;

/// <summary>Starts each run of the game from a clean state, for both hosts.</summary>
static class Game
{
    /// <param name="prepare">Sets up what the new run needs from its first moment on.</param>
    public static void Restart(Action? prepare = null)
    {
        World.EndRun();
        Painter.Reset();
        Screen.Reset();
        prepare?.Invoke();
        World.BeginRun();
    }
}
