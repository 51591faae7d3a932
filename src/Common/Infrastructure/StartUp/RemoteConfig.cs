using System.Text.Json.Nodes;

namespace Common.Infrastructure;

/// <summary>
/// The game's configuration, such as the dates of feasts, from <c>data/configuration.json</c>. Whoever needs it can wait for it, but not
/// for ever.
/// </summary>
public sealed class RemoteConfig : Component
{
    const string File = "data/configuration.json";
    const float LongestWait = 10;

    bool isFetched;

    public static event Action<JsonObject>? OnRemoteConfigUpdated;

    /// <summary>The one configuration, which outlives scenes.</summary>
    public static RemoteConfig? Instance { get; private set; }

    /// <summary>The configuration; null until it was read, or if there is none.</summary>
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

    /// <summary>Reads the configuration and turns its yearly days into dates.</summary>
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

    /// <summary>
    /// Waits until the configuration was read, but not for ever: <see cref="CashedConfig"/> may still be null afterwards.
    /// </summary>
    public async Task WaitForConfigLoaded()
    {
        var end = Time.RealNow + LongestWait;
        if (!isFetched) await Delay.Until(() => isFetched || Time.RealNow >= end);
    }
}
