/*
 * Runs a load as a coroutine in GetInstruction. An address that isn't a URL is opened directly;
 * otherwise the version in bundle_hash is read from BundleCache, after Fetch has downloaded it if
 * it was missing. Fetch makes one request, which Watch follows, and leaves last_error and
 * attempts_left for IsBreakOnError to decide on another. The result goes out through Deliver, and
 * isDone is checked after the waits so that a load that has ended meanwhile delivers nothing.
 * Callers chain the option methods before they start the load.
 */
namespace Ovra;

/// <summary>
/// Loads one content pack: from this computer, or from an HTTPS storage, once for each version. After any failure the callbacks get null.
/// </summary>
public sealed class LoadAssetBundle(string bundle_url) : LoadableObject(bundle_url)
{
    const float PauseAfterError = 3, Patience = 5;

    /// <summary>
    /// Shared by all loaders. Once a failure has set it, nothing here resets it, so later downloads
    /// go straight to the alternative address if there is one.
    /// </summary>
    static bool isUsingAlternativeServer;

    event Action<AssetBundle?>? OnLoadDone;
    Download? download;
    string last_error = "";
    long attempts_left;

    public string bundle_url => identifier;

    /// <summary>The version of the pack; 0 stands for the settings' version of all content.</summary>
    public UInt128 bundle_hash { get; private set; }

    public bool allow_wait_connection { get; private set; } = true;

    /// <summary>
    /// Whether the player is asked to update the game when the storage no longer has the pack. This happens on a phone only.
    /// </summary>
    public bool allow_update_app_dialogue { get; private set; } = true;
    /// <summary>
    /// Counts the repeats after a failed request: 3 allows up to four requests, 0 a single one. A
    /// switch to the alternative server adds one more.
    /// </summary>
    public int allowed_attempts { get; private set; } = 3;

    public override float progress => isDone ? 1 : download?.Progress ?? 0;

    public LoadAssetBundle OnComplete(Action<AssetBundle?> callback) => Set(() => OnLoadDone += callback);

    /// <summary>Sets a callback that is called before all others.</summary>
    internal LoadAssetBundle TakenBy(Action<AssetBundle?> owner) => Set(() => OnLoadDone = owner + (OnLoadDone - owner));

    public LoadAssetBundle SetGlobalVersion() => SetHash(OvraSettings.settings.global_assets_version);

    public LoadAssetBundle SetVersion(uint version) => SetHash(version);

    /// <summary>
    /// The other version setters end here too, so the last call counts. The hash is part of the
    /// path in the cache; another value means another file.
    /// </summary>
    public LoadAssetBundle SetHash(UInt128 hash) => Set(() => bundle_hash = hash);

    public LoadAssetBundle SetWaitNetworkReachable(bool wait) => Set(() => allow_wait_connection = wait);

    public LoadAssetBundle AllowUpdateApp(bool allow) => Set(() => allow_update_app_dialogue = allow);

    public LoadAssetBundle AllowRestartAfterError(bool allow) => AllowRestartAfterError(allow ? 3 : 0);

    public LoadAssetBundle AllowRestartAfterError(int attempts) => Set(() => allowed_attempts = attempts);

    public LoadAssetBundle ClearAllCachedVersions() => Set(() => BundleCache.Clear(identifier));

    public bool IsCached() => BundleCache.Has(identifier, bundle_hash);

    LoadAssetBundle Set(Action set)
    {
        set();
        return this;
    }

    /// <summary>Passes the pack to all callbacks, each once.</summary>
    public void CallLoadDoneEvent(AssetBundle? bundle)
    {
        // The list is emptied before the calls, so a callback that is added during them is kept
        // for the next delivery.
        var waiting = OnLoadDone;
        OnLoadDone = null;
        if (waiting != null) Utils.Try(() => waiting(bundle), "Load AssetBundle");
    }

    void Deliver(AssetBundle? bundle)
    {
        // Only the callbacks get hold of the pack, whose folder is already mounted. Without a
        // receiver nobody could unload it, whereas a failed load leaves nothing behind.
        if (OnLoadDone == null && bundle != null)
            OvraDebug.AssetBundles.Error($"Load '{bundle.name}' bundle has no receiver for OnComplete callback.");
        CallLoadDoneEvent(bundle);
    }

    /// <summary>
    /// Drops the callbacks, so that an aborted load can't hand its pack to them. ManagedBundle
    /// relies on this when it changes to another address.
    /// </summary>
    public override void Dispose()
    {
        base.Dispose();
        OnLoadDone = null;
        download?.Dispose();
    }

