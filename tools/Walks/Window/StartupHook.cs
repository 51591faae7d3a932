using Walks.Window;

/// <summary>
/// .NET calls it before the first line of any program that is started with <c>DOTNET_STARTUP_HOOKS=.../Walks.dll</c>: so a child can sit
/// down at the real game, which knows nothing of it. <c>GAME_TO_PLAY</c> has the walk-through's name, or several.
/// </summary>
static class StartupHook
{
    public static void Initialize()
    {
        if (Environment.GetEnvironmentVariable("GAME_TO_PLAY") is { } games) MouseHost.Play(games.Split(' '));
    }
}
