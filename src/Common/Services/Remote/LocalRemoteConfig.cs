using System.Text.Json;

namespace Common.Services;

/// <summary>
/// Replaces the service that would change switches from outside. It reads <c>data/switches.json</c> at once, and in phone mode also fetches
/// <c>data/phone/remote.json</c>. Values that a developer has set by hand override both, even after a restart.
/// </summary>
public sealed class LocalRemoteConfig : IRemoteConfigClient
{
    const string SetByHand = "Remote - ";

    readonly Dictionary<string, string> values = Read("data/switches.json");
    Dictionary<string, string> fetched = [];

    public LocalRemoteConfig() => Activate();

    public IReadOnlyDictionary<string, string> Values => values;

    public Task<bool> CheckDependencies() => Task.FromResult(true);

    public Task<bool> Fetch()
    {
        if (Phone.IsOn) fetched = Read("data/phone/remote.json");
        return Task.FromResult(true);
    }

    public Task Activate()
    {
        foreach (var (name, value) in fetched) values[name] = value;
        foreach (var name in values.Keys.ToList()) values[name] = Preferences.GetString(SetByHand + name, values[name]);
        return Task.CompletedTask;
    }

    public static void Publish(ConfigKey key, string value) => Preferences.SetString(SetByHand + key, value);

    static Dictionary<string, string> Read(string file)
    {
        try
        {
            return JsonSerializer.Deserialize<Dictionary<string, string>>(Assets.ReadText(file)) ?? [];
        }
        catch (Exception exception) when (exception is JsonException or IOException)
        {
            Log.Error($"{file} can't be read: {exception.Message}");
            return [];
        }
    }
}
