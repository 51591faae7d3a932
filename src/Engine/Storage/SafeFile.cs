namespace Engine.Storage;

public enum FileState
{
    Missing,

    /// <summary>Neither the file nor its backup made sense. Both were set aside.</summary>
    Unreadable,

    /// <summary>The version before the last one, because the last one is damaged or its writing was cut off.</summary>
    Backup,
    Newest,
}

public readonly record struct Reading<T>(FileState State, T? Value);

/// <summary>
/// Files that survive a crash, a full disk and damage: a write is whole or has not happened, the version before it is kept as a backup,
/// and what makes no sense is never overwritten but renamed to <c>NAME.damaged</c>. What the disk refuses stays in memory, is read from
/// there, and is written again every few seconds, when the window is minimised, and at the end.
/// Names are relative to <see cref="DataFolder"/>. Calls for the same file take turns, in the order in which they were made.
/// </summary>
public static class SafeFile
{
    const int RetryMilliseconds = 3000, TriesToOpen = 20, MillisecondsBetweenTries = 100;

    static readonly Dictionary<string, Task> lastTurns = [];

    /// <summary>Contents that the disk has not taken yet.</summary>
    static readonly Dictionary<string, byte[]> refused = [];

    static readonly Timer retry = new(_ => WriteRefused());

    /// <summary>Unreadable files that are still in their place. They are set aside before something else is written there.</summary>
    static readonly HashSet<string> stuck = [];

    /// <summary>Good files that another program would not share. Nobody knows what they hold, so this run never writes them.</summary>
    static readonly HashSet<string> held = [];

    /// <summary>Called between the steps of a write, where a crash would be worst.</summary>
    internal static Action? BetweenSteps { get; set; }

    /// <summary>Gives the newest version that <paramref name="parse"/> accepts: it neither throws nor returns null.</summary>
    public static Reading<T> Read<T>(string name, Func<byte[], T?> parse)
    {
        var path = DataFolder.PathOf(name);
        return InTurn(path, () => ReadNow(path, parse));
    }

    public static Task<Reading<T>> ReadAsync<T>(string name, Func<byte[], T?> parse)
    {
        var path = DataFolder.PathOf(name);
        return InTurnAsync(path, () => ReadNow(path, parse));
    }

    /// <summary>Throws an <see cref="IOException"/> when the disk does not take it now; the old version is then still there.</summary>
    public static void Write(string name, byte[] content)
    {
        var path = DataFolder.PathOf(name);
        InTurn(path, () => WriteNow(path, content));
    }

    public static Task WriteAsync(string name, byte[] content) => WriteAsync(name, () => content);

    /// <param name="content">Asked for on a worker thread when the write begins, which may be after others of the same file.</param>
    public static Task WriteAsync(string name, Func<byte[]> content)
    {
        var path = DataFolder.PathOf(name);
        return InTurnAsync(path, () => WriteNow(path, content()));
    }

    /// <summary>
    /// Reads the newest version and writes what <paramref name="change"/> makes of it, in one turn and on a worker thread.
    /// </summary>
    /// <param name="change">Gets null if there is no version that makes sense, and gives null to leave all as it is.</param>
    public static Task ChangeAsync<T>(string name, Func<byte[], T?> parse, Func<T?, byte[]?> change)
    {
        var path = DataFolder.PathOf(name);
        return InTurnAsync(path, () => change(ReadNow(path, parse).Value) is { } content && WriteNow(path, content));
    }

    /// <summary>Returns when everything that was to be written is on the disk, or was refused once more.</summary>
    public static void Finish()
    {
        Task[] running;
        lock (lastTurns) running = [.. lastTurns.Values];
        Task.WaitAll(running);
        WriteRefused();
    }

    public static void Delete(string name)
    {
        var path = DataFolder.PathOf(name);
        InTurn(path, () =>
        {
            lock (refused) refused.Remove(path);
            if (!Directory.Exists(Path.GetDirectoryName(path))) return false;
            File.Delete(Unfinished(path));
            File.Delete(Backup(path)); // before the file: else a crash here would bring the old version back
            File.Delete(path);
            return true;
        });
    }

    public static bool Exists(string name) => DataFolder.PathOf(name) is var path && (File.Exists(path) || File.Exists(Backup(path)));

    static string Backup(string path) => path + ".backup";

    static string Unfinished(string path) => path + ".new";

    static Reading<T> ReadNow<T>(string path, Func<byte[], T?> parse)
    {
        if (Refused(path) is { } unwritten) return new(FileState.Newest, parse(unwritten));
        var newest = Try(path, parse);
        if (newest.State == FileState.Newest) return newest;
        var older = Try(Backup(path), parse);
        if (older.State == FileState.Newest) return older with { State = FileState.Backup };
        return new(newest.State == FileState.Missing ? older.State : newest.State, default);
    }

