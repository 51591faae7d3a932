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
/// and what cannot be read is never overwritten but renamed to <c>NAME.damaged</c>.
/// Names are relative to <see cref="DataFolder"/>. Calls for the same file take turns, in the order in which they were made.
/// </summary>
public static class SafeFile
{
    static readonly Dictionary<string, Task> lastTurns = [];

    /// <summary>Unreadable files that could not be renamed, perhaps because another program holds them open.</summary>
    static readonly HashSet<string> stuck = [];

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

    /// <summary>Throws an <see cref="IOException"/> when the disk does not take it; the old version is then still there.</summary>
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

    /// <summary>Returns when everything that was to be written is on the disk.</summary>
    public static void Finish()
    {
        Task[] running;
        lock (lastTurns) running = [.. lastTurns.Values];
        Task.WaitAll(running);
    }

    public static void Delete(string name)
    {
        var path = DataFolder.PathOf(name);
        InTurn(path, () =>
        {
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
        var newest = Try(path, parse);
        if (newest.State == FileState.Newest) return newest;
        var older = Try(Backup(path), parse);
        if (older.State == FileState.Newest) return older with { State = FileState.Backup };
        return new(newest.State == FileState.Missing ? older.State : newest.State, default);
    }

    static Reading<T> Try<T>(string path, Func<byte[], T?> parse)
    {
        try
        {
            if (!File.Exists(path)) return new(FileState.Missing, default);
            if (parse(File.ReadAllBytes(path)) is { } value) return new(FileState.Newest, value);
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

    static void SetAside(string path)
    {
        var aside = path + ".damaged";
        for (var i = 2; File.Exists(aside); i++) aside = $"{path}.damaged-{i}";
        File.Move(path, aside);
        lock (stuck) stuck.Remove(path);
    }

    static bool WriteNow(string path, byte[] content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        try
        {
            using var file = new FileStream(Unfinished(path), FileMode.Create, FileAccess.Write, FileShare.None);
            file.Write(content);
            file.Flush(flushToDisk: true);
        }
        catch
        {
            File.Delete(Unfinished(path)); // half a file only takes room on a full disk
            throw;
        }
        BetweenSteps?.Invoke();
        if (IsStuck(path)) SetAside(path);
        if (File.Exists(path)) File.Move(path, Backup(path), overwrite: true);
        BetweenSteps?.Invoke();
        File.Move(Unfinished(path), path);
        return true;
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
