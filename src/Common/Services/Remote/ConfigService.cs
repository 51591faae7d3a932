using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Common.Services;

/// <summary>
/// Gives the framework its remote values: those of an earlier fetch at once, new ones a little later. An unknown key has an empty value: no
/// text, 0, false.
/// </summary>
public sealed class ConfigService : Ovra.Services.RemoteConfig.IService
{
    readonly IRemoteConfigClient remote = FBRemoteConfig.Client;
    Action? updated;

    public ConfigService() => CoroutineHandler.Start(Update());

    /// <summary>The values were updated. Each subscriber is called only once.</summary>
    public event Action OnUpdated { add => updated += value; remove => updated -= value; }

    public string identifier => "Remote Config update";
    public bool isDone { get; private set; }
    public float progress => isDone ? 1 : 0;

    public string GetProgressBytesString() => "";

    public IEnumerator GetEnumerator()
    {
        while (!isDone) yield return null;
    }

    public void Dispose() { }

    /// <summary>Activates earlier values, then fetches and activates new ones. A step that fails leaves the values as they were.</summary>
    IEnumerator Update()
    {
        foreach (var step in new Func<Task>[] { remote.Activate, remote.Fetch, remote.Activate })
        {
            var task = step();
            yield return Wait.Until(() => task.IsCompleted);
        }
        isDone = true;
        if (updated != null) NextFrameCall.Add(updated);
        updated = null;
    }

    public string GetString(string key) => remote.Values.GetValueOrDefault(key, "");

    public int GetInt(string key) =>
        GetString(key) is { Length: > 0 } text ? checked((int)long.Parse(text, CultureInfo.InvariantCulture)) : 0;

    public bool GetBool(string key) => GetString(key).ToLowerInvariant() is "1" or "true" or "t" or "yes" or "y" or "on";

    public IReadOnlyDictionary<string, object>? GetDictionary(string key)
    {
        JsonNode? read;
        try
        {
            read = JsonNode.Parse(GetString(key));
        }
        catch (JsonException)
        {
            return null;
        }
        return read.Deserialize<Dictionary<string, object>>();
    }
}
