using static Ovra.Languages;

namespace Ovra;

/// <summary>A switch in a list of languages. Switched on, it makes its language the game's.</summary>
public sealed class LangToggle(Language language) : ToggleButton
{
    public Language lang => language;

    protected override void OnCreate()
    {
        base.OnCreate();
        if (!IsAvailable(lang)) Node.Active = false;
    }

    protected override void OnEnable()
    {
        Show(GetLanguage());
        LocalizationManager.OnLanguageLoaded += Show;
    }

    protected override void OnDisable() => LocalizationManager.OnLanguageLoaded -= Show;

    void Show(Language current) => toggle.Set(current == lang);

    protected override void OnValueChanged(bool val)
    {
        if (val) SetLanguage(lang);
    }
}
