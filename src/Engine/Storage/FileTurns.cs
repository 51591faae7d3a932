namespace Engine.Storage;

/// <summary>Runs work on the same file one after the other, in the order in which it was asked for.</summary>
[Kept("It only holds what is on the disk.")]
static class FileTurns
{
    static readonly Dictionary<string, Task> lastTurns = [];

    /// <summary>Waits until all work that was asked for so far is done.</summary>
    public static void Finish()
    {
        Task[] running;
        lock (lastTurns) running = [.. lastTurns.Values];
        Task.WaitAll(running);
    }

    public static T Take<T>(string path, Func<T> work)
    {
        var (before, mine) = Queue(path);
        before.Wait();
        try { return work(); }
        finally { End(path, mine); }
    }

    public static async Task<T> TakeAsync<T>(string path, Func<T> work)
    {
        var (before, mine) = Queue(path);
        await before.ConfigureAwait(false);
        try { return await Task.Run(work).ConfigureAwait(false); }
        finally { End(path, mine); }
    }

    static (Task Before, TaskCompletionSource Mine) Queue(string path)
    {
        var mine = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        lock (lastTurns)
        {
            var before = lastTurns.GetValueOrDefault(path, Task.CompletedTask);
            lastTurns[path] = mine.Task;
            return (before, mine);
        }
    }

    static void End(string path, TaskCompletionSource mine)
    {
        lock (lastTurns)
            if (lastTurns[path] == mine.Task) lastTurns.Remove(path);
        mine.SetResult();
    }
}
