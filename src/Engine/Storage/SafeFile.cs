namespace Engine.Storage;

public enum FileState
{
    Missing,

    /// <summary>Neither the file nor its backup made sense, or the disk gives neither of them now.</summary>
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
/// <para>
/// A file that can't be read now may be a good one: another program holds it, or the network is away. It is never written over. Who knows
/// its backup goes on from there, and the file is kept as <c>NAME.kept</c>. Who knows nothing writes to <c>NAME.meanwhile</c>, which counts
/// until the file can be read again.
/// </para>
/// Names are relative to <see cref="DataFolder"/>. Calls for the same file take turns, in the order in which they were made.
/// </summary>
public static class SafeFile
{
    const int RetryMilliseconds = 3000, MillisecondsBetweenTries = 100;

    /// <summary>Contents that the disk has not taken yet.</summary>
    static readonly Dictionary<string, byte[]> refused = [];

    /// <summary>Changes of files that can't be read now. They are told whether this is their last chance.</summary>
    static readonly List<(string Path, Func<bool, bool> Change)> postponed = [];

    static readonly Timer retry = new(_ => TryAgain(isLast: false));

    /// <summary>Damaged files that are still in their place. They are set aside before something else is written there.</summary>
    static readonly HashSet<string> stuck = [];

    /// <summary>Files that could not be read. Nobody knows what they hold.</summary>
    static readonly HashSet<string> unread = [];

    internal static int TriesToOpen { get; set; } = 20;

    /// <summary>Called between the steps of a write, where a crash would be worst.</summary>
    internal static Action? BetweenSteps { get; set; }

    /// <summary>Gives the newest version that <paramref name="parse"/> accepts: it neither throws nor returns null.</summary>
    public static Reading<T> Read<T>(string name, Func<byte[], T?> parse)
    {
        var path = DataFolder.PathOf(name);
        return FileTurns.Take(path, () => ReadNow(path, parse));
    }

    public static Task<Reading<T>> ReadAsync<T>(string name, Func<byte[], T?> parse)
    {
        var path = DataFolder.PathOf(name);
        return FileTurns.TakeAsync(path, () => ReadNow(path, parse));
    }

    /// <summary>Throws an <see cref="IOException"/> when the disk does not take it now; the old version is then still there.</summary>
    public static void Write(string name, byte[] content)
    {
        var path = DataFolder.PathOf(name);
        FileTurns.Take(path, () => WriteNow(path, content));
    }

    public static Task WriteAsync(string name, byte[] content) => WriteAsync(name, () => content);

    /// <param name="content">Asked for on a worker thread when the write begins, which may be after others of the same file.</param>
    public static Task WriteAsync(string name, Func<byte[]> content)
    {
        var path = DataFolder.PathOf(name);
        return FileTurns.TakeAsync(path, () => WriteNow(path, content()));
    }

    /// <summary>
    /// Reads the newest version and writes what <paramref name="change"/> makes of it, in one turn and on a worker thread. While the file
    /// can't be read, the change waits, and the task ends without it.
    /// </summary>
    /// <param name="change">Gets null if there is no version that makes sense, and gives null to leave all as it is.</param>
    public static Task ChangeAsync<T>(string name, Func<byte[], T?> parse, Func<T?, byte[]?> change)
    {
        var path = DataFolder.PathOf(name);
        return FileTurns.TakeAsync(path, () => ChangeNow(isLast: false));

        bool ChangeNow(bool isLast)
        {
            var before = ReadNow(path, parse).Value;
            if (isLast || !IsUnread(path, Backup(path))) return change(before) is { } content && WriteNow(path, content);
            lock (refused) postponed.Add((path, ChangeNow));
            retry.Change(RetryMilliseconds, Timeout.Infinite);
            return false;
        }
    }

    /// <summary>Returns when everything that was to be written is on the disk, or was refused once more.</summary>
    public static void Finish()
    {
        FileTurns.Finish();
        TryAgain(isLast: true);
    }

    public static void Delete(string name)
    {
        var path = DataFolder.PathOf(name);
        FileTurns.Take(path, () =>
        {
            lock (refused) refused.Remove(path);
            if (!Directory.Exists(Path.GetDirectoryName(path))) return false;
            File.Delete(Unfinished(path));
            File.Delete(Meanwhile(path));
            File.Delete(Backup(path)); // before the file: else a crash here would bring the old version back
            File.Delete(path);
            return true;
        });
    }

    public static bool Exists(string name) => DataFolder.PathOf(name) is var path && (File.Exists(path) || File.Exists(Backup(path)));

    /// <summary>Leaves a copy of the newest version beside it, as <c>NAME.kept</c>, before much of it is given up.</summary>
    public static void Keep(string name)
    {
        var path = DataFolder.PathOf(name);
        FileTurns.Take(path, () => DataFolder.Try(() =>
        {
            if (File.Exists(path)) File.Copy(path, FreeName(path, ".kept"));
        }));
    }

