using System.Runtime.CompilerServices;
using Game;

namespace Tests;

static class Setup
{
    /// <summary>
    /// Every test may start any scene of the game, none touches a player's data, and each run begins without any, and with all lessons
    /// learned: <see cref="Walks.Player.BeginsLessons"/> takes them back. A test that needs data from
    /// an earlier run has a folder of its own. One that puts a scene in place of one of the game's does it after making its host, for this
    /// run only.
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
