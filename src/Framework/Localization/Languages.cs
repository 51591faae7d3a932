using Engine.Hosts;

namespace Ovra;

/// <summary>The languages that the game knows, and how the first one is chosen.</summary>
public static partial class Languages
{
    internal const string settings_lang_pref = "CurrentLanguage";

    static readonly Dictionary<string, Language> codes = new()
    {
        ["ar"] = Language.Arabic,
        ["eu"] = Language.Basque,
        ["be"] = Language.Belarusian,
        ["bg"] = Language.Bulgarian,
        ["ca"] = Language.Spanish,
        ["zh"] = Language.Chinese,
        ["cs"] = Language.Czech,
        ["da"] = Language.Danish,
        ["nl"] = Language.Dutch,
        ["en"] = Language.English,
        ["et"] = Language.Estonian,
        ["fo"] = Language.Faroese,
        ["fi"] = Language.Finnish,
        ["fr"] = Language.French,
        ["de"] = Language.German,
        ["el"] = Language.Greek,
        ["he"] = Language.Hebrew,
        ["hu"] = Language.Hungarian,
        ["is"] = Language.Icelandic,
        ["id"] = Language.Indonesian,
        ["it"] = Language.Italian,
        ["ja"] = Language.Japanese,
        ["ko"] = Language.Korean,
        ["lv"] = Language.Latvian,
        ["lt"] = Language.Lithuanian,
        ["nb"] = Language.Norwegian,
        ["nn"] = Language.Norwegian,
        ["no"] = Language.Norwegian,
        ["pl"] = Language.Polish,
        ["pt"] = Language.Portuguese,
        ["ro"] = Language.Romanian,
        ["ru"] = Language.Russian,
        ["sr"] = Language.SerboCroatian,
        ["hr"] = Language.SerboCroatian,
        ["sk"] = Language.Slovak,
        ["sl"] = Language.Slovenian,
        ["es"] = Language.Spanish,
        ["sv"] = Language.Swedish,
        ["th"] = Language.Thai,
        ["tr"] = Language.Turkish,
        ["uk"] = Language.Ukrainian,
        ["vi"] = Language.Vietnamese,
        ["hi"] = Language.Hindi,
        ["fil"] = Language.Filipino,
        ["kk"] = Language.Kazakh,
    };

    public static IReadOnlyList<Language> available_languages => OvraSettings.settings.available_languages;

    /// <summary>The same event as <see cref="LocalizationManager.OnLanguageLoaded"/>.</summary>
    public static event Action<Language> OnLangChange
    {
        add => LocalizationManager.OnLanguageLoaded += value;
        remove => LocalizationManager.OnLanguageLoaded -= value;
    }

    public static bool IsAvailable(Language language) => available_languages.Contains(language);

    /// <summary>The index among the languages whose texts come with the game; -1 for all others.</summary>
    public static int IndexOfLocalStorage(Language language) =>
        language == Language.None ? -1 : Array.IndexOf(OvraSettings.settings.localized_local_storage, language);

    public static bool IsLocalStorage(Language language) => IndexOfLocalStorage(language) >= 0;

    public static void SetLanguage(Language language)
    {
        OvraDebug.Localization.Log("SetLanguage: " + language);
        LocalizationManager.SetLanguage(language);
    }

    /// <summary>Changes the language by its name. Nothing happens if no available language has it.</summary>
    public static void SetLanguageByName(string name)
    {
        foreach (var language in available_languages.Where(language => language.ToString() == name).Take(1)) SetLanguage(language);
    }

    public static Language GetLanguage() => LocalizationManager.GetLanguage();

    public static string GetLanguageName() => GetLanguage().ToString();

    /// <summary>The language that is used in place of languages without texts.</summary>
    public static Language GetMainLanguage() =>
        available_languages.Count == 0 || IsAvailable(Language.English) ? Language.English : available_languages[0];

    public static Language GetNextLanguage()
    {
        var current = GetLanguage();
        return IsAvailable(current)
            ? available_languages[(available_languages.ToList().IndexOf(current) + 1) % available_languages.Count] : current;
    }

    /// <summary>The language of the player's computer.</summary>
    public static Language GetSystemLanguage()
    {
        var language = codes.GetValueOrDefault(Device.Language, Language.English);
        OvraDebug.Localization.Log("Device language is " + language);
        return language;
    }

    /// <summary>
    /// The language for the first start: the one that the player chose before, else the computer's, else one that its speakers often
    /// understand, else the main one.
    /// </summary>
    public static Language DetectLanguage(bool checkAvailable = true)
    {
        var saved = (Language)Preferences.GetInt(settings_lang_pref);
        if (saved != Language.None && IsAvailable(saved)) return saved;
        var system = GetSystemLanguage();
        if (!checkAvailable || IsAvailable(system)) return system;
        return GetOverrideLanguage(system) is var near && IsAvailable(near) ? near : GetMainLanguage();
    }

    public static Language GetOverrideLanguage(Language language) => language switch
    {
        Language.Belarusian or Language.Latvian or Language.Lithuanian or Language.Ukrainian => Language.Russian,
        _ => language,
    };
}
