using System.Text.Encodings.Web;
using System.Text.Json;

namespace Ovra;

/// <summary>
/// Replaces a company that collects events, and writes them into a file on this computer instead. It does so only for a developer: as on a
/// phone, or after a start with <c>GAME_ANALYTICS=1</c>.
/// </summary>
public sealed class AnalyticsFile(string company) : IAnalyticsClient
{
    const string Name = "analytics.log";

    static readonly JsonSerializerOptions format = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    static bool IsWanted => Phone.IsOn || Environment.GetEnvironmentVariable("GAME_ANALYTICS") == "1";

    public void Send(string name, IReadOnlyDictionary<string, object>? parameters) =>
        Write(() => parameters == null ? name : $"{name} {JsonSerializer.Serialize(parameters, format)}");

    public void SetUserProperty(string name, string value) => Write(() => $"the player has {name} = {value}");

    /// <param name="line">Returns the line; only called if the file is written.</param>
    void Write(Func<string> line)
    {
        if (IsWanted) Utils.Try(() => File.AppendAllText(DataFolder.PathOf(Name), $"{DateTime.UtcNow:s} {company}: {line()}\n"), Name);
    }
}
