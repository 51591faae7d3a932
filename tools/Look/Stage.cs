namespace Look;

static class Stage
{
    /// <summary>Makes the game's scenes known, with an empty data folder of its own.</summary>
    public static void Open()
    {
        Environment.SetEnvironmentVariable("GAME_DATA_DIR", Environment.GetEnvironmentVariable("LOOK_DATA_DIR") ?? Directory.CreateTempSubdirectory("look").FullName);
        Launch.Prepare();
        SceneList.AddAll(typeof(Yard.YardScene).Assembly);
    }
}
