namespace Common.Infrastructure;

/// <summary>Decides once, at the first start, whether the game takes the computer's language or English.</summary>
public sealed class ABLocalization : Component
{
    const string ABLocalizationInited = "ABLocalizationInited";

    protected override void OnStart()
    {
        if (Preferences.HasKey(ABLocalizationInited)) return;
        Preferences.SetInt(ABLocalizationInited, 1);
        var language = FBRemoteConfig.IsOn(ConfigKey.AB_more_lang) ? Languages.GetSystemLanguage() : Languages.Language.English;
        var isAvailable = Languages.IsAvailable(language);
        OvraDebug.Localization.Log($"ABLocalization: {(isAvailable ? "Set" : "Unavailable")} lang - {language}");
        if (isAvailable) Languages.SetLanguage(language);
    }
}
