using System.Diagnostics.CodeAnalysis;
using static Ovra.Languages;

namespace Ovra;

/// <summary>The languages that come with the game. Their sounds are found by name when they are needed.</summary>
public sealed class LocalizationResources : LocalizationStorage
{
    public override void InitLanguage() => InitLanguage(DetectLanguage());

    public override void InitLanguage(Language language)
    {
        if (language == loaded_lang) return;
        if (!IsAvailable(language))
        {
            OvraDebug.Localization.Error("Language are not available for project " + language);
            SetReadyLanguage(loaded_lang, save: false);
            return;
        }
        language_sounds.Clear();
        OvraDebug.Localization.Log("Initialization resources for " + language);
        SetReadyLanguage(language, save: true);
    }

    /// <summary>Finds a sound by its name. A recording in the current language is preferred to the common sound.</summary>
    public override bool TryGetSoundNonLang(string name, [NotNullWhen(true)] out SoundClip? clip) =>
        base.TryGetSoundNonLang(name, out clip) || (clip = SoundClip.Find(name, loaded_lang.ToString())) != null;
}
