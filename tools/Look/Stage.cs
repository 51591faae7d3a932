using Engine.Hosts;
using Game;
using Walks;

namespace Look;

static class Stage
{
    /// <summary>Prepares the game's scenes, with an empty data folder.</summary>
    public static void Open()
    {
        Player.BeginsAnewEachRun("look");
        if (Environment.GetEnvironmentVariable("LOOK_DATA_DIR") is { } given) Environment.SetEnvironmentVariable("GAME_DATA_DIR", given);
        Launch.Prepare();
        SceneList.AddAll(typeof(Yard.YardScene).Assembly);
    }

    public static HeadlessHost Open(Options options)
    {
        Open();
        var host = new HeadlessHost(options.Width, options.Height, options.Seed, options.Day);
        Player.FinishStartUp();
        if (!options.IsPlayerNew) Player.FinishLessons();
        if (options.Language != Languages.Language.English) Player.Speaks(host, options.Language);
        return host;
    }
}
