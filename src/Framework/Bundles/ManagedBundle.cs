using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Text.Json.Serialization;
using static Ovra.Languages;

namespace Ovra;

/// <summary>One content pack that the game knows: its address, the scenes that need it, and the pack itself while it is loaded.</summary>
public sealed record ManagedBundle : ISceneOffer
{
    const string globalVersionFolder = "gvf";

    LoadAssetBundle? loader;
    event Action<AssetBundle>? eachLoad;

    public PathInfo path { get; init; } = new("", "");
    public string versionFolder { get; init; } = globalVersionFolder;
    public int allowRestartAfterErrorAttemts { get; init; } = 3;

    /// <summary>The names of the scenes that need the pack.</summary>
    public string[] dependentScenesArray { get; init; } = [];
    public bool dependentAllScenes { get; init; }

    /// <summary>Whether there is one such pack for each language.</summary>
    public bool localized { get; init; }

    /// <summary>Whether the pack is loaded in the background after the start.</summary>
    public bool awakePrepare { get; init; }
    public bool unloadOnOtherScenes { get; init; }

    [JsonIgnore]
    public AssetBundle? loadedBundle { get; private set; }

    [JsonIgnore]
    public float progress => loader?.progress ?? (loadedBundle != null ? 1 : 0);

    public string GetURL(Language language) => path.Path(
        language, Assets.Root, PathInfo.GetPlatformFolderName(),
        versionFolder == globalVersionFolder ? OvraSettings.settings.global_assets_version_folder : versionFolder);

    public override string ToString() => GetURL(localized ? LocalizationManager.GetLanguage() : Language.None);

    public bool IsCached() => BundleCache.Has(ToString(), PrepareLoader().bundle_hash);

    public ManagedBundle OnNextLoad(Action<AssetBundle?> callback)
    {
        PrepareLoader().OnComplete(callback);
        return this;
    }

    public ManagedBundle OnEachLoad(Action<AssetBundle> callback)
    {
        eachLoad += callback;
        return this;
    }

    /// <summary>Returns the loader for the next load, so that its options can be set. Another address makes a new loader.</summary>
    public LoadAssetBundle PrepareLoader(string url = "")
    {
        if (loader is { isDone: false } && (url == "" || url == loader.bundle_url)) return loader;
        loader?.Dispose();
        loader = new LoadAssetBundle(url == "" ? ToString() : url).AllowRestartAfterError(allowRestartAfterErrorAttemts);
        if (versionFolder == globalVersionFolder) loader.SetGlobalVersion();
        else loader.SetVersion(ConstSettings.GetVersionNumber(versionFolder));
        if (BundlesManager.settings.manifest_state.HasFlag(ManifestLogic.CheckHashVersion)) MainManifest.GetManifest(TakeHash);
        return loader;
    }

    /// <summary>Reads the pack's hash from the list of packs, which may arrive when the pack is already loaded.</summary>
    void TakeHash(IReadOnlyDictionary<string, string>? manifest)
    {
        if (loader is { } next && manifest?.GetValueOrDefault(Path.GetFileName(next.bundle_url)) is { } text
            && UInt128.TryParse(text, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var hash))
            next.SetHash(hash);
    }

    public ManagedBundle LoadForNextScene() => Load(prepared => prepared.LoadForNextScene());

    public ManagedBundle LoadAsync() => Load(prepared => prepared.LoadAsync());

    public ManagedBundle LoadOnZeroScene() => Load(prepared => prepared.LoadOnZeroScene());

    ManagedBundle Load(Action<LoadAssetBundle> start)
    {
        var prepared = PrepareLoader();
        if (loadedBundle is { } loaded && loaded.name == Path.GetFileName(prepared.bundle_url)) prepared.CallLoadDoneEvent(loaded);
        else start(prepared.TakenBy(OnBundleLoaded));
        return this;
    }

    void OnBundleLoaded(AssetBundle? bundle)
    {
        OvraDebug.AssetBundles.Log(bundle == null ? "OnBundleLoaded is Null" : "Loaded in memory " + bundle.name);
        if (bundle == null) return;
        loadedBundle?.Unload();
        (loadedBundle, loader) = (bundle, null);
        eachLoad?.Invoke(bundle);
    }

    /// <summary>Finds a picture of the pack while it is loaded.</summary>
    public bool TryLoadAsset(string name, [NotNullWhen(true)] out Picture? picture) =>
        (picture = loadedBundle?.Find($"art/{name}.svg") is { } file ? Picture.Open(file) : null) != null;

    public void Unload()
    {
        if (loadedBundle == null) return;
        OvraDebug.AssetBundles.Log("Unload from memory " + loadedBundle.name);
        loadedBundle.Unload();
        loadedBundle = null;
    }

    public void AbortLoad()
    {
        loader?.Dispose();
        loader = null;
    }

    /// <summary>Adds the pack to the offers between scenes if scenes need it; called once, at the start of the game.</summary>
    internal void InitDependentLogic()
    {
        if (dependentAllScenes) LoadForNextScene();
        else if (dependentScenesArray.Length > 0)
        {
            SceneLoaderBase.AddOffer(this);
            if (dependentScenesArray.Contains(SceneLoaderBase.GetTargetSceneName())) LoadForNextScene();
        }
    }

    internal bool IsNeedPrepareLoad() =>
        !dependentAllScenes && awakePrepare && loadedBundle == null
            && (!unloadOnOtherScenes || dependentScenesArray.Length == 0 || !IsCached());

    int ISceneOffer.priority => 500;
    bool ISceneOffer.type => false;
    bool ISceneOffer.IsValid => true;
    bool ISceneOffer.IsEmpty => dependentAllScenes || dependentScenesArray.Length == 0;
    IReadOnlyCollection<string>? ISceneOffer.ScenesList => dependentScenesArray;
    string? ISceneOffer.OfferScene => null;

    bool ISceneOffer.CanBeShown(string current_scene, string target_scene) => false;

    /// <summary>Loads or frees the pack, depending on whether the next scene needs it. It never delays a transition.</summary>
    OfferReply ISceneOffer.TryShow(string current_scene, string target_scene)
    {
        if (current_scene == target_scene) return OfferReply.Skipped;
        var isNeeded = dependentScenesArray.Contains(target_scene);
        if (loadedBundle == null && isNeeded) LoadForNextScene();
        else if (loadedBundle != null && !isNeeded && unloadOnOtherScenes) Unload();
        return OfferReply.Skipped;
    }
}
