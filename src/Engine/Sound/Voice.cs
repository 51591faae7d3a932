namespace Engine.Sound;

/// <summary>
/// One sound that plays. A routine can wait for its end, which comes from the clock and so is the same without a sound device.
/// </summary>
public sealed class Voice : IWait
{
    readonly float speed;
    Channel? channel;
    double position;
    float delay, volume, fadeTarget, fadeLeft;
    bool stopsAfterFade;

    internal Voice(SoundClip clip, SoundGroup group, float delay)
    {
        (Clip, Group, this.delay) = (clip, group, delay);
        speed = clip.Vary > 0 ? Chance.Range(1 - clip.Vary, 1 + clip.Vary) : 1;
    }

    public SoundClip Clip { get; }
    public SoundGroup Group { get; }
    public float Pitch { get; set; } = 1;

    /// <summary>Whether the sound repeats. Switched off, the present round is the last.</summary>
    public bool Loop
    {
        get;
        set
        {
            if (field && !value) position = Position;
            field = value;
        }
    }

    /// <summary>True until the sound has ended, also while it is paused.</summary>
    public bool IsPlaying { get; private set; } = true;

    public bool IsPaused { get; private set; }

    bool IWait.IsOver => !IsPlaying;

    /// <summary>Raised once, when the sound ends by itself or is stopped.</summary>
    public event Action? Ended;

    /// <summary>The volume of this sound. Setting it ends a fade.</summary>
    public float Volume
    {
        get => volume;
        set => (volume, fadeLeft, stopsAfterFade) = (value, 0, false);
    }

    /// <summary>The place in the clip, in seconds from its start.</summary>
    public float Position
    {
        get => (float)(Loop && position > 0 ? position % Clip.Length : position);
        set
        {
            position = value;
            channel?.Stop();
            channel = null;
        }
    }

    /// <summary>The seconds until the sound ends by itself; infinite in a loop.</summary>
    public float TimeLeft => !IsPlaying ? 0 : Loop
        ? float.PositiveInfinity : MathF.Max(0, delay) + (float)(Clip.Length - position) / (Pitch * speed);

    /// <summary>Whether the sound is paused by <see cref="Sound.PauseAll"/>.</summary>
    internal bool IsHeld { get; set; }

    /// <summary>Whether the sound only runs its time without being heard, because the same one began a moment ago.</summary>
    internal bool IsSilent { get; init; }

    internal bool IsHeard => !IsSilent && !Stands && delay <= 0 && Loudness > 0;

    internal float Loudness => Group.Muted ? 0 : volume * Group.Volume * Clip.Gain;

    /// <summary>
    /// Where there are too many sounds, those with the lowest importance end first: silent ones, then effects, loops, voices and music.
    /// </summary>
    internal int Importance => !IsHeard ? 0 : Clip.Source.Kind switch
    {
        SoundKind.Music => 4,
        SoundKind.Voice => 3,
        _ => Loop ? 2 : 1,
    };

    bool Stands => IsPaused || IsHeld || Group.Paused;

    public void Pause() => IsPaused = true;

    public void Resume() => IsPaused = false;

    /// <summary>Ends the sound after a fade; without one at once, but softly enough not to click.</summary>
    public void Stop(float fade = 0)
    {
        if (fade > 0 && !Stands) FadeTo(0, fade, stopAtEnd: true);
        else if (IsPlaying) End(isNatural: false);
    }

    public void FadeTo(float volume, float seconds, bool stopAtEnd = false)
    {
        (fadeTarget, fadeLeft, stopsAfterFade) = (volume, MathF.Max(seconds, 1e-3f), stopAtEnd);
    }

    /// <summary>
    /// Takes over the channel of the same loop where it has just started again, so that music which starts anew has no gap.
    /// </summary>
    internal void TakeOver(Channel before) => channel = before.GoOn() ? before : null;

    internal void Advance(float seconds, float musicVolume)
    {
        if (channel != null) channel.IsPaused = Stands;
        if (Stands) return;
        if (delay > 0)
        {
            delay -= seconds;
            if (delay > 0) return;
            seconds = -delay;
        }
        if (channel == null && !Clip.IsReady && !Sound.WaitFor(Clip)) return;
        Fade(seconds);
        Follow(musicVolume);
        position += seconds * Pitch * speed;
        if (fadeLeft <= 0 && stopsAfterFade) End(isNatural: false);
        else if (!Loop && position >= Clip.Length) End(isNatural: true);
    }

    void Fade(float seconds)
    {
        if (fadeLeft <= 0) return;
        volume += (fadeTarget - volume) * MathF.Min(1, seconds / fadeLeft);
        fadeLeft -= seconds;
        if (fadeLeft <= 0) volume = fadeTarget;
    }

    /// <summary>Passes changes on to the mixer.</summary>
    void Follow(float musicVolume)
    {
        if (!Sound.IsHeard || IsSilent) return;
        var gain = Loudness * (Clip.Source.Kind == SoundKind.Music ? musicVolume : 1);
        var rate = Pitch * speed * Clip.Speed;
        if (channel == null) Sound.Mixer.Add(channel = new(Clip.Source.Make().Result, Position * Clip.Speed, gain));
        (channel.Gain, channel.Speed, channel.Loops) = (gain, rate, Loop);
    }

    void End(bool isNatural)
    {
        IsPlaying = false;
        if (!isNatural) channel?.Stop();
        else if (channel != null) Sound.HasEnded(Clip, channel);
        if (Ended is { } ended) Guard.Call(ended, $"the end of {Clip.Name}");
    }
}
