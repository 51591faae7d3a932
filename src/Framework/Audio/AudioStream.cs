namespace Ovra;

/// <summary>
/// One of a group's places for sounds. It plays a single sound or a sequence. Callers hold a <see cref="PlayingSound"/> instead.
/// </summary>
sealed class AudioStream(AudioStreamContainer container, AudioSource? source)
{
    IReadOnlyList<SoundClip?> clips = [];
    Routine? sequence, fade;
    Action? complete;
    SafeEvent<Action>? stopped;
    float sequenceLength;
    int repeats;
    bool endsItself;

    public AudioSource? Source => source;

    /// <summary>The number of sounds that have played here. A handle compares it to know whether its sound still plays.</summary>
    public int Turn { get; private set; }

    /// <summary>The sound that plays now; null between the sounds of a sequence.</summary>
    public Voice? Voice { get; private set; }

    /// <summary>True until the sound was stopped or has come to its end, also while it is paused.</summary>
    public bool IsPlaying { get; private set; }

    public bool IsPaused { get; private set; }
    public bool IgnoresPause { get; private set; }
    public bool IsMuted { get; private set; }
    public float Volume { get; private set; } = 1;
    public float Pitch { get; private set; } = 1;
    public bool IsSequence => sequence != null;
    public bool HasCompleteListener => complete != null;
    public string ClipName => Voice?.Clip.Name ?? "";

    /// <summary>How often the sound will still be repeated; -1: without end.</summary>
    public int Loops => IsSequence ? repeats : Voice is { Loop: true } ? -1 : 0;

    public float Length => IsSequence ? sequenceLength : Voice is { } voice ? voice.Clip.Length / MathF.Abs(Pitch) : 0;

    /// <summary>The seconds that are left: of a whole sequence, or of the present round of a loop.</summary>
    public float TimeLeft => !IsPlaying ? AudioHandler.ShortestLength
        : IsSequence ? sequenceLength
        : Voice is { Loop: true } voice ? (voice.Clip.Length - voice.Position) / MathF.Abs(Pitch)
        : Voice?.TimeLeft ?? 0;

    /// <param name="change">The seconds in which the sound reaches its volume.</param>
    public PlayingSound Play(AudioHandler request, float change = 0)
    {
        Turn++;
        (IsPlaying, IsPaused, IsMuted, IgnoresPause) = (true, false, false, request.IgnoresPause);
        (Volume, Pitch, clips, repeats) = (request.Volume(), request.Pitch(), request.Clips, request.Repeats);
        (complete, stopped) = (request.CompleteAction, null);
        stopped += request.StopAction;
        var sound = new PlayingSound(this);
        if (request.IsSequence)
        {
            sequenceLength = request.CalculateFullLength();
            OvraDebug.Audio.Log("Playing sequence " + string.Join(", ", clips.Select(clip => clip?.Name)));
            sequence = CoroutineHandler.Start(PlaySequence(request.Pauses));
            return sound;
        }
        var voice = Begin(clips[0]!, request.Loop(), request.Silence);
        if (request.FirstMoment > 0) voice.Position = request.FirstMoment % voice.Clip.Length;
        if (change > 0)
        {
            voice.Volume = 0;
            voice.FadeTo(Volume, change);
        }
        endsItself = request.EndsItself;
        voice.Ended += () =>
        {
            if (voice == Voice && endsItself) Complete();
        };
        LogClip("Play");
        return sound;
    }

    Voice Begin(SoundClip clip, bool loop = false, float delay = 0)
    {
        Voice = Sound.Play(clip, container.Output, IsMuted ? 0 : Volume, loop: loop, delay: delay);
        SetPitch(Pitch);
        AudioControllerBase.HoldSounds();
        return Voice;
    }

    IEnumerator PlaySequence(IReadOnlyList<float> pauses)
    {
        while (true)
        {
            for (var i = 0; i <= clips.Count; i++)
            {
                if (pauses.ElementAtOrDefault(i) is > 0 and var pause)
                    yield return IgnoresPause ? Wait.RealSeconds(pause) : Wait.Seconds(pause);
                while (IsPaused) yield return null;
                if (clips.ElementAtOrDefault(i) is { } clip) yield return Begin(clip);
            }
            if (repeats is 0 or 1) break;
            if (repeats > 0) repeats--;
        }
        Complete();
    }

