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
        SceneList.AddAll(typeof(Yard.YardScene).Assembly);
        World.RunBegun += Walks.Player.FinishLessons;
        StaticState.LookAfter(typeof(global::Spares.Infrastructure.ServiceLocator).Assembly);
        World.EndRun(); // remembers the fresh state before any test can change it
    }
}
