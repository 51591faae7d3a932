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

    /// <summary>Another animation takes its place, also the next one in the queue.</summary>
    public event Action? Interrupted;

    /// <summary>It has played, and moves nothing any more: what replaced it has faded in.</summary>
    public event Action? FadedOut;

    /// <summary>It moves nothing any more: it has faded out, or was taken out of the queue before it played.</summary>
    public event Action? Released;

    /// <summary>Higher tracks lie over lower ones, bone by bone.</summary>
    public int Number { get; }
    public string Animation => Playing?.Name ?? "";
    public float Duration => Playing?.Duration ?? 0;
    public bool Loop { get; set; }
    public float Speed { get; set; }

    /// <summary>Seconds of the animation. Moments that are jumped over do not happen.</summary>
    public float Time
    {
        get => time;
        set
        {
            time = Math.Clamp(value, 0, Duration);
            for (nextMoment = 0; nextMoment < Moments.Count && Moments[nextMoment].Time < time; nextMoment++) ;
        }
    }

    /// <summary>It has come to its end, or another one took its place.</summary>
    public bool IsOver { get; private set; }

    internal Animation? Playing { get; set; }
    internal SkeletonView? CheckedIn { get; set; }
    internal float Mix { get; }
    internal float Age { get; private set; }

    /// <summary>What it takes over from, while they are mixed.</summary>
    internal Track? From { get; set; }
    internal float Share => Age >= Mix ? 1 : Age / Mix;

    IReadOnlyList<Moment> Moments => Playing?.Moments ?? [];

    internal void Finish(bool arrived)
    {
        if (IsOver) return;
        (IsOver, hasArrived) = (true, arrived);
        waiting?.TrySetResult(arrived);
    }

    /// <summary>Tells in the end whether the animation came to its own end, or was replaced before.</summary>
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

    /// <summary>Lets go of it and of all that still fades below it.</summary>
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

    /// <summary>Something that was replaced moves on while it fades, but reports nothing any more.</summary>
    void FadeOn(float seconds)
    {
        Grow(seconds);
        time += seconds * Speed;
        if (time > Duration) time = Loop && Duration > 0 ? time % Duration : Duration;
    }

    /// <summary>Moves on to the end of the animation at most, and gives back the time that is left.</summary>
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
