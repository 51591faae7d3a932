/*
 * Fetches the list as a pack of its own through LoadAssetBundle and keeps only the parsed
 * dictionary. GetManifest answers at once from state and instance, joins a running load through
 * waiting, or starts one with Load; Take then stores the result and answers the callers. A load is
 * running as long as loader isn't null. The result, even a failed one, stays until a forced
 * request or Unload.
 */
using System.Text.Json;
using static Ovra.Languages;

namespace Ovra;

/// <summary>
/// The storage's list of packs, with a hash of each one's content. It is loaded once; callers that ask meanwhile wait for the same load.
/// </summary>
public static class MainManifest
{
    public enum State : byte { Empty = 0, Unloaded = 1, Loaded = 2, NotFound = 3 }

    const string CachePref = "MainManifestCacheVersion", TimePref = "MainManifestLastTime", FileName = "AssetBundleManifest.json";
    const int MostVersions = 15;

    static IReadOnlyDictionary<string, string>? instance;
    static LoadAssetBundle? loader;
    static Action<IReadOnlyDictionary<string, string>?>? waiting;
    static State state;

    public static State GetState() => state;

    /// <summary>
    /// The Disabled bit outweighs the others: 1 and 2 together, 3, still turn the list off.
    /// </summary>
    public static bool IsEnabledManifestLogic() =>
        OvraSettings.AllowedAssetBundles() && !BundlesManager.settings.manifest_state.HasFlag(ManifestLogic.Disabled);

    /// <summary>
    /// The state becomes Unloaded, not Empty, so the next request loads the list again without
    /// NextVersion taking it as due.
    /// </summary>
    public static void Unload() => (instance, state) = (null, State.Unloaded);

    /// <param name="result_call">Gets the packs' names and hashes, or null.</param>
    /// <param name="force_up_version">Asks the storage again, even if the list is already loaded.</param>
    public static void GetManifest(Action<IReadOnlyDictionary<string, string>?> result_call, bool force_up_version = false)
    {
        ArgumentNullException.ThrowIfNull(result_call);
        // Checked first, so even a forced request joins the running load instead of starting a
        // second one.
        if (loader != null) waiting += result_call;
        else if (!force_up_version && state is State.Loaded or State.NotFound) result_call(instance);
        else if (!IsEnabledManifestLogic())
        {
            state = State.NotFound;
            result_call(null);
        }
        else
        {
            waiting = result_call;
            Load(NextVersion(force_up_version));
        }
    }

    /// <summary>The version number for the request. A new number makes the cached list outdated.</summary>
    static int NextVersion(bool force)
    {
        // The remainder keeps a raised number within 1 to 15: a stored 14 becomes 15, and a stored
        // 15 becomes 1.
        var counter = Preferences.GetInt(CachePref) % MostVersions;
        var days = BundlesManager.settings.update_manifest_delay;
        var isDue = force || (state == State.Empty && (days < 1 || Utils.HasTimePassed(TimePref, days)));
        // Offline, neither the counter nor the time is touched, so the update isn't used up by a
        // request that can't succeed.
        if (!isDue || !NetworkReachabilityHandler.IsReachable) return counter;
        Preferences.SetInt(CachePref, ++counter);
        if (days >= 1) Utils.SetCurrentTimeToPref(TimePref);
        return counter;
    }

    static void Load(int counter)
    {
        state = State.Empty;
        var path = new PathInfo(BundlesManager.GetBundle(BundlesManager.localizedBundle).path.prefix, PathInfo.GetPlatformFolderName());
        // The counter goes into the hash that names the cached file. With global version 5,
        // counter 3 gives 20 and counter 4 gives 25, which isn't cached yet and is downloaded.
        loader = new LoadAssetBundle(path.Path(Language.None)).AllowRestartAfterError(false).AllowUpdateApp(false)
            .SetWaitNetworkReachable(BundlesManager.settings.wait_network_for_sounds)
            .SetHash(OvraSettings.settings.global_assets_version * (UInt128)(counter + 1)).OnComplete(Take);
        loader.LoadOnZeroScene();
    }

    static void Take(AssetBundle? bundle)
    {
        // Cleared first, so that a missing pack or an unreadable file ends as NotFound and not
        // with the old list.
        instance = null;
        if (bundle?.Find(FileName) is { } file)
            Utils.Try(() => instance = JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllText(file)), "Manifest");
        bundle?.Unload();
        (loader, state) = (null, instance == null ? State.NotFound : State.Loaded);
        // The state is settled and waiting emptied before the calls, so a callback may call
        // GetManifest again without its request being lost.
        var calls = waiting;
        waiting = null;
        calls?.Invoke(instance);
    }

    public static void UpdateAvailableLanguagesList(IReadOnlyDictionary<string, string>? manifest)
    {
        // Without a manifest the languages stay as they are.
        if (manifest != null && BundlesManager.settings.manifest_state.HasFlag(ManifestLogic.CheckLanguages))
            OvraSettings.settings.available_languages = GetAvailableInManifes(manifest);
    }

    /// <summary>The languages that come with the game, followed by those that have a pack.</summary>
    public static Language[] GetAvailableInManifes(IReadOnlyDictionary<string, string> manifest, List<string>? not_localized_result = null)
    {
        var ending = BundlesManager.GetBundle(BundlesManager.localizedBundle).path.postfix;
        List<Language> languages = [.. OvraSettings.settings.localized_local_storage];
        foreach (var name in manifest.Keys)
        {
            // With the ending ".locale", "abc.locale" loses 7 characters and "abc" is looked up. A
            // name no longer than the ending becomes "", which doesn't parse.
            var isLanguage = Enum.TryParse<Language>(name.Length > ending.Length ? name[..^ending.Length] : "", ignoreCase: true,
                out var language);
            if (!isLanguage) not_localized_result?.Add(name);
            else if (!languages.Contains(language)) languages.Add(language);
        }
        return [.. languages];
    }
}
