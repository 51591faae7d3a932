using Walks.Window;

/// <summary>
/// The entry point for a child in the real game, which knows nothing of it. .NET calls it before the first line of any program that is
/// started with <c>DOTNET_STARTUP_HOOKS=.../Walks.dll</c>. <c>GAME_TO_PLAY</c> has the names of one or several walk-throughs.
/// </summary>
static class StartupHook
{
    public static void Initialize()
    {
        if (Environment.GetEnvironmentVariable("GAME_TO_PLAY") is { } games) MouseHost.Play(games.Split(' '));
    }
}
