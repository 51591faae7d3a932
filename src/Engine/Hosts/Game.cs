namespace Engine.Hosts;

/// <summary>What both hosts share: a clean start.</summary>
static class Game
{
    /// <param name="prepare">What the new run has to find from its first moment on.</param>
    public static void Restart(Action? prepare = null)
    {
        World.EndRun();
        Painter.Reset();
        Screen.Reset();
        prepare?.Invoke();
        World.BeginRun();
    }
}
