using System.Text.Json;
using System.Text.Json.Nodes;

namespace Common.Economy.Prices;

/// <summary>Owns the price list and updates it with each configuration that arrives. Only the first instance stays.</summary>
public sealed class ApplyRemoteConfig : InstallerBase
{
    const string Key = "Testing";

    /// <summary>The latest prices as JSON text.</summary>
    string settings = "";

    public static ApplyRemoteConfig? Instance { get; private set; }

    public Price PriceList { get; } = new();

    public override void Install(DIContainer container)
    {
        Initialize();
        container.Bind(Instance!);
    }

    public void Initialize()
    {
        if (Instance is { IsAlive: true } && Instance != this)
        {
            Node.Destroy();
            return;
        }
        Instance = this;
    }

    protected override void OnCreate()
    {
        RemoteConfig.OnRemoteConfigUpdated += ApplyRemoteSettings;
        if (RemoteConfig.Instance?.CashedConfig is { } config) ApplyRemoteSettings(config);
    }

    protected override void OnDestroy() => RemoteConfig.OnRemoteConfigUpdated -= ApplyRemoteSettings;

    /// <summary>Takes over the configuration's prices, which are an object or the text of one.</summary>
    public void ApplyRemoteSettings(JsonObject config)
    {
        Log.Info("New settings loaded this session; update values accordingly.");
        settings = config[Key] is JsonValue value && value.TryGetValue<string>(out var text) ? text : config[Key]?.ToJsonString() ?? "";
        GetValueFromJson();
    }

    /// <summary>Applies the latest prices again. If they can't be read, the old ones stay.</summary>
    public void GetValueFromJson()
    {
        if (settings == "") return;
        try
        {
            if (JsonNode.Parse(settings) is JsonObject list) PriceList.Overwrite(list);
            else Log.Error($"\"{Key}\" in the configuration is no list of prices; the old ones stay.");
        }
        catch (JsonException exception)
        {
            Log.Error($"\"{Key}\" in the configuration can't be read, so the old prices stay: {exception.Message}");
        }
    }
}
