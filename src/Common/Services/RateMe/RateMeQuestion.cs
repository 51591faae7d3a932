namespace Common.Services;

/// <summary>
/// The question's words and voice. Where the game's own table or sounds lack them, those that belong to the question itself stand in.
/// </summary>
static class RateMeQuestion
{
    public const string Key = "ovra_rateme_dialogue";

    const string Words = "data/phone/rate-me.txt", Voice = "rateme_";

    static string[] Languages => [LocalizationManager.GetLanguage().ToString(), nameof(Ovra.Languages.Language.English)];

    /// <summary>Each line begins with its language; another one than these gets the English words.</summary>
    public static string GetLocalisedText()
    {
        if (Assets.Find(Words) is not { } file)
        {
            Log.Warning($"{Words} is missing.");
            return "";
        }
        var lines = File.ReadAllLines(file);
        var line = Languages.Select(language => Array.Find(lines, line => line.StartsWith(language + ' ')))
            .FirstOrDefault(found => found != null);
        if (line == null) Log.Warning("RateMeText have no text for English language.");
        return line?[(line.IndexOf(' ') + 1)..] ?? "";
    }

    public static SoundClip? GetLocalisedAudio() =>
        LocalizationManager.FindSound(Key)
            ?? Languages.Select(language => LocalizationManager.FindSound(Voice + language)).FirstOrDefault(found => found != null);
}
