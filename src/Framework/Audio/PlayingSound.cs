namespace Ovra;

/// <summary>
/// A handle to a sound that was started. When the sound has ended, the handle is empty: it then equals null, returns harmless values and
/// ignores all calls. A routine can wait for the end of the sound.
/// </summary>
public sealed class PlayingSound : IWait
{
    /// <summary>The handle that is returned when no sound could start.</summary>
    public static readonly PlayingSound Empty = new(null);

    readonly AudioStream? place;
    readonly int turn;

    internal PlayingSound(AudioStream? stream) => (place, turn) = (stream, stream?.Turn ?? 0);

    internal AudioStream? Stream => place?.Turn == turn ? place : null;

    public bool IsPlaying => Stream != null;
    public bool IsPaused => Stream is { IsPaused: true };
    public bool IsSequence => Stream is { IsSequence: true };
    public bool IgnoreListenerPause => Stream is { IgnoresPause: true };

    /// <summary>The clip that plays now; null between the sounds of a sequence.</summary>
    public SoundClip? Clip => Stream?.Voice?.Clip;

    public float Length => Stream?.Length ?? AudioHandler.ShortestLength;
    public float TimeLeft => Stream?.TimeLeft ?? AudioHandler.ShortestLength;

    /// <summary>
    /// Whether a routine that waits for this sound may go on. After a sound that was refused during a change of scenes, it waits until
    /// sounds may start again.
    /// </summary>
    bool IWait.IsOver => Stream == null && AudioControllerBase.IsValidPlay();

    public float Volume() => Stream?.Volume ?? 1;

    /// <summary>Sets the volume; a negative one stands for full.</summary>
    public PlayingSound Volume(float volume) => With(stream => stream.SetVolume(volume < 0 ? 1 : volume));

    public float Pitch() => Stream?.Pitch ?? 1;

    public PlayingSound Pitch(float pitch) => With(stream => stream.SetPitch(pitch));

    public bool Mute() => Stream is { IsMuted: true };

    public PlayingSound Mute(bool mute) => With(stream => stream.SetMute(mute));

    public bool Loop() => Loops() < 0;

    public PlayingSound Loop(bool loop) => Loops(loop ? -1 : 0);

    /// <summary>How often the sound will still be repeated; negative: without end.</summary>
    public int Loops() => Stream?.Loops ?? 0;

    public PlayingSound Loops(int count) => With(stream => stream.SetLoops(count));

    /// <summary>The seconds since the beginning of the clip.</summary>
    public float Time() => Stream?.Voice?.Position ?? 0;

    public PlayingSound Time(float seconds) => With(stream => _ = stream.Voice?.Position = seconds);

    /// <summary>Called when the sound has come to its end by itself; at the next frame if it has ended already.</summary>
    public PlayingSound OnComplete(Action callback)
    {
        if (Stream is { } stream) stream.OnComplete(callback);
        else NextFrameCall.Add(callback);
        return this;
    }

    /// <summary>Called when the sound ends, for whatever reason; at the next frame if it has ended already.</summary>
    public PlayingSound OnStop(Action callback)
    {
        if (Stream is { } stream) stream.OnStop(callback);
        else NextFrameCall.Add(callback);
        return this;
    }

    public PlayingSound FadeVolume(float target, float duration, Action? callback = null) =>
        With(stream => stream.SetSmoothVolume(duration, target, callback));

    public void Stop(float fade = 0) => Stream?.Stop(fade);

    public PlayingSound Pause(bool pause) => With(stream => stream.Pause(pause));

    PlayingSound With(Action<AudioStream> change)
    {
        if (Stream is { } stream) change(stream);
        else OvraDebug.Audio.Log("Can not access the stream because it is already completed!");
        return this;
    }

    /// <summary>The seconds that are left of the sound.</summary>
    public static implicit operator float(PlayingSound? sound) => (sound ?? Empty).TimeLeft;

    public static bool operator ==(PlayingSound? one, PlayingSound? other) => ReferenceEquals(one?.Stream, other?.Stream);

    public static bool operator !=(PlayingSound? one, PlayingSound? other) => !(one == other);

    public override bool Equals(object? other) => (other is null or PlayingSound) && this == other as PlayingSound;

    public override int GetHashCode() => Stream?.GetHashCode() ?? 0;
}
