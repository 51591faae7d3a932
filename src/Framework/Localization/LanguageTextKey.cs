using static Ovra.Languages;

namespace Ovra;

/// <summary>Shows a text of the language table on its node's label. The label's first text is used where the table has none.</summary>
public sealed class LanguageTextKey : Component
{
    public string text_key { get; set; } = "";
    public string defaultValue { get; set; } = "";

    protected override void OnEnable()
    {
        LocalizationManager.OnLanguageLoaded += Refresh;
        Refresh(LocalizationManager.GetLanguage());
    }

    protected override void OnDisable() => LocalizationManager.OnLanguageLoaded -= Refresh;

    public void Refresh(Language language)
    {
        if (Node.Get<Label>() is not { } label) return;
        if (defaultValue == "") defaultValue = label.Text;
        label.Text = LocalizationManager.GetString(text_key, defaultValue);
    }
}
