namespace Common.Infrastructure;

/// <summary>Plays sounds as scenes describe them, and remembers which are on, so that a scene can pause or end its own.</summary>
public static class AudioLauncher
{
    public const float CommonSoundFadeTime = 0.25f;

    static readonly List<RegisteredSound> playing = new(20);

    public sealed record RegisteredSound(PlayingSound Sound, StreamGroup Group, string Name);

    public static PlayingSound PlaySound(SoundData data, StreamGroup group = StreamGroup.FX)
    {
        var sound = AudioController.Play(data.Name).AllowDuplicate(data.AllowMultiple).Loop(data.IsLooped).Volume(data.Volume)
            .Group(group).Start();
        if (!sound.IsPlaying) return sound;
        var entry = new RegisteredSound(sound, group, data.Name);
        playing.Add(entry);
        sound.OnStop(() => playing.Remove(entry));
        return sound;
    }

    public static PlayingSound PlayMusic(SoundData data) => AudioController.PlayMusic(data.Name, data.Volume, data.IsLooped);

    public static PlayingSound PlayVoice(SoundData data) => AudioController.PlayVoice(data.Name, data.Volume);

    /// <summary>Stops every sound of that name, whoever started it.</summary>
    public static void StopSound(SoundData data, float fadeDuration = CommonSoundFadeTime) =>
        AudioController.StopSound(data.Name, fadeDuration);

    public static void StopPlayingSounds(float fadeDuration = CommonSoundFadeTime)
    {
        foreach (var entry in playing.ToArray()) AudioController.StopSound(entry.Name, fadeDuration);
    }

    /// <summary>Pauses the chosen sounds, by default all; the others go on.</summary>
    public static void PauseSounds(bool pause, Predicate<RegisteredSound>? isMeant = null)
    {
        foreach (var entry in playing) entry.Sound.Pause(pause && (isMeant == null || isMeant(entry)));
    }

    public static void CleanupCache() => playing.Clear();
}
