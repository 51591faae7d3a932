namespace Common.Characters.Voices;

/// <summary>
/// Plays the short sounds that dolls make. A doll waits for another one or the narrator to finish; where that would take too long, it
/// speaks softly at once. The methods return the seconds until the sound is over.
/// </summary>
public static class ExclamationPlayer
{
    static readonly Dictionary<ExclamationType, (string Prefix, int Count)> sounds = new()
    {
        [ExclamationType.HELLO] = ("ex_hello_", 6),
        [ExclamationType.HI] = ("ex_hi_", 5),
        [ExclamationType.WELCOME] = ("ex_welcome_", 5),
        [ExclamationType.YOU_WIN] = ("ex_you_win_", 7),
        [ExclamationType.WELLDONE] = ("ex_welldone_", 5),
        [ExclamationType.DELIGHT] = ("ex_delight_", 5),
        [ExclamationType.SLIGHT_FRIGHT] = ("ex_slight_fright_", 10),
        [ExclamationType.SATISFIED] = ("ex_pleasure_", 7),
        [ExclamationType.LAUGH] = ("ex_laught_", 7),
        [ExclamationType.DISSATISFIED] = ("ex_dissatisfied_", 14),
        [ExclamationType.SO_BEAUTIFULL] = ("ex_so_beautiful_", 5),
        [ExclamationType.THOUGHTFUL] = ("ex_thoughtful_", 6),
    };

    const float Patience = 1.5f, Softly = 0.4f;
    /// <summary>Seconds at the end of a voice in which only the room is heard.</summary>
    const float Echo = 0.5f;

    /// <summary>Seconds until whoever speaks now has finished.</summary>
    internal static float UntilQuiet => new[] { StreamGroup.VOICE, StreamGroup.EXCLAMATIONS }
        .SelectMany(group => group.Container().GetAllPlaying()).Select(voice => voice.TimeLeft - Echo).Append(0).Max();

    /// <param name="playOne">Whether only one random sound of the type plays; otherwise all play, one after the other.</param>
    /// <param name="interval">Seconds between the sounds.</param>
    /// <param name="speed">The playback speed, which gives each doll a voice of its own.</param>
    public static float Play(ExclamationType type, bool playOne = true, bool loop = false, float interval = 0, float speed = 1)
    {
        var (_, count) = sounds[type];
        return playOne
            ? Play(type, Chance.Range(0, count), loop, speed)
            : AudioController.PlaySound(GetSoundsArray(type, count), StreamGroup.EXCLAMATIONS, interval, loop: loop).Pitch(speed).TimeLeft;
    }

    public static float Play(ExclamationType type, int index, bool loop = false, float speed = 1)
    {
        var wait = UntilQuiet;
        var word = AudioController.Play(sounds[type].Prefix + index).Group(StreamGroup.EXCLAMATIONS).Loop(loop).Pitch(speed);
        return (wait > Patience ? word.Volume(Softly) : word.After(wait)).Start().TimeLeft;
    }

    public static float PlayActivitySuccessSound(float speed = 1) =>
        Play(Chance.Coin ? ExclamationType.SATISFIED : ExclamationType.DELIGHT, speed: speed);

    public static float PlayDelightSound() => Play(ExclamationType.DELIGHT);

    public static string[] GetSoundsArray(ExclamationType type, int soundsCount) =>
        [.. Enumerable.Range(0, soundsCount).Select(index => sounds[type].Prefix + index)];

    public static void Stop() => AudioController.Release(StreamGroup.EXCLAMATIONS);
}
