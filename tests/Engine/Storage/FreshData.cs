namespace Tests.Engine.Storage;

/// <summary>An empty data folder for one test.</summary>
public sealed class FreshData : IDisposable
{
    readonly string? before = Environment.GetEnvironmentVariable("GAME_DATA_DIR");

    public FreshData()
    {
        World.EndRun(); // the game of an earlier test would save into this folder
        Use(Folder);
    }

    public string Folder { get; } = Directory.CreateTempSubdirectory("game-data-").FullName;

    public static void Use(string? folder)
    {
        Preferences.Reset();
        SafeFile.Finish();
        Environment.SetEnvironmentVariable("GAME_DATA_DIR", folder);
        Preferences.Reset();
    }

    public void Dispose()
    {
        World.EndRun();
        Use(before);
        Directory.Delete(Folder, recursive: true);
    }
}
