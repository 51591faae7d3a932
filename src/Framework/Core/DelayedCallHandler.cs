namespace Ovra;

/// <summary>
/// Calls back after a while. The call belongs to the current scene and is dropped with it, or outlives it when <c>undestroyable</c>;
/// objects that the callback uses may be destroyed by then. <c>Kill</c> on the returned routine cancels the call.
/// </summary>
public static class DelayedCallHandler
{
    /// <summary>
    /// Calls back once after a time. If that is shorter than a frame, the call comes at the next frame and can't be cancelled; null is
    /// returned then.
    /// </summary>
    public static Routine? Invoke(this object? any, Action callback, float time, bool realtime = false, bool undestroyable = false)
    {
        ArgumentNullException.ThrowIfNull(callback);
        if (time >= Time.Delta) return CoroutineHandler.Start(After(time, realtime), callback, !undestroyable);
        NextFrameCall.Add(callback);
        return null;
    }

    /// <summary>Calls back again and again. The first call comes after one interval.</summary>
    public static Routine InvokeRepeating(this object? any, Action callback, float repeat_rate, bool realtime = false,
        bool undestroyable = false)
    {
        ArgumentNullException.ThrowIfNull(callback);
        if (repeat_rate <= 0) throw new ArgumentException("cannot be zero", nameof(repeat_rate));
        return CoroutineHandler.Start(After(repeat_rate, realtime), callback, !undestroyable, repeating: true);
    }

    /// <summary>Calls back after real time, so also while the game is paused.</summary>
    public static Routine DelayedCall(Action callback, float t, bool undestroyable = true) =>
        CoroutineHandler.Start(Wait.RealSeconds(t), callback, !undestroyable);

    public static Routine DelayedCallScaled(Action callback, float t, bool undestroyable = true) =>
        CoroutineHandler.Start(Wait.Seconds(t), callback, !undestroyable);

    public static void StopDelayedCall(Routine? call) => CoroutineHandler.Stop(call);

    static object After(float seconds, bool realtime) => realtime ? Wait.RealSeconds(seconds) : Wait.Seconds(seconds);
}
