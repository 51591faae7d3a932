using static Ovra.Languages;

namespace Ovra;

/// <summary>
/// Loads the sounds of languages from content packs: one for each language, and one for all. If several languages are chosen in a row, the
/// last one counts.
/// </summary>
public sealed class LocalizationBundles : LocalizationStorage
{
    Language target_lang;

    public LocalizationBundles() => MainManifest.GetManifest(InitMainManifest);

    public event Action<Language>? OnTargetChanged;

    /// <summary>Called by <see cref="AwakeStatic"/> once the first scene is there; does nothing unless the settings allow packs.</summary>
    internal static void Prepare()
    {
        AwakeStatic.Done(typeof(LocalizationBundles));
        if (OvraSettings.AllowedAssetBundles()) LocalizationManager.Initialize(new LocalizationBundles());
    }

    static ManagedBundle OfLanguage => BundlesManager.GetBundle(BundlesManager.localizedBundle);

    /// <summary>Does nothing here: the first language is chosen when the list of packs is loaded.</summary>
    public override void InitLanguage() { }

    public override Language GetLoadedLang() => target_lang != Language.None ? target_lang : DetectLanguage();

    public override bool IsLanguageReady() => target_lang == loaded_lang && base.IsLanguageReady();

    void InitMainManifest(IReadOnlyDictionary<string, string>? manifest)
    {
        var forAll = BundlesManager.GetBundle(BundlesManager.nonLocalizedBundle);
        forAll.PrepareLoader().SetWaitNetworkReachable(BundlesManager.settings.wait_network_for_sounds);
        forAll.LoadOnZeroScene();
        MainManifest.UpdateAvailableLanguagesList(manifest);
        InitLanguage(GetOverrideLanguage(DetectLanguage(checkAvailable: false)));
    }

    public override void InitLanguage(Language required)
    {
        if (required == target_lang) return;
        if (target_lang != Language.None) OfLanguage.AbortLoad();
        var isListed = MainManifest.GetState() == MainManifest.State.Loaded;
        if (isListed && !IsAvailable(required))
        {
            if (loaded_lang == Language.None && required == GetMainLanguage())
            {
                OvraDebug.Localization.Error($"Initialization language are skipped because {required} bundles not found.");
                return;
            }
            required = loaded_lang != Language.None ? loaded_lang : GetMainLanguage();
        }
        target_lang = required;
        OnTargetChanged?.Invoke(required);
        if (required != loaded_lang) Load(required, isSure: isListed || required == GetMainLanguage());
    }

    void Load(Language language, bool isSure)
    {
        OfLanguage.PrepareLoader(OfLanguage.GetURL(language)).AllowRestartAfterError(isSure).AllowUpdateApp(isSure)
            .SetWaitNetworkReachable(BundlesManager.settings.wait_network_for_sounds).OnComplete(Take);
        OfLanguage.LoadOnZeroScene();
    }

    /// <summary>
    /// Takes over a language's pack. If it is missing, the previous language comes back, or else the main one, which also works without a
    /// pack.
    /// </summary>
    void Take(AssetBundle? bundle)
    {
        if (bundle != null || (loaded_lang == Language.None && target_lang == GetMainLanguage()))
        {
            language_sounds.Clear();
            SetReadyLanguage(target_lang, save: bundle != null);
        }
        else if (loaded_lang != Language.None) target_lang = loaded_lang;
        else InitLanguage(GetMainLanguage());
    }

    /// <summary>Frees the sounds of the language. They are loaded again when they are needed.</summary>
    public void LanguageBundleFreeMemory()
    {
        language_sounds.Clear();
        OfLanguage.Unload();
        target_lang = Language.None;
        SetReadyLanguage(Language.None, save: false);
    }

    public override bool TryGetSoundNonLang(string name, [System.Diagnostics.CodeAnalysis.NotNullWhen(true)] out SoundClip? clip) =>
        base.TryGetSoundNonLang(name, out clip) || (clip = SoundClip.Find(name, loaded_lang.ToString())) != null;
}
