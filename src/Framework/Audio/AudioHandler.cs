namespace Ovra;

/// <summary>
/// A request to play a sound: options are chained onto it, then <see cref="Start"/> plays it.
/// <c>AudioController.Play("splash").Volume(0.5f).OnComplete(Dry).Start()</c>
/// </summary>
public sealed class AudioHandler(IReadOnlyList<SoundClip?> clips)
{
    internal const float ShortestLength = 0.1f;

    PlayingSound playingSound = PlayingSound.Empty;
    float volume = 1, pitch = 1;
    bool loop, duplicates_allowed = true;
    int stream_group_id;

    internal IReadOnlyList<SoundClip?> Clips => clips;
    internal IReadOnlyList<float> Pauses { get; private set; } = [];
    internal Action? CompleteAction { get; private set; }
    internal Action? StopAction { get; private set; }
    internal bool IgnoresPause { get; private set; }
    internal bool EndsItself { get; private set; } = true;
    internal float FirstMoment { get; private set; }
    internal float Silence { get; private set; }
    internal int Repeats { get; private set; }
    internal bool IsSequence => clips.Count > 1 || Repeats > 1 || Pauses.Count > 0;

    /// <summary>Sets the group in which the sound plays. Effects are 0, see <see cref="AudioGroupSettings"/>.</summary>
    public AudioHandler Group(int index) => BeforeStart("Group", () => stream_group_id = index);

    public AudioHandler LikeVoice() => Group(AudioGroupSettings.VOICE);

    public AudioHandler LikeMusic() => Group(AudioGroupSettings.MUSIC);

    /// <summary>Lets the sound go on during <see cref="AudioControllerBase.Pause"/>.</summary>
    public AudioHandler IgnorePause(bool ignore = true) => BeforeStart("Ignore Pause", () => IgnoresPause = ignore);

    /// <summary>Sets the seconds of silence before each clip; one more entry is the silence at the end.</summary>
    public AudioHandler Intervals(params IReadOnlyList<float> pauses) => BeforeStart("Intervals", () => Pauses = pauses);

    public AudioHandler SetIntervals(params IReadOnlyList<float> pauses) => Intervals(pauses);

    /// <summary>Lengthens the pauses that are already set.</summary>
    public AudioHandler AddIntervals(params IReadOnlyList<float> pauses) =>
        pauses.Count == 0 ? this : Intervals(Pauses.Count == 0
            ? pauses : [.. Pauses.Select((pause, i) => pause + pauses.ElementAtOrDefault(i))]);

    /// <summary>Delays a single sound by so many seconds; it counts as playing from the start.</summary>
    public AudioHandler After(float seconds) => BeforeStart("After", () => Silence = seconds);

    /// <summary>If false and the group plays this clip already, that sound goes on and no second one starts.</summary>
    public AudioHandler AllowDuplicate(bool allow) => BeforeStart("AllowDuplicate", () => duplicates_allowed = allow);

    /// <summary>Starts the clip that many seconds after its beginning.</summary>
    public AudioHandler StartTime(float seconds) => BeforeStart("StartTime", () => FirstMoment = seconds);

    /// <summary>Makes the sound count as playing until it is stopped, even after its end.</summary>
    public void DisableManagedStopCall() => EndsItself = false;

    public float Volume() => volume;

    /// <summary>Sets the volume; a negative one stands for full.</summary>
    public AudioHandler Volume(float value) => Set(() => volume = value < 0 ? 1 : value, sound => sound.Volume(value));

    public AudioHandler SetVolume(float value = 1) => Volume(value);

    public float Pitch() => pitch;

    public AudioHandler Pitch(float value) => Set(() => pitch = value, sound => sound.Pitch(value));

    public AudioHandler SetPitch(float value = 1) => Pitch(value);

    public bool Loop() => loop;

    public AudioHandler Loop(bool value) => Loops(value ? -1 : 0);

    public AudioHandler SetLoop(bool value = false) => Loop(value);

