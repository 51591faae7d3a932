using System.Runtime.CompilerServices;
using Game;

namespace Tests;

static class Setup
{
    /// <summary>
    /// Prepares the test run. Every test may start any scene of the game. No test touches a player's data: each run begins without any, and
    /// with all lessons learned (<see cref="Walks.Player.BeginsLessons"/> changes that). A test that needs data from an earlier run has a
    /// folder of its own. A test that replaces one of the game's scenes does so after making its host, and for this run only.
    /// </summary>
    [ModuleInitializer]
    public static void Prepare()
    {
        FailOnLoggedErrorsAttribute.Listen();
        Desktop.IsDevelopmentBuild = true;
        Walks.Player.BeginsAnewEachRun("game-tests");
        Launch.Prepare();
        AddYard();
        World.RunBegun += Walks.Player.FinishLessons;
        World.RunEnded += SceneList.Clear;
        World.RunEnded += Launch.AddScenes;
        World.RunEnded += AddYard;
    }

    static void AddYard() => SceneList.AddAll(typeof(Yard.YardScene).Assembly);
}
