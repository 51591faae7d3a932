using System.Runtime.CompilerServices;

namespace Tests;

static class Setup
{
    /// <summary>Every test may start any scene of the game, and none touches a player's data.</summary>
    [ModuleInitializer]
    public static void Prepare()
    {
        Environment.SetEnvironmentVariable("GAME_DATA_DIR", Directory.CreateTempSubdirectory("game-tests-").FullName);
        Launch.Prepare();
    }
}
