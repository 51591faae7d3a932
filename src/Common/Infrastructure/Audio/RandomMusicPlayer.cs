namespace Common.Infrastructure;

/// <summary>Picks the music of a scene. If the last scene already played that track, it just goes on.</summary>
public sealed class RandomMusicPlayer(params IReadOnlyList<SoundData> musicClips) : Component
{
    public const string EmptyLastClipName = "none";

    /// <summary>Plays one tune in a loop.</summary>
    public RandomMusicPlayer(string tune) : this(new SoundData(tune, IsLooped: true)) { }

    SoundData? clip;

    public static string LastPlayedClipName { get; private set; } = EmptyLastClipName;

    public bool PlayOnStart { get; init; } = true;

    protected override void OnCreate()
    {
        if (PlayOnStart) PlayRandomMusic();
    }

    public void PlayRandomMusic()
    {
        clip = musicClips.Count == 0 ? null : Chance.Pick(musicClips);
        if (clip != null && !IsSameMusic(clip)) PlayClip();
    }

    public void PlayClip()
    {
        if (clip == null) return;
        StopPlayMusic();
        LastPlayedClipName = clip.Name;
        AudioLauncher.PlayMusic(clip);
    }

    public void StopPlayMusic()
    {
        if (clip == null) return;
        LastPlayedClipName = EmptyLastClipName;
        AudioLauncher.StopSound(clip);
    }

    /// <summary>Whether the track still plays; other music may have replaced it.</summary>
    public static bool IsSameMusic(SoundData data) =>
        LastPlayedClipName == data.Name && AudioController.IsSoundPlaying(data.Name, StreamGroup.MUSIC);
}
