namespace Ovra;

/// <summary>
/// Plays all sounds of the game, in groups such as effects and music. When a change of scenes has darkened the screen, all sounds but the
/// music stop, and no new ones start until the next scene is half loaded.
/// </summary>
public abstract partial class AudioControllerBase
{
    internal const string PAUSE = "||";
    const string main_volume_settings_pref = "OvraMainVolume";
    const float Silence = 0.01f;

    static AudioStreamContainer[]? groups;
    static bool valid_play = true, isPaused;

    static AudioStreamContainer[] Groups => groups ??= Initialize();

    /// <summary>Called by <see cref="AwakeStatic"/> when the game starts. It sets the player's volume before the first sound.</summary>
    internal static void Prepare()
    {
        AwakeStatic.Done(typeof(AudioControllerBase));
        groups ??= Initialize();
    }

    static AudioStreamContainer[] Initialize()
    {
        SetVolume(Preferences.GetFloat(main_volume_settings_pref, 1));
        AdsInterop.muteSounds = GetVolume() < Silence;
        ReleaseOnChangeScene(true);
        SceneLoaderBase.OnLoadProgressChange += OnSceneLoadProgressChange;
        return [.. OvraSettings.settings.audio_groups.Select((settings, index) => new AudioStreamContainer(index, settings))];
    }

    /// <summary>Sets the volume of all sounds together, 0 to 1.</summary>
    public static void SetVolume(float volume, bool save_prefs = false)
    {
        Sound.Volume = volume;
        if (!save_prefs) return;
        Preferences.SetFloat(main_volume_settings_pref, volume);
        AdsInterop.muteSounds = volume < Silence;
    }

    public static float GetVolume() => Sound.Volume;

    public static void Mute(bool main_mute, bool save_prefs = false) => SetVolume(main_mute ? 0 : 1, save_prefs);

    public static bool IsMuted() => Sound.Volume == 0;

    /// <summary>Pauses or resumes all sounds except those that were started with <see cref="AudioHandler.IgnorePause"/>.</summary>
    public static void Pause(bool pause)
    {
        isPaused = pause;
        if (pause) HoldSounds();
        else Sound.ResumeAll();
    }

    public static bool IsPaused() => isPaused;

    /// <summary>Pauses all sounds, also those that start during the pause.</summary>
    internal static void HoldSounds()
    {
        if (isPaused) Sound.PauseAll(except: [.. Groups.SelectMany(group => group.HeardInPause)]);
    }

    /// <summary>Sets the volume of every group that isn't music.</summary>
    public static void SetSoundsVolume(float volume, bool save_prefs = false)
    {
        foreach (var group in GetGroups(music_like: false)) group.SetVolume(volume, save_prefs);
    }

    public static void SetMusicVolume(float volume, bool save_prefs = false)
    {
        foreach (var group in GetGroups(music_like: true)) group.SetVolume(volume, save_prefs);
    }

    public static void MuteAllStreams(bool mute, bool save_prefs = false)
    {
        foreach (var group in Groups) group.Mute(mute, save_prefs);
    }

    public static void EnableSounds(bool enable, bool save_prefs = false) => MuteAllStreams(!enable, save_prefs);

    public static bool IsEnabledSounds() => !IsMuted() && Groups.Any(group => !group.IsMuted());

    /// <summary>Stops all sounds of that name, and returns how many were playing.</summary>
    public static int StopSound(string name, float fade_duration = 0) => Groups.Sum(group => group.StopSound(name, fade_duration));

    public static void Release(bool leave_music = false)
    {
        foreach (var group in Groups)
            if (!leave_music || !group.IsMusicLike()) group.StopSounds();
    }

    public static void ReleaseLeaveMusic() => Release(leave_music: true);

    /// <summary>Whether sounds end when the scene changes.</summary>
    public static void ReleaseOnChangeScene(bool enabled)
    {
        SceneLoaderBase.OnScreenObscured -= OnSceneTransitionStart;
        if (enabled) SceneLoaderBase.OnScreenObscured += OnSceneTransitionStart;
    }

    /// <summary>The group with this index; null if the settings have no such group.</summary>
    public static AudioStreamContainer? GetGroup(int index) => Groups.ElementAtOrDefault(index);

    public static IReadOnlyList<AudioStreamContainer> GetGroups() => Groups;

    public static IEnumerable<AudioStreamContainer> GetGroups(bool music_like) => Groups.Where(group => group.IsMusicLike() == music_like);

    public static SoundClip? GetSound(string name) => LocalizationManager.GetSound(name);

    public static bool IsSoundPlaying(string name, bool searchInWholeSequence = false) =>
        Groups.Any(group => group.IsSoundPlaying(name, searchInWholeSequence));

    /// <summary>Adds a switch for silent music to the hidden menu. It isn't saved, because a player couldn't undo it.</summary>
    [HiddenMenuExtension(HiddenMenuExtension.Utility)]
    public static void AddMuteMusicToHiddenMenu(Node parent) =>
        CanvasConstructor.AddToggle(parent, "Enable Music", GetGroup(AudioGroupSettings.MUSIC)?.IsMuted() == false,
            (_, on) => GetGroup(AudioGroupSettings.MUSIC)?.Mute(!on));

    internal static bool IsValidPlay() => valid_play |= !SceneLoaderBase.IsLoadingLevel();

    static void OnSceneTransitionStart()
    {
        ReleaseLeaveMusic();
        valid_play = false;
    }

    static void OnSceneLoadProgressChange(float progress) => valid_play = progress > 0.5f;
}
