using System.Text.Json.Nodes;

namespace Common.Infrastructure;

/// <summary>
/// The calendar of the feasts. It starts once in a run, as soon as the installed content is ready, and dresses the building for the present
/// feast. If the configuration is missing, there are no feasts until <see cref="Initialize"/> is called again.
/// </summary>
public sealed class EventsDataProvider : Component
{
    static readonly (Event Event, string Key)[] keys =
        [(Event.Easter, "easter"), (Event.Summer, "summer"), (Event.Halloween, "halloween"), (Event.WinterHolidays, "winter")];

    readonly EventSwitchHandler _eventSwitchHandler = new();

    /// <summary>The one calendar, which outlives scenes.</summary>
    public static EventsDataProvider? Instance { get; private set; }

    /// <summary>The feasts; null until the configuration was read.</summary>
    public static EventsData? Data { get; private set; }

    public static bool IsWasInitialized { get; private set; }

    /// <summary>Whether the configuration was read.</summary>
    public static bool IsInitializationCompleted { get; private set; }

    public static bool IsLoaded => Data != null;

    public static void Initialize()
    {
        if (IsWasInitialized) return;
        IsWasInitialized = true;
        Instance ??= World.Persistent.Add(nameof(EventsDataProvider)).Add<EventsDataProvider>();
        Instance.Run(Instance.Load);
    }

    /// <summary>Starts the calendar anew, for developers who have set another day.</summary>
    public static void Restart()
    {
        RemoteConfig.Instance?.Fetch();
        IsWasInitialized = false;
        Initialize();
    }

    /// <summary>The feast that is on now.</summary>
    public static Event GetCurrentEvent() => Data?.GetCurrentEvent() ?? Event.None;

    async Task Load()
    {
        if (await GetConfig() is not { } config)
        {
            IsWasInitialized = false;
            return;
        }
        IsInitializationCompleted = true;
        Data = new([.. keys.Select(feast => new EventData(feast.Event, new(Text(feast.Key + "_from")), new(Text(feast.Key + "_to"))))]);
        _eventSwitchHandler.Handle(Data.GetCurrentEvent());

        string Text(string key) => config[key] is JsonValue value && value.TryGetValue<string>(out var text) ? text : "";
    }

    static async Task<JsonObject?> GetConfig()
    {
        if (RemoteConfig.Instance is not { } source)
        {
            Log.Error("RemoteConfig instance not found!");
            return null;
        }
        await source.WaitForConfigLoaded();
        if (source.CashedConfig == null) Log.Error("Failed to load remote config.");
        return source.CashedConfig;
    }
}
