namespace Common.Kit.Characters;

/// <summary>Something that a figure can be doing: one animation, or several that follow each other.</summary>
public sealed class SkeletalState(Skeleton skeleton, params string[] animations)
{
    readonly List<Track> tracks = [];

    public event Action? OnStart;

    /// <summary>Raised at the end of each animation, and after each round of one that loops.</summary>
    public event Action? OnComplete;

    /// <summary>Raised at the end of the last animation, and after each round through all of them.</summary>
    public event Action? OnAllTracksComplete;

    /// <summary>Raised when one of the animations has played and faded out, or when the figure leaves the state.</summary>
    public event Action? OnEnd;

    /// <summary>Raised when one of the animations is replaced, even if the next one of this state replaces it.</summary>
    public event Action? OnInterrupt;

    /// <summary>Raised when one of the animations isn't needed any more, even if it never played.</summary>
    public event Action? OnDispose;

    /// <summary>Whether the state repeats until the figure changes to another one.</summary>
    public bool Loop { get; set { field = value; if (tracks.Count == 1) tracks[0].Loop = value; } } = true;

    public float TimeScale
    {
        get;
        set
        {
            field = value;
            foreach (var track in tracks) track.Speed = value;
        }
    } = 1;

    /// <summary>The position in the present animation, in seconds. Set it to let several dolls move in step.</summary>
    public float TrackTime
    {
        get => skeleton.Playing()?.Time ?? 0;
        set { if (skeleton.Playing() is { } track) track.Time = value; }
    }

    public void Enter()
    {
        skeleton.Ended += Complete;
        skeleton.LoopEnded += Complete;
        Play();
    }

    public void Exit()
    {
        skeleton.Ended -= Complete;
        skeleton.LoopEnded -= Complete;
        LetGo();
        OnEnd?.Invoke();
    }

    void Play()
    {
        LetGo();
        if (animations.Length == 1) tracks.Add(skeleton.Play(animations[0], Loop, speed: TimeScale));
        else tracks.AddRange(animations.Select(name => skeleton.Queue(0, name, loop: false, speed: TimeScale)));
        foreach (var track in tracks)
        {
            track.Interrupted += Interrupt;
            track.FadedOut += End;
            track.Released += Dispose;
        }
        OnStart?.Invoke();
    }

    void LetGo()
    {
        foreach (var track in tracks)
        {
            track.Interrupted -= Interrupt;
            track.FadedOut -= End;
            track.Released -= Dispose;
        }
        tracks.Clear();
    }

    void Interrupt() => OnInterrupt?.Invoke();

    void End() => OnEnd?.Invoke();

    void Dispose() => OnDispose?.Invoke();

    void Complete(Track track)
    {
        if (!tracks.Contains(track)) return;
        var isLast = track == tracks[^1];
        OnComplete?.Invoke();
        if (!isLast) return;
        if (Loop && tracks.Count > 1) Play();
        OnAllTracksComplete?.Invoke();
    }
}
