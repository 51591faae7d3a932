using System.Text.Json;

namespace Common.Services.AppMetrics;

/// <summary>
/// Reports to an analytics company how players move through the game: sessions, scenes, times. Only events that the switches allow are
/// sent. It exists only in phone mode; on a desktop nothing is reported or stored.
/// </summary>
public sealed class AnalyticsManager : AgentObject<AnalyticsManager>
{
    const string SessionCountKey = "session_count", SceneListKey = "scene_list", LifeTimeKey = "lifetime", SceneEntersKey = "scene_enters";
    const string InstallReferrerKey = "InstallReferrerInited", OrganicKey = "InstallReferrerOrganic";
    const float CounterSeconds = 10;

    static IAnalyticsClient? client;

    readonly NativePlugin installReferrer = new("com.ovraplugins.installreferrer.InstallReferrer");
    List<string> _sceneList = [];
    Dictionary<string, int> _sceneDictionary = [];
    string _currentScene = "";
    double _roomEnterTime;
    int _sceneNumber, _lifeTime;
    Routine? _counterCoroutine;

    /// <summary>The number of this launch; 0 on a desktop.</summary>
    public static int SessionCount { get; private set; }

    /// <summary>Whether this is the first launch, and the player hasn't found a way into the game yet.</summary>
    public static bool IsFirstInit { get; private set; }

    /// <summary>Starts to report events to a client.</summary>
    internal static void Begin(IAnalyticsClient newClient)
    {
        client = newClient;
        CheckAgent();
    }

    /// <summary>Sends an event, unless the switches forbid it.</summary>
    public static void ReportEvent(string name, Dictionary<string, object>? parameters = null)
    {
        if (client != null && FBRemoteConfig.IsOn(ConfigKey.AppMetEnabled) && FBRemoteConfig.HasEvent(name)) client.Send(name, parameters);
    }

    public static void ReportEvent(string name, string key, object value) => ReportEvent(name, new() { [key] = value });

    public static void ReportAdRevenue(AdType type, AdImpression seen, bool ignoreConfig = false)
    {
        if (!ignoreConfig && !FBRemoteConfig.IsOn(ConfigKey.AppMetEnabled)) return;
        client?.Send("ad_revenue", new Dictionary<string, object>
        {
            ["amount"] = seen.Cpm / 1000, ["currency"] = "USD", ["network"] = seen.Network, ["unit_id"] = seen.Creative,
            ["unit_name"] = seen.Creative,
            ["type"] = type.ToString(), ["precision"] = "publisher_defined",
        });
    }

    /// <summary>Reports a step in the menu at the first launch.</summary>
    public static void FirstLaunchMenuEvent(string milestone)
    {
        if (IsFirstInit) ReportEvent("First_launch", milestone, "");
    }

    /// <summary>Ends the steps of the first launch; later ones aren't reported.</summary>
    internal static void EndFirstLaunch() => IsFirstInit = false;

    protected override void OnCreate()
    {
        base.OnCreate();
        SessionCount = Preferences.GetInt(SessionCountKey) + 1;
        IsFirstInit = SessionCount == 1;
        Preferences.SetInt(SessionCountKey, SessionCount);
        _lifeTime = Preferences.GetInt(LifeTimeKey);
        _sceneList = Read<JsonListWrapper>(SceneListKey)?.list ?? [];
        _sceneDictionary = Read<Dictionary<string, int>>(SceneEntersKey) ?? [];
    }

    /// <summary>Reads a stored value; returns null if it is missing or damaged.</summary>
    static T? Read<T>(string key) where T : class
    {
        try
        {
            return Preferences.GetString(key) is { Length: > 0 } text ? JsonSerializer.Deserialize<T>(text) : null;
        }
        catch (JsonException)
        {
            Log.Warning($"\"{key}\" is damaged and begins anew.");
            return null;
        }
    }

    protected override void OnEnable()
    {
        World.SceneChanged += ChangeScene;
        FBRController.OnRemoteLoadingDone += Init;
        ApplicationEventAgent.OnPause += SaveData;
        ApplicationEventAgent.OnQuit += SaveData;
        Phone.OnEnded += Destroy;
        if (World.Scene is { } scene) SendLoadAnalytics(scene.Name);
    }

