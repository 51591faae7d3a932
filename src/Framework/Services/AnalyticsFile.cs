namespace Ovra;

/// <summary>Writes events into a file on this computer, if a developer asks for it by starting the game with <c>GAME_ANALYTICS=1</c>.</summary>
static class AnalyticsFile
{
    const string Name = "analytics.log";

    public static void Prepare()
    {
        if (Environment.GetEnvironmentVariable("GAME_ANALYTICS") == "1") AnalyticsManager.OnLogEvent += Write;
    }

    static void Write(string name, IReadOnlyDictionary<string, object>? fields) =>
        File.AppendAllText(DataFolder.PathOf(Name), $"{DateTime.UtcNow:s} {name} {AnalyticsManager.ConvertFieldsToString(fields)}\n");
}
