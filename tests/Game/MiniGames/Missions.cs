/*
 * Lets tests enter a game midway: the scene is loaded but kept from activating until StartIndex is
 * set, so its mission controller begins at that step.
 */
namespace Tests.Game.MiniGames;

static class Missions
{
    extension(HeadlessHost host)
    {
        /// <summary>Opens a game at one of its later steps.</summary>
        public void StartAt(string game, int mission)
        {
            var load = World.Load(game);
            load.MayActivate = false;
            host.RunUntil(() => load.IsReady);
            load.Scene.Root.GetBelow<MissionController>()!.StartIndex = mission;
            load.MayActivate = true;
            host.RunUntil(() => load.IsOver);
        }
    }
}
