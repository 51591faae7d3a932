using static Ovra.Languages;

namespace Ovra;

/// <summary>The language of the game: its texts by key, its sounds by name.</summary>
public static class LocalizationManager
{
    const string earlyTryMessage =
        "Resources are still being analyzed. Everything should be ready during the transition from the initialization scene.";

    static SafeEvent<Action<Language>>? languageLoaded;
    static LocalizationText? localization_text;
    static LocalizationStorage? storage;

    internal static LocalizationStorage? Storage => storage;

    /// <summary>Raised when a language is ready. Everything that shows words then looks them up again.</summary>
    public static event Action<Language> OnLanguageLoaded { add => languageLoaded += value; remove => languageLoaded -= value; }

    /// <summary>The language of the loaded texts, or Language.None.</summary>
    public static Language loaded_text_lang => localization_text?.loaded_lang ?? Language.None;

    /// <summary>Called by <see cref="AwakeStatic"/> when the game starts. Games with language packs bring their own storage.</summary>
    internal static void Prepare()
    {
        AwakeStatic.Done(typeof(LocalizationManager));
        if (!OvraSettings.AllowedAssetBundles()) Initialize(new LocalizationResources());
    }

    public static void Initialize(LocalizationStorage newStorage, Language target = Language.None)
    {
        storage = newStorage;
        if (target == Language.None) storage.InitLanguage();
        else storage.InitLanguage(target);
    }

    /// <summary>Changes the language as the player has chosen, and saves the choice.</summary>
    public static void SetLanguage(Language language) => storage?.InitLanguage(language);

    public static Language GetLanguage() => storage?.GetLoadedLang() ?? DetectLanguage(checkAvailable: false);

    public static string GetString(string key, string default_text = LocalizationText.empty)
    {
        if (localization_text != null) return localization_text[key, default_text == LocalizationText.empty ? "" : default_text];
        if (OvraSettings.settings.locale_text_format != TextFormat.none)
            OvraDebug.Localization.Error($"You try to get the string [{key}] early. {earlyTryMessage}");
        return default_text;
    }

    /// <summary>
    /// Finds a sound by its name, whatever the capitals. A missing one is logged as an error and returns null; an empty name just returns
    /// null.
    /// </summary>
    public static SoundClip? GetSound(string name)
    {
        if (name == "") return null;
        if (storage == null) OvraDebug.Localization.Error($"You try to get the AudioClip [{name}] early. {earlyTryMessage}");
        else if (FindSound(name) is { } clip) return clip;
        else OvraDebug.Localization.Error($"Sound [{name}] not found!");
        return null;
    }

    /// <summary>Finds a sound like <see cref="GetSound"/>, but logs nothing if it is missing.</summary>
    public static SoundClip? FindSound(string name) =>
        storage != null && (storage.TryGetSoundLang(name, out var clip) || storage.TryGetSoundNonLang(name, out clip)) ? clip : null;

    /// <summary>Adds a sound that is loaded while the game runs. Sounds of one language are removed when the language changes.</summary>
    public static void AddSound(SoundClip? clip, bool multilanguage)
    {
        if (clip == null) OvraDebug.Localization.Error("You try to add the NULL AudioClip");
        else if (storage == null) OvraDebug.Localization.Error($"You try to add the AudioClip [{clip.Name}] early. {earlyTryMessage}");
        else storage.AddSound(clip, multilanguage);
    }

    public static string FileExtension(TextFormat format) => format switch
    {
        TextFormat.JsonSingleRoot or TextFormat.JsonSeveralRoot => ".json",
        TextFormat.XmlSingleRoot or TextFormat.XmlSeveralRoot => ".xml",
        _ => "",
    };

    internal static void InitLanguageText(Language language)
    {
        var settings = OvraSettings.settings;
        if (settings.locale_text_format == TextFormat.none || loaded_text_lang == language) return;
        new LoadableLangText(settings.localized_text_path, settings.locale_text_format, TakeTexts, language).LoadOnZeroScene();
    }

    internal static void Announce(Language language) => languageLoaded.Invoke(language);

    static void TakeTexts(LocalizationText? texts, Language language)
    {
        if (texts != null)
        {
            localization_text = texts;
            texts.loaded_lang = language;
            return;
        }
        OvraDebug.Localization.Warning($"Text file for {language} not found !");
        if (language != GetMainLanguage()) InitLanguageText(GetMainLanguage());
    }
}
