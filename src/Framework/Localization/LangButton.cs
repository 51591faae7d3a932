/*
 * Keeps a flag picture and a caption in step with the game's language. While enabled, the button
 * listens to LocalizationManager.OnLanguageLoaded, and SetSprite redraws both parts from the
 * language it receives. GetIcon and GetLangText are static and work from their arguments alone, so
 * other code can use them without a button.
 */
using static Ovra.Languages;

namespace Ovra;

/// <summary>Shows the flag of the current language on its node's image, and the language's own name for itself.</summary>
/// <param name="flags">The folder with a picture for each language, such as "ui/flags/".</param>
public sealed class LangButton(string flags) : Component
{
    public Label? language_text { get; init; }

    /// <summary>A node that is hidden in a game with only one language.</summary>
    public Node? parentSettings { get; init; }

    protected override void OnCreate()
    {
        if (available_languages.Count <= 1 && parentSettings.Is()) parentSettings.Active = false;
    }

    protected override void OnEnable()
    {
        // The event reports only later changes, so a language loaded while the button was disabled
        // has to be fetched here.
        SetSprite(GetLanguage());
        LocalizationManager.OnLanguageLoaded += SetSprite;
    }

    /// <summary>
    /// The event is static: without this, it would go on calling a disabled button and keep it in
    /// memory.
    /// </summary>
    protected override void OnDisable() => LocalizationManager.OnLanguageLoaded -= SetSprite;

    public void SetSprite(Language language)
    {
        // Without a picture the old flag stays, while the caption still changes.
        if (GetIcon(flags, language) is { } flag) Node.Require<Image>().Picture = flag;
        language_text?.Text = GetLangText(language);
    }

    public static Picture? GetIcon(string flags, Language language)
    {
        // The enum name is appended directly, so "ui/flags/" and Language.Czech give
        // "ui/flags/Czech"; the folder needs its closing slash.
        if (Picture.Exists(flags + language)) return Picture.Load(flags + language);
        OvraDebug.Localization.Error("Language icon not found for name: " + language);
        return null;
    }

    /// <summary>
    /// Languages without a line here, such as English, get the last form: "Language: English".
    /// </summary>
    public static string GetLangText(Language language) => language switch
    {
        Language.Belarusian => "Мова: Беларуская",
        Language.Catalan => "Idioma: català",
        Language.Chinese => "语言中文",
        Language.Czech => "Jazyk: čeština",
        Language.Danish => "Sprog: dansk",
        Language.Dutch => "Taal: Nederlands",
        Language.Finnish => "Suomalainen",
        Language.French => "Langue: Française",
        Language.German => "Sprache: Deutsche",
        Language.Greek => "ελληνική γλώσσα",
        Language.Indonesian => "Bahasa: Indonesia",
        Language.Italian => "lingua italiana",
        Language.Japanese => "日本語",
        Language.Korean => "언어 한국어",
        Language.Norwegian => "Norsk språk",
        Language.Polish => "Język: Polski",
        Language.Portuguese => "Idioma: Portugues",
        Language.Romanian => "limba română",
        Language.Russian => "Язык: Русский",
        Language.Spanish => "Lengua: Española",
        Language.Turkish => "Dil Türkçe",
        Language.Ukrainian => "Мова: Українська",
        Language.Vietnamese => "Tiếng việt",
        Language.Hindi => "भाषा हिंदी",
        _ => "Language: " + language,
    };
}
