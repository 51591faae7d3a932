namespace Engine.Skeletons;

/// <summary>
/// One animation as it plays on one of a skeleton's tracks. <c>yield return</c> it in a routine, await its <see cref="End"/> in a task.
/// </summary>
public sealed class Track : IWait
{
    TaskCompletionSource<bool>? waiting;
    bool hasArrived, hasPlayed;
    int nextMoment;
    float time;

    internal Track(int number, Animation? animation, bool loop, float mix, float speed) =>
        (Number, Playing, Loop, Mix, Speed) = (number, animation, loop, mix, speed);

    /// <summary>Raised when another animation takes this one's place, also the next one in the queue.</summary>
    public event Action? Interrupted;

    /// <summary>Raised when the animation has played and what replaced it has faded in, so that it moves nothing any more.</summary>
    public event Action? FadedOut;

    /// <summary>
    /// Raised when the animation moves nothing any more: it has faded out, or was taken out of the queue before it played.
    /// </summary>
    public event Action? Released;

    /// <summary>Higher tracks lie over lower ones, bone by bone.</summary>
    public int Number { get; }
    public string Animation => Playing?.Name ?? "";
    public float Duration => Playing?.Duration ?? 0;
    public bool Loop { get; set; }
    public float Speed { get; set; }

    /// <summary>The time within the animation, in seconds. Moments that are jumped over aren't reported.</summary>
    public float Time
    {
        get => time;
        set
        {
            time = Math.Clamp(value, 0, Duration);
            for (nextMoment = 0; nextMoment < Moments.Count && Moments[nextMoment].Time < time; nextMoment++) ;
        }
    }

    /// <summary>True once the animation has come to its end or another one has taken its place.</summary>
    public bool IsOver { get; private set; }

    internal Animation? Playing { get; set; }
    internal SkeletonView? CheckedIn { get; set; }
    internal float Mix { get; }
    internal float Age { get; private set; }

    /// <summary>The animation from which this one takes over, while they are mixed.</summary>
    internal Track? From { get; set; }
    internal float Share => Age >= Mix ? 1 : Age / Mix;

    IReadOnlyList<Moment> Moments => Playing?.Moments ?? [];

    internal void Finish(bool arrived)
    {
        if (IsOver) return;
        (IsOver, hasArrived) = (true, arrived);
        waiting?.TrySetResult(arrived);
    }

    /// <summary>A task that ends with the animation: true if it came to its own end, false if it was replaced before.</summary>
    public Task<bool> End
    {
        get
        {
            waiting ??= new(TaskCreationOptions.RunContinuationsAsynchronously);
            if (IsOver) waiting.TrySetResult(hasArrived);
            return MainThread.EndHere(waiting.Task);
        }
    }

    internal void Interrupt()
    {
        hasPlayed = true;
        Guard.Call(() => Interrupted?.Invoke(), $"{Animation}, interrupted");
    }

    /// <summary>Drops this animation and all that still fade below it.</summary>
    internal void Release()
    {
        ReleaseFrom();
        var told = hasPlayed ? FadedOut + Released : Released;
        (FadedOut, Released) = (null, null);
        if (told != null) Guard.Call(told, $"{Animation}, released");
    }

    internal void ReleaseFrom()
    {
        var from = From;
        From = null;
        from?.Release();
    }

    internal void Grow(float seconds)
    {
        Age += seconds;
        if (Age >= Mix) ReleaseFrom();
        else From?.FadeOn(seconds);
    }

    /// <summary>Moves a replaced animation on while it fades. It reports nothing any more.</summary>
    void FadeOn(float seconds)
    {
        Grow(seconds);
        time += seconds * Speed;
        if (time > Duration) time = Loop && Duration > 0 ? time % Duration : Duration;
    }

    /// <summary>Moves the animation on, but not beyond its end, and returns the time that is left.</summary>
    internal float Advance(float seconds, Action<string> report, out bool atEnd)
    {
        atEnd = time + seconds >= Duration;
        var to = atEnd ? Duration : time + seconds;
        var left = seconds - (to - time);
        time = to;
        while (!IsOver && nextMoment < Moments.Count && (atEnd || Moments[nextMoment].Time < to)) report(Moments[nextMoment++].Name);
        return left;
    }

    internal void Rewind() => (time, nextMoment) = (0, 0);
}
