namespace Ovra;

/// <summary>
/// Calls after a while. They belong to the present scene and end with it, or outlive it when <c>undestroyable</c>; what the callback
/// uses may be gone by then. Stop one with <c>Kill</c> on the returned routine.
/// </summary>
public static class DelayedCallHandler
{
    /// <summary>A time shorter than a frame calls at the next frame; that call can't be stopped, so nothing is returned.</summary>
    public static Routine? Invoke(this object? any, Action callback, float time, bool realtime = false, bool undestroyable = false)
    {
        ArgumentNullException.ThrowIfNull(callback);
        if (time >= Time.Delta) return CoroutineHandler.Start(After(time, realtime), callback, !undestroyable);
        NextFrameCall.Add(callback);
        return null;
    }

    /// <summary>The first call comes after one interval.</summary>
    public static Routine InvokeRepeating(this object? any, Action callback, float repeat_rate, bool realtime = false,
        bool undestroyable = false)
    {
        ArgumentNullException.ThrowIfNull(callback);
        if (repeat_rate <= 0) throw new ArgumentException("cannot be zero", nameof(repeat_rate));
        return CoroutineHandler.Start(After(repeat_rate, realtime), callback, !undestroyable, repeating: true);
    }

    /// <summary>In real time: it also comes while the game is paused.</summary>
    public static Routine DelayedCall(Action callback, float t, bool undestroyable = true) =>
        CoroutineHandler.Start(Wait.RealSeconds(t), callback, !undestroyable);

    public static Routine DelayedCallScaled(Action callback, float t, bool undestroyable = true) =>
        CoroutineHandler.Start(Wait.Seconds(t), callback, !undestroyable);

    public static void StopDelayedCall(Routine? call) => CoroutineHandler.Stop(call);

    static object After(float seconds, bool realtime) => realtime ? Wait.RealSeconds(seconds) : Wait.Seconds(seconds);
}
