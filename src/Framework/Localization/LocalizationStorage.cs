using System.Diagnostics.CodeAnalysis;
using static Ovra.Languages;

namespace Ovra;

/// <summary>Loads the sounds of a language, and reports when the language is ready.</summary>
public abstract class LocalizationStorage
{
    protected readonly Dictionary<string, SoundClip> language_sounds = new(StringComparer.OrdinalIgnoreCase);
    protected readonly Dictionary<string, SoundClip> nonlanguage_sounds = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>The language that was made ready last.</summary>
    protected Language loaded_lang { get; private set; }

    /// <summary>Loads the language that the player has chosen.</summary>
    public abstract void InitLanguage();

    public abstract void InitLanguage(Language language);

    public virtual Language GetLoadedLang() => IsLanguageReady() ? loaded_lang : DetectLanguage(checkAvailable: false);

    public virtual bool IsLanguageReady() => loaded_lang != Language.None;

    public virtual bool TryGetSoundLang(string name, [NotNullWhen(true)] out SoundClip? clip) =>
        language_sounds.TryGetValue(name, out clip);

    public virtual bool TryGetSoundNonLang(string name, [NotNullWhen(true)] out SoundClip? clip) =>
        nonlanguage_sounds.TryGetValue(name, out clip);

    /// <summary>Adds a sound, unless there is already one of its name.</summary>
    public void AddSound(SoundClip clip, bool multilanguage)
    {
        var table = multilanguage ? language_sounds : nonlanguage_sounds;
        if (!table.TryAdd(clip.Name, clip)) OvraDebug.Localization.Error($"Can't add sound [{clip.Name}]");
    }

    protected void SetReadyLanguage(Language language, bool save)
    {
        loaded_lang = language;
        if (language == Language.None) return;
        LocalizationManager.InitLanguageText(language);
        if (save)
        {
            Preferences.SetInt(settings_lang_pref, (int)language);
            NextFrameCall.SavePrefs();
        }
        LocalizationManager.Announce(language);
    }
}
