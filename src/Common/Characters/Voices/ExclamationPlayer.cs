namespace Common.Characters.Voices;

/// <summary>The short sounds that dolls make, whatever else is heard. What is returned are the seconds until it is over.</summary>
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

    /// <summary>The volume of one more voice: where several dolls call at once, they are hardly louder than one.</summary>
    static float Softness => 1 / MathF.Sqrt(1 + StreamGroup.EXCLAMATIONS.Container().GetAllPlaying().Count());

    /// <param name="playOne">Any one of them; otherwise all, one after the other.</param>
    /// <param name="interval">Seconds between them.</param>
    /// <param name="speed">The doll's own voice.</param>
    public static float Play(ExclamationType type, bool playOne = true, bool loop = false, float interval = 0, float speed = 1)
    {
        var (_, count) = sounds[type];
        return playOne
            ? Play(type, Chance.Range(0, count), loop, speed)
            : AudioController.PlaySound(GetSoundsArray(type, count), StreamGroup.EXCLAMATIONS, interval, loop: loop).Pitch(speed).TimeLeft;
    }

    public static float Play(ExclamationType type, int index, bool loop = false, float speed = 1) =>
        AudioController.PlaySound(sounds[type].Prefix + index, StreamGroup.EXCLAMATIONS, Softness, loop).Pitch(speed).TimeLeft;

    public static float PlayActivitySuccessSound(float speed = 1) =>
        Play(Chance.Coin ? ExclamationType.SATISFIED : ExclamationType.DELIGHT, speed: speed);

    public static float PlayDelightSound() => Play(ExclamationType.DELIGHT);

    public static string[] GetSoundsArray(ExclamationType type, int soundsCount) =>
        [.. Enumerable.Range(0, soundsCount).Select(index => sounds[type].Prefix + index)];

    public static void Stop() => AudioController.Release(StreamGroup.EXCLAMATIONS);
}