    void Complete()
    {
        if (!IsPlaying) return;
        LogClip("Completed");
        var whenComplete = complete;
        Stop();
        if (whenComplete != null) Utils.Try(whenComplete, "Audio On Complete");
    }

    public void Stop() => GiveWay(0);

    /// <summary>Ends the sound and frees this place, before any callback is called. The sound itself may take a moment to fade.</summary>
    public void GiveWay(float seconds)
    {
        if (!IsPlaying) return;
        LogClip("Stopped");
        fade.Kill();
        sequence.Kill();
        if (source != null) container.UnbindStream(this);
        var (voice, whenStopped) = (Voice, stopped);
        (Voice, sequence, fade, complete, stopped, IsPlaying, IsPaused) = (null, null, null, null, null, false, false);
        Turn++;
        voice?.Stop(seconds);
        whenStopped.InvokeAndClear();
    }

    /// <summary>Stops the sound after a fade, which is shorter if the sound ends sooner.</summary>
    public void Stop(float duration)
    {
        if (!IsPlaying) return;
        SetSmoothVolume(Loops < 0 ? duration : MathF.Min(duration, TimeLeft), 0, Stop);
    }

    /// <summary>Changes the volume slowly. This replaces a fade that runs, and so also a stop that was to follow it.</summary>
    public void SetSmoothVolume(float duration, float target, Action? callback = null)
    {
        fade.Kill();
        if (duration > 0)
        {
            fade = CoroutineHandler.Start(Fade(Math.Clamp(target, 0, 1), duration, callback));
            return;
        }
        SetVolume(target);
        callback?.Invoke();
    }

    IEnumerator Fade(float target, float duration, Action? callback)
    {
        var speed = MathF.Abs(Volume - target) / duration;
        while (Volume != target)
        {
            var step = speed * (IgnoresPause ? Time.RealDelta : Time.Delta);
            SetVolume(Math.Clamp(target, Volume - step, Volume + step));
            yield return null;
        }
        callback?.Invoke();
    }

    public void SetVolume(float volume)
    {
        Volume = volume;
        if (Voice != null) Voice.Volume = IsMuted ? 0 : volume;
    }

    public void SetMute(bool mute)
    {
        IsMuted = mute;
        SetVolume(Volume);
    }

    public void SetPitch(float pitch)
    {
        Pitch = pitch;
        if (Voice != null) Voice.Pitch = container.HandleTimeScale && !IgnoresPause ? pitch * Time.Scale : pitch;
    }

    /// <summary>
    /// Sets how often the sound is repeated; negative: without end. A single sound that has begun can't be given a number of repeats.
    /// </summary>
    public void SetLoops(int count)
    {
        if (IsSequence) repeats = count;
        else if (Voice != null) (Voice.Loop, endsItself) = (count < 0, true);
        if (!IsSequence && count > 1)
            LogClip("Set repetitions not supported for started single play. Try set number of repetitions before Start playback.",
                isError: true);
    }

    public void Pause(bool pause)
    {
        IsPaused = pause;
        if (pause) Voice?.Pause();
        else Voice?.Resume();
    }

    /// <summary>Whether a clip of that name plays, whatever its capitals.</summary>
    public bool IsPlayingClip(string name, bool wholeSequence) =>
        IsPlaying && (IsSame(Voice?.Clip, name) || (wholeSequence && IsSequence && clips.Any(clip => IsSame(clip, name))));

    static bool IsSame(SoundClip? clip, string name) => string.Equals(clip?.Name, name, StringComparison.OrdinalIgnoreCase);

    public void OnComplete(Action callback) => complete += callback;

    public void OnStop(Action callback) => stopped += callback;

    void LogClip(string message, bool isError = false)
    {
        if (isError) OvraDebug.Audio.Error($"Audio: {container.Output.Name} [{ClipName}] {message}");
        else OvraDebug.Audio.Log($"Audio: {container.Output.Name} [{ClipName}] {message}");
    }
}
