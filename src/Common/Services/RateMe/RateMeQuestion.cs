namespace Common.Services;

/// <summary>The question's text and voice. If the game's own table or sounds lack them, the question's own files are used.</summary>
static class RateMeQuestion
{
    public const string Key = "ovra_rateme_dialogue";

    const string Words = "data/phone/rate-me.txt", Voice = "rateme_";

    static string[] Languages => [LocalizationManager.GetLanguage().ToString(), nameof(Ovra.Languages.Language.English)];

    /// <summary>Returns the text in the player's language, or else in English. Each line of the file begins with its language.</summary>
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
