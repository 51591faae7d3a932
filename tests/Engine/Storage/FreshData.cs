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

    /// <summary>Lets the disk be full for the next write, and only for that.</summary>
    public static void FillDiskOnce()
    {
        var isFull = true;
        SafeFile.BetweenSteps = () =>
        {
            if (!isFull) return;
            isFull = false;
            throw new IOException("No space left on device", OperatingSystem.IsWindows() ? 112 : 28);
        };
    }

    public void Dispose()
    {
        SafeFile.BetweenSteps = null;
        World.EndRun();
        Use(before);
        Directory.Delete(Folder, recursive: true);
    }
}