    static Reading<T> Try<T>(string path, Func<byte[], T?> parse)
    {
        if (!File.Exists(path)) return new(FileState.Missing, default);
        if (Open(path) is not { } content) return new(FileState.Unreadable, default);
        try
        {
            if (parse(content) is { } value) return new(FileState.Newest, value);
            Log.Error($"{path} holds nothing");
        }
        catch (Exception exception)
        {
            Log.Error(exception, path);
        }
        try
        {
            SetAside(path);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            lock (stuck) stuck.Add(path);
        }
        return new(FileState.Unreadable, default);
    }

    /// <summary>A virus scanner or a backup program may hold a good file for a moment.</summary>
    static byte[]? Open(string path)
    {
        for (var tries = 1; ; tries++)
        {
            try
            {
                var content = File.ReadAllBytes(path);
                lock (stuck) held.Remove(path);
                return content;
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                if (tries < TriesToOpen && IsHeldByOthers(exception))
                {
                    Thread.Sleep(MillisecondsBetweenTries);
                    continue;
                }
                Log.Error(exception, path);
                lock (stuck) (IsHeldByOthers(exception) ? held : stuck).Add(path);
                return null;
            }
        }
    }

    /// <summary>The systems' numbers for a file that another program does not share: Linux, macOS, and two of Windows.</summary>
    internal static bool IsHeldByOthers(Exception exception) =>
        exception is IOException && (exception.HResult & 0xFFFF) is 11 or 35 or 32 or 33;

    static void SetAside(string path)
    {
        var aside = path + ".damaged";
        for (var i = 2; File.Exists(aside); i++) aside = $"{path}.damaged-{i}";
        File.Move(path, aside);
        lock (stuck) stuck.Remove(path);
    }

    static bool WriteNow(string path, byte[] content)
    {
        lock (stuck)
            if (held.Contains(path) || held.Contains(Backup(path)))
                throw new IOException($"Another program held {path} when it was to be read: it is left as it is.");
        try
        {
            Replace(path, content);
            lock (refused) refused.Remove(path);
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            lock (refused) refused[path] = content;
            retry.Change(RetryMilliseconds, Timeout.Infinite);
            throw;
        }
    }

    static void WriteRefused()
    {
        string[] paths;
        lock (refused) paths = [.. refused.Keys];
        foreach (var path in paths)
            try
            {
                InTurn(path, () => Refused(path) is { } content && WriteNow(path, content));
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                // Whoever wrote it was told, and it stays refused.
            }
    }

    static byte[]? Refused(string path)
    {
        lock (refused) return refused.GetValueOrDefault(path);
    }

    static void Replace(string path, byte[] content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var isMine = false;
        try
        {
            using var file = new FileStream(Unfinished(path), FileMode.Create, FileAccess.Write, FileShare.None);
            isMine = true;
            file.Write(content);
            file.Flush(flushToDisk: true);
        }
        catch when (isMine)
        {
            File.Delete(Unfinished(path)); // half a file only takes room on a full disk
            throw;
        }
        BetweenSteps?.Invoke();
        if (IsStuck(path)) SetAside(path);
        if (File.Exists(path)) File.Move(path, Backup(path), overwrite: true);
        BetweenSteps?.Invoke();
        File.Move(Unfinished(path), path);
    }

    static bool IsStuck(string path)
    {
        lock (stuck) return stuck.Contains(path);
    }

    static T InTurn<T>(string path, Func<T> work)
    {
        var (before, mine) = TakeTurn(path);
        before.Wait();
        try { return work(); }
        finally { EndTurn(path, mine); }
    }

    static async Task<T> InTurnAsync<T>(string path, Func<T> work)
    {
        var (before, mine) = TakeTurn(path);
        await before.ConfigureAwait(false);
        try { return await Task.Run(work).ConfigureAwait(false); }
        finally { EndTurn(path, mine); }
    }

    static (Task Before, TaskCompletionSource Mine) TakeTurn(string path)
    {
        var mine = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        lock (lastTurns)
        {
            var before = lastTurns.GetValueOrDefault(path, Task.CompletedTask);
            lastTurns[path] = mine.Task;
            return (before, mine);
        }
    }

    static void EndTurn(string path, TaskCompletionSource mine)
    {
        lock (lastTurns)
            if (lastTurns[path] == mine.Task) lastTurns.Remove(path);
        mine.SetResult();
    }
}
