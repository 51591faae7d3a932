namespace Engine.Hosts;

/// <summary>What both hosts share: they start each run from a clean state.</summary>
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
