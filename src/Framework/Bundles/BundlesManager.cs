using System.Text.Json;
using System.Text.Json.Serialization;

namespace Ovra;

/// <summary>Loads and holds all content packs of the game. If the settings allow no packs, it does nothing.</summary>
public static class BundlesManager
{
    public const int localizedBundle = 0, nonLocalizedBundle = 1;

    static readonly JsonSerializerOptions format = new()
    {
        Converters = { new JsonStringEnumConverter() },
        ReadCommentHandling = JsonCommentHandling.Skip
    };

    static BundlesSettingsData? data;
    static int prepareNowIndex;

    public static BundlesSettingsData settings
    {
        get => data ??= Assets.Find("data/AssetBundlesSettings.json") is { } file
            ? JsonSerializer.Deserialize<BundlesSettingsData>(File.ReadAllBytes(file), format)!
            : new();
        internal set => data = value;
    }

    public static ManagedBundle GetBundle(int index) => settings.bundles[index];

    public static ManagedBundle? GetBundle(string name) => Array.Find(settings.bundles, bundle => bundle.path.postfix == name);

    public static int CountBundles() => settings.bundles.Length;

    public static void LoadForNextScene(int index, Action<AssetBundle?> callback) =>
        GetBundle(index).OnNextLoad(callback).LoadForNextScene();

    public static void LoadAsync(int index, Action<AssetBundle?> callback) => GetBundle(index).OnNextLoad(callback).LoadAsync();

    /// <summary>
    /// Called by <see cref="AwakeStatic"/> once the first scene is there. Loads the packs for all scenes first; then, in the background and
    /// one after the other, those that are marked to be ready early.
    /// </summary>
    internal static void Prepare()
    {
        AwakeStatic.Done(typeof(BundlesManager));
        if (!OvraSettings.AllowedAssetBundles()) return;
        OvraDebug.AssetBundles.SetEnabled(settings.debug_mode);
        MainManifest.GetManifest(_ =>
        {
            foreach (var bundle in settings.bundles) bundle.InitDependentLogic();
            World.SceneChanged += AfterFirstScene;
        });
    }

    static void AfterFirstScene(Scene scene)
    {
        World.SceneChanged -= AfterFirstScene;
        PrepareNext(null);
    }

    static void PrepareNext(AssetBundle? before)
    {
        while (prepareNowIndex < settings.bundles.Length)
        {
            var bundle = settings.bundles[prepareNowIndex++];
            if (!bundle.IsNeedPrepareLoad()) continue;
            bundle.OnNextLoad(PrepareNext).LoadAsync();
            return;
        }
    }

    [HiddenMenuExtension(HiddenMenuExtension.Utility)]
    public static void AddReloadBundlesToHiddenMenu(Node parent) =>
        CanvasConstructor.AddButton(parent, "Update bundles", UpdateAndReloadAllBundles);

    /// <summary>Asks the storage for new versions. If it answers, all loaded packs and the scene are loaded again.</summary>
    public static void UpdateAndReloadAllBundles()
    {
        MainManifest.GetManifest(MainManifest.UpdateAvailableLanguagesList, force_up_version: true);
        MainManifest.GetManifest(manifest =>
        {
            if (manifest == null)
            {
                ServiceMessage.Show("There are no content packs to update.", 2);
                return;
            }
            foreach (var bundle in settings.bundles.Where(bundle => bundle.loadedBundle != null))
            {
                bundle.Unload();
                bundle.LoadForNextScene();
            }
            SceneLoaderBase.SwitchToScene(SceneLoaderBase.GetCurrentSceneName());
        });
    }
}
