using System.Text.Json.Nodes;

namespace Common.Infrastructure;

/// <summary>
/// The calendar of the feasts. It starts once in a run, as soon as the installed content is ready, and dresses the building for the present
/// feast; if the program stays open, it looks again before each floor and the menu. If the configuration is missing, there are no feasts
/// until <see cref="Initialize"/> is called again.
/// </summary>
public sealed class EventsDataProvider : Component
{
    static readonly (Event Event, string Key)[] keys =
        [(Event.Easter, "easter"), (Event.Summer, "summer"), (Event.Halloween, "halloween"), (Event.WinterHolidays, "winter")];

    static Event today;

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

    /// <summary>
    /// The feast for which the whole building is dressed. It never changes within a scene, nor on the way through a game: who begins one of
    /// the feast's games before midnight also ends it, and is paid for it.
    /// </summary>
    public static Event GetCurrentEvent() => today;

    protected override void OnEnable() => SceneLoaderBase.OnScreenObscured += LookAgain;

    protected override void OnDisable() => SceneLoaderBase.OnScreenObscured -= LookAgain;

    void LookAgain()
    {
        var next = SceneLoaderBase.GetTargetSceneName();
        if (Data != null && (next == nameof(Scenes.MainMenu) || SceneFloors.All.Any(floor => next == floor.ToString()))) Dress(Data);
    }

    void Dress(EventsData calendar)
    {
        today = calendar.GetCurrentEvent();
        _eventSwitchHandler.Handle(today);
    }

    async Task Load()
    {
        if (await GetConfig() is not { } config)
        {
            IsWasInitialized = false;
            return;
        }
        IsInitializationCompleted = true;
        Data = new([.. keys.Select(feast => new EventData(feast.Event, new(Text(feast.Key + "_from")), new(Text(feast.Key + "_to"))))]);
        Dress(Data);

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
