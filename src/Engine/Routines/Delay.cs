namespace Engine.Routines;

/// <summary>
/// Waits for tasks: <c>await Delay.Seconds(0.5f)</c> goes on in the main thread. If its scene is gone by then, the task never goes on.
/// </summary>
public static class Delay
{
    sealed record Entry(Func<bool> Condition, int Frame, CancellationToken Token)
    {
        public readonly TaskCompletionSource Done = new(TaskCreationOptions.RunContinuationsAsynchronously);
        readonly MainThread? home = SynchronizationContext.Current as MainThread;

        /// <summary>Completes the wait if it is over. A wait whose scene is gone is dropped without completing its task.</summary>
        public bool IsOver()
        {
            if (home is { IsGone: true }) return true;
            if (Token.IsCancellationRequested) return Done.TrySetCanceled(Token);
            try
            {
                return Time.Frame > Frame && Condition() && Done.TrySetResult();
            }
            catch (Exception exception)
            {
                return Done.TrySetException(exception);
            }
        }
    }

    static readonly List<Entry> waiting = [];

    public static Task Seconds(float seconds, CancellationToken token = default)
    {
        var end = Time.Now + seconds;
        return Until(() => Time.Now >= end - 1e-5, token);
    }

    public static Task RealSeconds(float seconds, CancellationToken token = default)
    {
        var end = Time.RealNow + seconds;
        return Until(() => Time.RealNow >= end - 1e-5, token);
    }

    public static Task NextFrame(CancellationToken token = default) => Until(() => true, token);

    /// <summary>Waits for a condition, which is checked once a frame, from the next frame on.</summary>
    public static Task Until(Func<bool> condition, CancellationToken token = default)
    {
        var entry = new Entry(condition, Time.Frame, token);
        waiting.Add(entry);
        return MainThread.EndHere(entry.Done.Task);
    }

    /// <summary>Logs the errors of a task that nobody awaits. Cancelling it is no error.</summary>
    public static void Forget(this Task task, string where = "task")
    {
        // Without this, a test that calls Forget would wait until the task is over.
        using var _ = new MainThread.Scope(SynchronizationContext.Current is MainThread ? null : World.Scene?.Thread);
        Watch(task, where);
    }

    static async Task Watch(Task task, string where)
    {
        try
        {
            await task;
        }
        catch (OperationCanceledException)
        {
        }
        catch (Exception exception)
        {
            Guard.Report(exception, where);
        }
    }

    internal static void Run()
    {
        var kept = 0;
        var count = waiting.Count;
        for (var i = 0; i < count; i++)
            if (waiting[i] is var entry && !entry.IsOver()) waiting[kept++] = entry;
        waiting.RemoveRange(kept, count - kept);
    }
}