    protected override void OnDisable()
    {
        World.SceneChanged -= ChangeScene;
        FBRController.OnRemoteLoadingDone -= Init;
        ApplicationEventAgent.OnPause -= SaveData;
        ApplicationEventAgent.OnQuit -= SaveData;
        Phone.OnEnded -= Destroy;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        client = null;
    }

    void Init()
    {
        FBRController.OnRemoteLoadingDone -= Init;
        ReportEvent("session_numb", SessionCount.ToString(), "");
        FirstLaunchMenuEvent("Inited metrics");
        if (!Preferences.HasKey(InstallReferrerKey)) SendInstallReferrer();
        else if (Preferences.HasKey(OrganicKey)) FBRemoteConfig.RefreshOrganicConfig(Preferences.GetInt(OrganicKey) == 1);
        else FBRemoteConfig.SendUserProperty();
    }

    /// <summary>
    /// Asks once where the player comes from. The answer is stored, and applied to the switches at every start, because each fetch brings
    /// the plain values back.
    /// </summary>
    void SendInstallReferrer()
    {
        var referrer = installReferrer.Call("getInstallReferrer") as string ?? "";
        Preferences.SetInt(InstallReferrerKey, 1);
        if (installReferrer.IsBroken)
        {
            ReportEvent("Partner", "Error", "");
            return;
        }
        var isOrganic = referrer.Contains("organic");
        Preferences.SetInt(OrganicKey, isOrganic ? 1 : 0);
        ReportEvent("Partner", isOrganic ? "Organic" : "Aquired", "");
        FBRemoteConfig.RefreshOrganicConfig(isOrganic);
    }

    void ChangeScene(Scene scene)
    {
        ChangeSceneEvent(_currentScene, "Exit");
        SendLoadAnalytics(scene.Name);
    }

    void SendLoadAnalytics(string scene)
    {
        _counterCoroutine?.Stop();
        _counterCoroutine = Run(CountTens());
        _sceneDictionary[scene] = _sceneDictionary.GetValueOrDefault(scene) + 1;
        ChangeSceneEvent(scene, "Enter");
        if (_currentScene != "")
        {
            ReportEvent("user_flow", SessionCount.ToString(), new Dictionary<string, object>
            {
                [_sceneNumber.ToString()] = new Dictionary<string, object> { [_currentScene] = Tens(Time.Now - _roomEnterTime) },
            });
        }
        ReportEvent("return", scene, _sceneDictionary[scene]);
        if (!_sceneList.Contains(scene))
        {
            _sceneList.Add(scene);
            ReportEvent("Discovered", scene, Tens(Time.Now + _lifeTime));
        }
        (_currentScene, _roomEnterTime) = (scene, Time.Now);
        _sceneNumber++;
    }

    static string Tens(double seconds) => Math.Ceiling(Math.Ceiling(seconds) / 10).ToString();

    IEnumerator CountTens()
    {
        while (true)
        {
            yield return Wait.Seconds(CounterSeconds);
            ReportEvent("10_counter", _currentScene, "");
        }
    }

    static void ChangeSceneEvent(string scene, string move) =>
        ReportEvent("funnel", scene, new Dictionary<string, object> { [move] = ToClock((int)Math.Ceiling(Time.Now)) });

    /// <summary>Formats seconds as minutes and seconds, such as 3:07.</summary>
    public static string ToClock(int seconds) => $"{seconds / 60}:{seconds % 60:00}";

    void SaveData(bool paused)
    {
        if (paused) SaveData();
    }

    void SaveData()
    {
        if (_sceneList.Count == 0) return;
        Preferences.SetInt(LifeTimeKey, _lifeTime + (int)Time.Now);
        Preferences.SetString(SceneListKey, JsonSerializer.Serialize(new JsonListWrapper(_sceneList)));
        Preferences.SetString(SceneEntersKey, JsonSerializer.Serialize(_sceneDictionary));
        Preferences.Save();
    }

    /// <summary>The stored form of a list.</summary>
    sealed record JsonListWrapper(List<string> list);
}