    /// <summary>Sets how often the sound plays; negative: without end.</summary>
    public AudioHandler Loops(int count) => Set(() => (Repeats, loop) = (count, count < 0), sound => sound.Loops(count));

    /// <summary>Called when the sound has come to its end by itself, or at the next frame if there is nothing to play.</summary>
    public AudioHandler OnComplete(Action callback) => Set(() => CompleteAction += callback, sound => sound.OnComplete(callback));

    /// <summary>Called when the sound ends, for whatever reason.</summary>
    public AudioHandler OnStop(Action callback) => Set(() => StopAction += callback, sound => sound.OnStop(callback));

    AudioHandler BeforeStart(string option, Action set)
    {
        if (playingSound.IsPlaying) OvraDebug.Audio.Error($"Can't be changed {option} after start");
        else set();
        return this;
    }

    AudioHandler Set(Action set, Action<PlayingSound> change)
    {
        if (playingSound.IsPlaying) change(playingSound);
        else set();
        return this;
    }

    /// <summary>Starts the sound. If the caller gives a source, the sound ends together with it.</summary>
    public PlayingSound Start(AudioSource? source = null) => playingSound = InternalStart(source);

    public PlayingSound Play(AudioSource? source = null) => Start(source);

    /// <summary>Starts the sound unless it plays already.</summary>
    public PlayingSound Playing() => playingSound.IsPlaying ? playingSound : Start();

    /// <summary>
    /// Starts a spoken line. <paramref name="animation"/> gets true when the mouth has to begin to move, and false at the end. Nothing
    /// happens while voices are off.
    /// </summary>
    public PlayingSound StartPhrase(Action<bool>? animation = null)
    {
        if (!playingSound.IsPlaying) LikeVoice();
        if (AudioControllerBase.GetGroup(AudioGroupSettings.VOICE) is not { } voices || voices.IsMuted()) return PlayingSound.Empty;
        if (animation != null)
        {
            animation(true);
            OnComplete(() => animation(false));
        }
        return Playing();
    }

    /// <summary>The length of all clips and pauses, each played once, in seconds.</summary>
    public float CalculateFullLength() =>
        ShortestLength + clips.Sum(clip => clip == null ? 0 : clip.Length / MathF.Abs(pitch) + Time.Delta)
            + Pauses.Take(clips.Count + 1).Sum();

    PlayingSound InternalStart(AudioSource? source)
    {
        if (clips.Count == 0)
        {
            if (CompleteAction != null) NextFrameCall.Add(CompleteAction);
            if (StopAction != null) NextFrameCall.Add(StopAction);
            return PlayingSound.Empty;
        }
        if (!AudioControllerBase.IsValidPlay())
        {
            if (StopAction != null) DelayedCallHandler.DelayedCallScaled(StopAction, 1);
            return PlayingSound.Empty;
        }
        if (AudioControllerBase.GetGroup(stream_group_id) is not { } group) return PlayingSound.Empty;
        if (!duplicates_allowed && group.GetPlaying(clips[0]!) is { } running) return GoOn(running);
        var change = group.OnPrepareNewSound();
        var sound = group.GetStream(source).Play(this, change);
        if (source != null) source.Playing = sound;
        CompleteAction = null;
        return sound;
    }

    /// <summary>
    /// Applies this request's options to the sound that already plays, and returns it. A sound that was fading out stays.
    /// </summary>
    PlayingSound GoOn(PlayingSound running)
    {
        if (CompleteAction != null) running.OnComplete(CompleteAction);
        if (StopAction != null) running.OnStop(StopAction);
        return running.FadeVolume(volume, 0).Pitch(pitch).Loops(Repeats);
    }

    /// <summary>Starts the sound if it doesn't play yet, and returns its length in seconds.</summary>
    public static implicit operator float(AudioHandler request) =>
        request.playingSound.IsPlaying ? request.playingSound.TimeLeft : request.Start().Length;
}