    static string Backup(string path) => path + ".backup";

    static string Unfinished(string path) => path + ".new";

    static string Meanwhile(string path) => path + ".meanwhile";

    static Reading<T> ReadNow<T>(string path, Func<byte[], T?> parse)
    {
        if (Refused(path) is { } unwritten) return new(FileState.Newest, parse(unwritten));
        var newest = Try(path, parse);
        if (newest.State == FileState.Newest)
        {
            lock (unread) unread.Remove(Backup(path)); // it is older, so nobody needs it any more
            if (File.Exists(Meanwhile(path))) TrySetAside(Meanwhile(path), ".kept");
            return newest;
        }
        var older = Try(Backup(path), parse);
        if (older.State == FileState.Newest) return older with { State = FileState.Backup };
        if (IsUnread(path, Backup(path)) && Try(Meanwhile(path), parse) is { State: FileState.Newest } other) return other;
        return new(newest.State == FileState.Missing ? older.State : newest.State, default);
    }

    static Reading<T> Try<T>(string path, Func<byte[], T?> parse)
    {
        if (Open(path, out var state) is not { } content) return new(state, default);
        try
        {
            if (parse(content) is { } value) return new(FileState.Newest, value);
            Log.Error($"{path} holds nothing");
        }
        catch (Exception exception)
        {
            Log.Error(exception, path);
        }
        if (!TrySetAside(path, ".damaged"))
            lock (stuck) stuck.Add(path);
        return new(FileState.Unreadable, default);
    }

    /// <summary>
    /// A virus scanner or a backup program may hold a good file for a moment, and a disk or a network may not answer at once.
    /// </summary>
    static byte[]? Open(string path, out FileState state)
    {
        for (var tries = IsUnread(path) ? TriesToOpen : 1; ; tries++)
        {
            try
            {
                var content = File.ReadAllBytes(path);
                lock (unread) unread.Remove(path);
                state = FileState.Newest;
                return content;
            }
            catch (Exception exception) when (exception is FileNotFoundException or DirectoryNotFoundException)
            {
                state = FileState.Missing;
                return null;
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                if (tries < TriesToOpen)
                {
                    Thread.Sleep(MillisecondsBetweenTries);
                    continue;
                }
                Log.Error(exception, path);
                lock (unread) unread.Add(path);
                state = FileState.Unreadable;
                return null;
            }
        }
    }

    static bool IsUnread(params ReadOnlySpan<string> paths)
    {
        lock (unread)
            foreach (var path in paths)
                if (unread.Contains(path)) return true;
        return false;
    }

    /// <summary>The systems' numbers for a file that another program does not share: Linux, macOS, and two of Windows.</summary>
    internal static bool IsHeldByOthers(Exception exception) =>
        exception is IOException && (exception.HResult & 0xFFFF) is 11 or 35 or 32 or 33;

    static void SetAside(string path, string ending)
    {
        File.Move(path, FreeName(path, ending));
        lock (stuck) stuck.Remove(path);
        lock (unread) unread.Remove(path);
    }

    static string FreeName(string path, string ending)
    {
        var name = path + ending;
        for (var i = 2; File.Exists(name); i++) name = $"{path}{ending}-{i}";
        return name;
    }

    static bool TrySetAside(string path, string ending)
    {
        try
        {
            SetAside(path, ending);
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    static bool WriteNow(string path, byte[] content)
    {
        try
        {
            var knowsNothing = IsUnread(Backup(path)) || (IsUnread(path) && !File.Exists(Backup(path)));
            Replace(knowsNothing ? Meanwhile(path) : path, content);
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

    static void TryAgain(bool isLast)
    {
        List<(string Path, Func<bool> Work)> again;
        lock (refused)
        {
            again = [.. refused.Keys.Select(path => (path, (Func<bool>)(() => Refused(path) is { } content && WriteNow(path, content)))),
                .. postponed.Select(one => (one.Path, (Func<bool>)(() => one.Change(isLast))))];
            postponed.Clear();
        }
        foreach (var (path, work) in again)
            try
            {
                FileTurns.Take(path, work);
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                // Whoever wrote it was told, and it stays refused.
            }
            catch (Exception exception)
            {
                Log.Error(exception, path);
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
        foreach (var old in (string[])[path, Backup(path)])
            if (IsStuck(old)) SetAside(old, ".damaged");
        if (IsUnread(path)) SetAside(path, ".kept");
        if (File.Exists(path)) File.Move(path, Backup(path), overwrite: true);
        BetweenSteps?.Invoke();
        File.Move(Unfinished(path), path);
    }

    static bool IsStuck(string path)
    {
        lock (stuck) return stuck.Contains(path);
    }
}
