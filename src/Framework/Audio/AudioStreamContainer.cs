namespace Ovra;

/// <summary>One group of sounds, such as the effects or the music, with the player's volume and switch for it.</summary>
public sealed class AudioStreamContainer
{
    const string settings_volume_pref = "ovragroupvolume";
    const string settings_muted_pref = "ovragroupmuted";
    const float FadeStep = 0.2f, MusicChange = 1;

    readonly string stream_type_name;
    readonly AudioGroupSettings group_settings;
    readonly List<AudioStream> elements = [];
    SafeEvent<Action<float>>? groupVolumeChanged;
    SafeEvent<Action<bool>>? groupMuted;
    Routine? fadeVolumeAction, timeScaleWatch;
    float volume;

    internal AudioStreamContainer(int index, AudioGroupSettings settings)
    {
        (stream_type_name, group_settings, Solo) = (AudioGroupSettings.GetDefaultNameGroup(index), settings, settings.isSoloGroup);
        Output = Sound.Group(stream_type_name);
        SetVolume(Preferences.GetFloat(settings_volume_pref + stream_type_name, 1));
        Mute(Preferences.GetInt(settings_muted_pref + stream_type_name) == 1);
    }

    /// <summary>The engine's group in which the sounds play.</summary>
    internal SoundGroup Output { get; }

    internal IEnumerable<Voice> HeardInPause =>
        from stream in elements where stream.IgnoresPause && stream.Voice != null select stream.Voice;

    /// <summary>Raised with the group's new volume, multiplied by the factor from the settings.</summary>
    public event Action<float> OnGroupVolumeChanged { add => groupVolumeChanged += value; remove => groupVolumeChanged -= value; }

    public event Action<bool> OnGroupMuted { add => groupMuted += value; remove => groupMuted -= value; }

    /// <summary>Asks how many sounds of a name are playing. Code that plays sounds of its own adds their number.</summary>
    public event CounterCallback? OnSoundPlayingRequest;

    /// <summary>Asks to stop the sounds of a name. Code that plays sounds of its own stops those, and adds their number.</summary>
    public event CounterCallback? OnStopSound;

    /// <summary>The volume that the player has chosen, 0 to 1.</summary>
    public float Volume { get => volume; set => SetVolume(value); }

    public float VolumeMultiplierForStreams => volume * group_settings.volume_multiplier;

    /// <summary>Whether a new sound ends those that play.</summary>
    public bool Solo { get; set; }

    /// <summary>Whether sounds slow down and speed up with game time.</summary>
    public bool HandleTimeScale
    {
        get => timeScaleWatch != null;
        set
        {
            if (value == HandleTimeScale) return;
            timeScaleWatch.Kill();
            timeScaleWatch = value ? CoroutineHandler.Start(FollowTimeScale()) : null;
            foreach (var stream in elements) stream.SetPitch(stream.Pitch);
        }
    }

    public bool IsMusicLike() => group_settings.isMusicLike;

    public bool IsMuted() => Output.Muted;

    public void Mute(bool mute, bool save_prefs = false)
    {
        Output.Muted = mute;
        if (save_prefs)
        {
            Preferences.SetInt(settings_muted_pref + stream_type_name, mute ? 1 : 0);
            NextFrameCall.SavePrefs();
        }
        groupMuted.Invoke(mute);
    }

    public void SetVolume(float newVolume, bool save_prefs = false)
    {
        if (save_prefs) SaveVolume(newVolume);
        volume = newVolume;
        Output.Volume = VolumeMultiplierForStreams;
        groupVolumeChanged.Invoke(VolumeMultiplierForStreams);
    }

    /// <summary>Changes the volume slowly, in real time.</summary>
    public void SetVolume(float target, float duration, bool save_prefs = false)
    {
        fadeVolumeAction.Kill();
        if (duration <= 0) SetVolume(target, save_prefs);
        else fadeVolumeAction = CoroutineHandler.Start(Fade(Math.Clamp(target, 0, 1), duration));
        if (save_prefs) SaveVolume(target);
    }

