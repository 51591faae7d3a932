using System.Runtime.CompilerServices;

namespace Tests;

static class Setup
{
    /// <summary>
    /// Every test may start any scene of the game, and none touches a player's data. A test that puts a scene of its own in place of one does
    /// it after making its host, and for this run only.
    /// </summary>
    [ModuleInitializer]
    public static void Prepare()
    {
        Environment.SetEnvironmentVariable("GAME_DATA_DIR", Directory.CreateTempSubdirectory("game-tests-").FullName);
        Launch.Prepare();
        World.RunEnded += () => SceneList.AddAll(typeof(Launch).Assembly);
    }
}