    protected override IEnumerator GetInstruction()
    {
        if (bundle_hash == 0) SetGlobalVersion();
        if (!Download.IsValidURL(identifier))
        {
            Deliver(AssetBundle.Load(identifier));
            yield break;
        }
        OvraDebug.AssetBundles.Log($"Start Load: {identifier} Cached: {IsCached()}");
        if (!IsCached())
        {
            if (allow_wait_connection)
                yield return NetworkReachabilityHandler.WaitAllowLoading(() => !isDone, SceneLoaderBase.IsLoadingLevel);
            else if (!NetworkReachabilityHandler.IsReachable)
            {
                // The pack isn't cached and waiting isn't allowed, so the callers get their null
                // now. A cached pack never comes here and loads without a network.
                OvraDebug.AssetBundles.Log($"Skip Load: {identifier} Not Reachable network");
                Deliver(null);
                yield break;
            }
            (attempts_left, last_error) = (allowed_attempts, "");
            Report("Started");
            // If waiting isn't allowed, losing the network ends the loop even while attempts are
            // left.
            while (!isDone && (allow_wait_connection || NetworkReachabilityHandler.IsReachable) && !IsCached())
            {
                yield return Fetch();
                // IsBreakOnError also uses up an attempt, so it stands last and runs only after a
                // real failure.
                if (!isDone && !IsCached() && IsBreakOnError(last_error)) break;
            }
        }
        if (!isDone) Deliver(IsCached() ? LoadCached() : null);
    }

    /// <summary>Loads the pack from the cache. One that can't be read is deleted, and downloaded again the next time.</summary>
    AssetBundle? LoadCached()
    {
        // The cached file is named after its version, so the pack takes its name from the address.
        // ManagedBundle compares that name to see whether the right pack is already loaded.
        var pack = AssetBundle.Load(BundleCache.PathOf(identifier, bundle_hash), Path.GetFileName(identifier));
        if (pack == null) BundleCache.Clear(identifier);
        return pack;
    }

    IEnumerator Fetch()
    {
        var settings = BundlesManager.settings;
        var alternative = settings.global_bundle_storage_alernativePath == "" ? ""
            : identifier.Replace(OvraSettings.settings.global_bundle_storage_path, settings.global_bundle_storage_alernativePath);
        // Disposed when Fetch ends, after a timeout too, before the next attempt begins.
        using var running = download = new Download(isUsingAlternativeServer && alternative != "" ? alternative : identifier,
            BundleCache.PathOf(identifier, bundle_hash)).Begin();
        yield return Watch(running);
        if (isDone) yield break;
        if (running.Error == "")
        {
            // Other versions are deleted only now, after a success; a failed download leaves them
            // in place.
            BundleCache.Clear(identifier, except: bundle_hash);
            Report("Done");
            yield break;
        }
        var error = running.IsOver ? $"{running.Error}|Code:{running.Code}" : "Timeout";
        OvraDebug.AssetBundles.Error($"Load error: {error}. URL: {identifier}");
        // The same error several times in a row is reported once.
        if (error != last_error) Report(error);
        last_error = error;
        if (running.Code == 404)
        {
            // Repeating won't bring back a missing file: 0 makes IsBreakOnError end the loop, and
            // the alternative server isn't tried.
            attempts_left = 0;
            if (allow_update_app_dialogue && Phone.IsOn) yield return AskToUpdate();
        }
        else if (alternative != "" && !isUsingAlternativeServer)
        {
            (isUsingAlternativeServer, attempts_left) = (true, attempts_left + 1);
            Report("Change server");
        }
        else if (attempts_left > 0) yield return Wait.RealSeconds(PauseAfterError);
    }

    static void Report(string what) => AnalyticsManager.Log(AnalyticsEvents.DownloadFromServer, "asset_bundle", what);

    /// <summary>Asks the player to update the game. A player who declines goes on without the pack.</summary>
    static IEnumerator AskToUpdate()
    {
        ServiceMessage.Hide();
        var panel = WarningPanel.ShowUpdateApplication();
        while (panel == WarningPanel.Instance) yield return null;
    }

    /// <summary>Follows a download until it ends, or until nothing has come for too long.</summary>
    IEnumerator Watch(Download running)
    {
        // No byte count equals -1, so the first pass sets the limit. New data moves it on: with a
        // timeout of 10 in the settings, the wait ends after 15 seconds without progress.
        var (received, limit) = (-1L, 0.0);
        var panel = new NetworkPanel();
        while (!running.IsOver && !isDone)
        {
            content_length = running.Length;
            panel.Follow();
            if (running.Received != received)
                (received, limit) = (running.Received, Time.RealNow + OvraSettings.settings.asset_bundle_request_timeout + Patience);
            else if (Time.RealNow > limit) break;
            yield return null;
        }
        panel.Show(false);
    }

    bool IsBreakOnError(string message)
    {
        OvraDebug.AssetBundles.Log($"{message} Attempts left:{attempts_left}");
        // Compares first and counts down afterwards: 3, 2 and 1 let the loop go on, 0 ends it.
        return attempts_left-- < 1;
    }
}
