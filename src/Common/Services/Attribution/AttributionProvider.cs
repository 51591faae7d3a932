/*
 * Waits for the adverts manager to report, then sets up the attribution client and, if the
 * settings want it and no answer is stored yet, asks where the player came from. Init only
 * subscribes; the callback runs InitAttribution, which connects, raises OnInitialized and passes
 * TakeAttribution to the client. The answer is kept in Preferences, where IsOrganicUser reads it,
 * and goes on to the listeners of OnAttributionInfoRecieved. Client and Behaviour are made at
 * first use and then shared.
 */
namespace Common.Services;

/// <summary>Finds out, once for each installation, whether the player came by an advert. It asks when the adverts are ready.</summary>
public static class AttributionProvider
{
    const string FirstOpenKey = "AttributionFirstOpenComplete", OrganicKey = "OrganicUser";

    static SafeEvent<Action<IReadOnlyDictionary<string, string>>>? infoRecieved;
    static SafeEvent<Action>? initialized;
    static IAttributionClient? client;
    static AttributionCallbackObject? _behaviour;

    public static event Action<IReadOnlyDictionary<string, string>> OnAttributionInfoRecieved
    {
        add => infoRecieved += value;
        remove => infoRecieved -= value;
    }

    public static event Action OnInitialized { add => initialized += value; remove => initialized -= value; }

    public static bool IsAttributionInfoRecieved { get; private set; }

    /// <summary>Whether the player came without an advert; true as long as that isn't known.</summary>
    public static bool IsOrganicUser => Preferences.GetInt(OrganicKey, 1) == 1;

    /// <summary>The settings of the attribution. They are missing in a player's game, where nothing may ask for them.</summary>
    public static AttributionSettings Settings => ServiceSettings.Current.Attribution ??
        throw new InvalidOperationException(
            "Attribution settings not found. To create settings select: Assets/Attribution/Attribution Settings in editor menu");

    public static string GetCurrentPlatformKey() => Settings.AndroidKey;

    /// <summary>
    /// A client set before the first read keeps LocalAttribution from being made; making it reads
    /// Settings, which throws where they are missing.
    /// </summary>
    internal static IAttributionClient Client { get => client ??= new LocalAttribution(GetCurrentPlatformKey()); set => client = value; }

    static AttributionCallbackObject Behaviour =>
        _behaviour ??= World.Persistent.Add(nameof(AttributionCallbackObject)).Add<AttributionCallbackObject>();

    /// <summary>Registers the attribution at start-up.</summary>
    internal static void Init() => AdsManager.onCASManagerInitialized += OnCASManagerInitCallback;

    public static void SendEvent(string name, int? value = null)
    {
        // Phone.IsOn is tested first, so that on a desktop Settings isn't read and can't throw.
        if (Phone.IsOn && !Settings.ChildrenTargetAudience) Client.SendEvent(name, value?.ToString());
    }

    public static string GetAnalyticsInstallationId() => Client.InstallationId;

    /// <summary>Runs a routine that goes on while scenes change.</summary>
    public static Routine StartCoroutine(IEnumerator routine) => Behaviour.Run(routine);

    static void OnCASManagerInitCallback(string? error)
    {
        // Only a report without an error ends the subscription; after an error the setup below
        // still runs, and a later report runs it again.
        if (error == null) AdsManager.onCASManagerInitialized -= OnCASManagerInitCallback;
        // Must come before InitAttribution, which raises OnInitialized; a later subscriber would
        // miss that call.
        if (Settings.IsIrldEnabled) OnInitialized += FollowRevenue;
        InitAttribution();
    }

    static void FollowRevenue()
    {
        if (AdsManager.current is { } adverts && Utils.Try(() => Client.FollowRevenue(adverts), "[Attribution] :: IRLD internal error."))
            OvraDebug.Analytics.Log("[Attribution] :: IRLD enabled.");
    }

    static void InitAttribution()
    {
        // Read only to create the component, which reconnects the client when the game returns to
        // the foreground.
        _ = Behaviour;
        Client.SetStoreType(Settings.AppStoreType);
        if (Settings.ChildrenTargetAudience) OvraDebug.Analytics.Log($"[Attribution] :: Consent status {Client.CheckConsent()}.");
        else Client.OptIn();
        Client.Connect();
        OvraDebug.Analytics.Log("[Attribution] :: Initialized.");
        initialized.Invoke();
        // TakeAttribution alone writes FirstOpenKey, so a failed request or a null answer leaves
        // the question open for the next start.
        if (Settings.SendAttributionInfo && !Preferences.HasKey(FirstOpenKey))
            Utils.Try(() => Client.AskForAttribution(TakeAttribution), "[Attribution] :: Problem with connection!");
    }

    static void TakeAttribution(Dictionary<string, string>? info)
    {
        if (info == null) return;
        info.Remove("advertising_id");
        AnalyticsManager.Log("AttributionAttributionInfo", info.ToDictionary(pair => pair.Key, object (pair) => pair.Value));
        if (info.TryGetValue("ad_network", out var network))
        {
            // Only the exact text "organic" stores 1. Without an ad_network entry nothing is
            // stored, and IsOrganicUser keeps its earlier value, or true if there is none.
            var isOrganic = network == "organic";
            Preferences.SetInt(OrganicKey, isOrganic ? 1 : 0);
            AnalyticsManager.Log(isOrganic ? "OrganicUser" : "NotOrganicUser", "ad_network", network);
        }
        Preferences.SetInt(FirstOpenKey, 1);
        IsAttributionInfoRecieved = true;
        infoRecieved.Invoke(info);
    }
}