    void SaveVolume(float value)
    {
        Preferences.SetFloat(settings_volume_pref + stream_type_name, value);
        NextFrameCall.SavePrefs();
    }

    IEnumerator Fade(float target, float duration)
    {
        var step = Math.Abs(volume - target) / duration * FadeStep;
        while (volume != target)
        {
            SetVolume(Math.Clamp(target, volume - step, volume + step));
            yield return Wait.RealSeconds(FadeStep);
        }
    }

    IEnumerator FollowTimeScale()
    {
        while (true)
        {
            foreach (var stream in elements) stream.SetPitch(stream.Pitch);
            yield return null;
        }
    }

    /// <summary>
    /// Stops all sounds of that name. Returns how many there were, including those that would have come later in a sequence.
    /// </summary>
    public int StopSound(string name, float fade_duration = 0)
    {
        if (name == "") return 0;
        OvraDebug.Audio.Log($"StopSound {name} with fade {fade_duration}");
        var playing = elements.FindAll(stream => stream.IsPlayingClip(name, wholeSequence: true));
        foreach (var stream in playing) stream.Stop(fade_duration);
        return Count(OnStopSound, name, playing.Count);
    }

    public void StopSounds(float fade_duration = 0)
    {
        foreach (var stream in elements.ToArray()) stream.Stop(fade_duration);
        Count(OnStopSound, null, elements.Count);
    }

    /// <summary>Stops all sounds that would go on without end.</summary>
    public void StopLoops(float fade_duration)
    {
        foreach (var stream in elements.FindAll(stream => stream.Loops < 0)) stream.Stop(fade_duration);
    }

    int Count(CounterCallback? others, string? name, int count)
    {
        if (others != null) Utils.Try(() => others(name, ref count), "Audio group " + stream_type_name);
        return count;
    }

    public void Release() => StopSounds();

    public bool IsSoundPlaying(string name, bool searchInWholeSequence = false) =>
        name != "" && (elements.Exists(stream => stream.IsPlayingClip(name, searchInWholeSequence))
            || Count(OnSoundPlayingRequest, name, 0) > 0);

    public bool IsSoundPlayingAny() => elements.Exists(stream => stream.IsPlaying) || Count(OnSoundPlayingRequest, null, 0) > 0;

    public PlayingSound? GetPlaying(string name) =>
        elements.Find(stream => stream.IsPlayingClip(name, wholeSequence: true)) is { } stream ? new PlayingSound(stream) : null;

    /// <summary>Finds a playing sound by its clip. The same tune may have a name for a floor and another one for a game.</summary>
    internal PlayingSound? GetPlaying(SoundClip clip) => GetPlaying(clip.Name)
        ?? (IsMusicLike() && elements.Find(stream => stream.Voice?.Clip.IsSame(clip) == true) is { } stream
            ? new PlayingSound(stream) : null);

    public IEnumerable<PlayingSound> GetAllPlaying() => from stream in elements where stream.IsPlaying select new PlayingSound(stream);

    /// <summary>
    /// Makes room for a new sound, but doesn't end one that has a callback for its end. Returns the seconds in which the new sound takes
    /// over.
    /// </summary>
    internal float OnPrepareNewSound()
    {
        if (!Solo) return 0;
        var change = IsMusicLike() && IsSoundPlayingAny() ? MusicChange : 0;
        foreach (var stream in elements.ToArray())
        {
            if (!stream.HasCompleteListener) stream.GiveWay(change);
            else OvraDebug.Audio.Error($"[{stream_type_name}] Sound {stream.ClipName} cannot be stopped due to SOLO playback, "
                + "as it has listeners for OnComplete.");
        }
        Count(OnStopSound, null, elements.Count(stream => !stream.HasCompleteListener));
        return change;
    }

    /// <summary>Returns a free stream or makes one. A caller's own source has a stream only as long as it plays.</summary>
    internal AudioStream GetStream(AudioSource? source)
    {
        if (source == null && elements.Find(stream => stream is { Source: null, IsPlaying: false }) is { } free) return free;
        var made = new AudioStream(this, source);
        elements.Add(made);
        return made;
    }

    internal void UnbindStream(AudioStream stream) => elements.Remove(stream);
}
