using System.Text.Json.Nodes;

namespace Common.Infrastructure;

/// <summary>
/// The game's configuration, such as the dates of feasts. It comes from <c>data/configuration.json</c> and counts as newly fetched. Whoever
/// needs it waits for it, but not for ever.
/// </summary>
public sealed class RemoteConfig : Component
{
    const string File = "data/configuration.json";
    const float LongestWait = 10;

    bool isFetched;

    static RemoteConfig() => World.RunEnded += () => Instance = null;

    public static event Action<JsonObject>? OnRemoteConfigUpdated;

    /// <summary>Stays when scenes change.</summary>
    public static RemoteConfig? Instance { get; private set; }

    /// <summary>None until it is there, or if there is none.</summary>
    public JsonObject? CashedConfig { get; private set; }

    protected override void OnCreate()
    {
        if (Instance != null)
        {
            Destroy();
            return;
        }
        Instance = this;
        Node.SetParent(World.Persistent);
        Fetch();
    }

    /// <summary>The dates in it are those of the present year.</summary>
    public void Fetch()
    {
        try
        {
            if (Assets.Find(File) is not { } path)
            {
                Log.Info("No settings loaded this session; using default values");
                return;
            }
            var config = JsonNode.Parse(System.IO.File.ReadAllText(path))!.AsObject();
            YearlyDates.Resolve(config, WallClock.Now);
            CashedConfig = config;
            Log.Info("New settings loaded this session; update values accordingly");
            OnRemoteConfigUpdated?.Invoke(CashedConfig);
        }
        catch (Exception exception) when (exception is System.Text.Json.JsonException or IOException or InvalidOperationException)
        {
            Utils.LogException(exception, File);
        }
        finally
        {
            isFetched = true;
        }
    }

    /// <summary>Afterwards, look whether there is one.</summary>
    public async Task WaitForConfigLoaded()
    {
        var end = Time.RealNow + LongestWait;
        if (!isFetched) await Delay.Until(() => isFetched || Time.RealNow >= end);
    }
}
