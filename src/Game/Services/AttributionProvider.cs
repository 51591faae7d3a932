/*
 * Finds out through a client whether the player came by an advert, and passes events on to that
 * client. Init waits for the adverts to be ready; then InitAttribution settles consent, connects,
 * tells the listeners and asks for the attribution if no answer has been stored yet.
 * TakeAttribution keeps the answer in the preferences, where IsOrganicUser reads it. The client is
 * made at first use, and LocalAttribution plays that part by writing to the log.
 */
namespace Game.Services;

/// <summary>A company's program that finds out where a player has come from.</summary>
public interface IAttributionClient
{
    string InstallationId { get; }

    void SetStoreType(string store);

    /// <summary>Children are never asked: for them it only checks.</summary>
    bool CheckConsent();

    void OptIn();

    void Connect();

    /// <summary>Calls back with what it knows, or with nothing.</summary>
    void AskForAttribution(Action<Dictionary<string, string>?> answer);

    void SendEvent(string name, string? value = null);

    /// <summary>From now on it also learns what adverts bring.</summary>
    void FollowRevenue(IMediationManager adverts);
}

/// <summary>Once the adverts are there, asks once for each installation whether the player found the game without one.</summary>
public static class AttributionProvider
{
    const string FirstOpenKey = "AttributionFirstOpenComplete", OrganicKey = "OrganicUser";

    static SafeEvent<Action<IReadOnlyDictionary<string, string>>>? infoRecieved;
    static SafeEvent<Action>? initialized;

    /// <summary>
    /// Drops the client at the end of a run, so the next use makes a new one from the settings of
    /// that time.
    /// </summary>
    static AttributionProvider() => World.RunEnded += () => (client, IsAttributionInfoRecieved) = (null, false);

    public static event Action<IReadOnlyDictionary<string, string>> OnAttributionInfoRecieved { add => infoRecieved += value; remove => infoRecieved -= value; }

    public static event Action OnInitialized { add => initialized += value; remove => initialized -= value; }

    public static bool IsAttributionInfoRecieved { get; private set; }

    /// <summary>Also as long as nobody knows.</summary>
    public static bool IsOrganicUser => Preferences.GetInt(OrganicKey, 1) == 1;

    static AttributionSettings Settings => ServiceSettings.Current.Attribution;

    static IAttributionClient? client;

    /// <summary>
    /// Setting another client before first use keeps LocalAttribution from being made; setting null
    /// makes the next read create one.
    /// </summary>
    internal static IAttributionClient Client { get => client ??= new LocalAttribution(Settings.AndroidKey); set => client = value; }

    /// <summary>The start-up step.</summary>
    internal static void Init() => AdsManager.onCASManagerInitialized += OnCASManagerInitCallback;

    public static void SendEvent(string name, int? value = null)
    {
        // Nothing is sent when the game is set to count its players as children, or when Phone is
        // not on.
        if (Phone.IsOn && !Settings.ChildrenTargetAudience) Client.SendEvent(name, value?.ToString());
    }

    public static string GetAnalyticsInstallationId() => Client.InstallationId;

    static void OnCASManagerInitCallback(string? error)
    {
        if (error == null) AdsManager.onCASManagerInitialized -= OnCASManagerInitCallback;
        // Subscribed before InitAttribution, which raises the event once the client is connected.
        // Added afterwards, it would miss that call.
        if (Settings.IsIrldEnabled) OnInitialized += FollowRevenue;
        InitAttribution();
    }

    static void FollowRevenue()
    {
        // Does nothing without an advert manager, and the success line is logged only if the call
        // went through.
        if (AdsManager.current is { } adverts && Utils.Try(() => Client.FollowRevenue(adverts), "[Attribution] :: IRLD internal error."))
            OvraDebug.Analytics.Log("[Attribution] :: IRLD enabled.");
    }

    static void InitAttribution()
    {
        Client.SetStoreType(Settings.AppStoreType);
        // For children the consent is only read for the log, and OptIn is never called. This has
        // to be settled before Connect.
        if (Settings.ChildrenTargetAudience) OvraDebug.Analytics.Log($"[Attribution] :: Consent status {Client.CheckConsent()}.");
        else Client.OptIn();
        Client.Connect();
        ApplicationEventAgent.OnPause += ConnectAgain;
        OvraDebug.Analytics.Log("[Attribution] :: Initialized.");
        initialized.Invoke();
        // The key is written only when an answer has come. After a failure or an empty answer it
        // is still missing, so the next start asks again.
        if (Settings.SendAttributionInfo && !Preferences.HasKey(FirstOpenKey))
            Utils.Try(() => Client.AskForAttribution(TakeAttribution), "[Attribution] :: Problem with connection!");
    }

    static void ConnectAgain(bool paused)
    {
        // Connects anew when the game comes back from a pause, not when it goes into one.
        if (!paused && Phone.IsOn) Client.Connect();
    }

    static void TakeAttribution(Dictionary<string, string>? info)
    {
        if (info == null) return;
        // Taken out before the answer is logged and handed to the listeners, so neither gets it.
        // This changes the dictionary that the client gave.
        info.Remove("advertising_id");
        AnalyticsManager.Log("AttributionAttributionInfo", info.ToDictionary(pair => pair.Key, object (pair) => pair.Value));
        // An answer without a network leaves the stored organic value alone, but still counts as
        // the answer for this installation.
        if (info.TryGetValue("ad_network", out var network))
        {
            // The comparison is exact, capitals included; any other name marks the player as not
            // organic.
            var isOrganic = network == "organic";
            Preferences.SetInt(OrganicKey, isOrganic ? 1 : 0);
            AnalyticsManager.Log(isOrganic ? "OrganicUser" : "NotOrganicUser", "ad_network", network);
        }
        Preferences.SetInt(FirstOpenKey, 1);
        // Set before the listeners are called, so one that reads it then already sees true.
        IsAttributionInfoRecieved = true;
        infoRecieved.Invoke(info);
    }
}

/// <summary>Stands in for that company: everybody has found the game by himself. What it is told becomes a line of the log.</summary>
sealed class LocalAttribution(string key) : IAttributionClient
{
    public string InstallationId => "this computer";

    public void SetStoreType(string store) => Tell($"the store is \"{store}\"");

    public bool CheckConsent() => false;

    public void OptIn() => Tell("the player agrees");

    public void Connect() => Tell($"connected {(key == "" ? "without a key" : "with its key")}");

    /// <summary>
    /// Answers within the call, so TakeAttribution is done before InitAttribution returns. The
    /// dictionary is new each time, as the receiver may change it.
    /// </summary>
    public void AskForAttribution(Action<Dictionary<string, string>?> answer) => answer(new() { ["ad_network"] = "organic" });

    public void SendEvent(string name, string? value) => Tell($"{name} {value}");

    public void FollowRevenue(IMediationManager adverts) => adverts.Happened += news =>
    {
        // Cpm is the price of a thousand views, so one view brings a thousandth: 2.5 becomes
        // 0.0025. News without an impression brings nothing and is left out.
        if (news.Impression != null) Tell($"{news.Type} brought {news.Impression.Cpm / 1000}");
    };

    static void Tell(string text) => Log.Info("The attribution is told: " + text);
}
