namespace Engine.Storage;

public enum FileState
{
    Missing,

    /// <summary>Neither the file nor its backup made sense, or the disk gives neither of them now.</summary>
    Unreadable,

    /// <summary>The backup, which is the version before the last one: the last one is damaged or its writing was cut off.</summary>
    Backup,
    Newest,
}

public readonly record struct Reading<T>(FileState State, T? Value);

/// <summary>
/// Reads and writes files that survive a crash, a full disk and damage. A write happens as a whole or not at all, the version before it is
/// kept as a backup, and a file that makes no sense is never overwritten but renamed to <c>NAME.damaged</c>. On a full disk, the old backup
/// makes room for the new content. What the disk still refuses stays in memory, is read from there, and is written again every few seconds,
/// when the window is minimised, and at the end.
/// <para>
/// A file that can't be read now may be a good one: another program holds it, or the network is away. It is never overwritten. If its
/// backup can be read, the game goes on from there, and the file is kept as <c>NAME.kept</c>. Otherwise new content goes to
/// <c>NAME.meanwhile</c>, which is used until the file can be read again.
/// </para>
/// <para>
/// A file that can't be replaced now, because another program holds it, may be held until the game ends. The new content therefore waits
/// as <c>NAME.next</c>, from which the next start goes on.
/// </para>
/// Names are relative to <see cref="DataFolder"/>. Calls for the same file take turns, in the order in which they were made.
/// </summary>
[Kept("It only holds what is on the disk.")]
public static class SafeFile
{
    const int RetryMilliseconds = 3000, MillisecondsBetweenTries = 100;

    /// <summary>Contents that the disk has not taken yet.</summary>
    static readonly Dictionary<string, byte[]> refused = [];

    /// <summary>Those of them for which there was no room. The others may be held by another program, or the folder allows no writing.</summary>
    static readonly HashSet<string> withoutRoom = [];

    static readonly Timer retry = new(_ => TryAgain());

    /// <summary>Damaged files that are still in their place. They are set aside before something else is written there.</summary>
    static readonly HashSet<string> stuck = [];

    /// <summary>Files that could not be read, so that their content is unknown.</summary>
    static readonly HashSet<string> unread = [];

    internal static int TriesToOpen { get; set; } = 20;

    /// <summary>Called between the steps of a write, where a crash would be worst. An error in it is one of the disk.</summary>
    internal static Action? BetweenSteps { get; set; }

    /// <summary>Reads the newest version for which <paramref name="parse"/> neither throws nor returns null.</summary>
    public static Reading<T> Read<T>(string name, Func<byte[], T?> parse)
    {
        var path = DataFolder.PathOf(name);
        return FileTurns.Take(path, () => ReadNow(path, parse));
    }

    /// <summary>
    /// Reads the newest version that is whole. If there is none, the newest that makes sense counts, and copies of both are kept, because
    /// the next writes drop what can't be used.
    /// </summary>
    public static Reading<T> Read<T>(string name, Func<byte[], T?> parse, Predicate<T> isWhole) where T : class
    {
        var newest = Read(name, parse);
        if (newest.Value == null || isWhole(newest.Value)) return newest;
        if (Read(Backup(name), parse).Value is { } older && isWhole(older))
            return Read(name, content => parse(content) is var version && (version == null || isWhole(version))
                ? version : throw new InvalidDataException("A part is missing or of another kind."));
        Keep(name);
        Keep(Backup(name));
        return newest;
    }

    public static Task<Reading<T>> ReadAsync<T>(string name, Func<byte[], T?> parse)
    {
        var path = DataFolder.PathOf(name);
        return FileTurns.TakeAsync(path, () => ReadNow(path, parse));
    }

    /// <summary>
    /// Writes a file. Throws an <see cref="IOException"/> when the disk doesn't take it now; the old version is then still there.
    /// </summary>
    public static void Write(string name, byte[] content)
    {
        var path = DataFolder.PathOf(name);
        FileTurns.Take(path, () => WriteNow(path, content));
    }

    public static Task WriteAsync(string name, byte[] content) => WriteAsync(name, () => content);

    /// <param name="content">Called on a worker thread when the write begins, which may be after others of the same file.</param>
    public static Task WriteAsync(string name, Func<byte[]> content)
    {
        var path = DataFolder.PathOf(name);
        return FileTurns.TakeAsync(path, () => WriteNow(path, content()));
    }

    /// <summary>
    /// Reads the newest version and writes what <paramref name="change"/> makes of it, in one turn and on a worker thread. Throws an
    /// <see cref="IOException"/> when the file can't be read or written now.
    /// </summary>
    /// <param name="change">Gets null if there is no version that makes sense, and returns null to leave the file as it is.</param>
    /// <param name="done">Called before this turn ends, when the change is on the disk.</param>
    /// <param name="otherwise">
    /// Called before this turn ends in an error, so that the change can be kept elsewhere. Gets the version that was read.
    /// </param>
    public static Task ChangeAsync<T>(string name, Func<byte[], T?> parse, Func<T?, byte[]?> change, Action done,
        Action<T?> otherwise)
    {
        var path = DataFolder.PathOf(name);
        return FileTurns.TakeAsync(path, () =>
        {
            var before = ReadNow(path, parse).Value;
            try
            {
                if (IsUnread(path, Backup(path))) throw new IOException($"{path} can't be read now.");
                if (change(before) is not { } content) return false;
                WriteNow(path, content);
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                otherwise(before);
                throw;
            }
            done();
            return true;
        });
    }

    /// <summary>True while something waits for room on a full disk, and would be lost if the program ended now.</summary>
    public static bool IsWaitingForRoom
    {
        get
        {
            lock (refused) return withoutRoom.Overlaps(refused.Keys);
        }
    }

    /// <summary>Waits until all writes are on the disk, or were refused once more.</summary>
    public static void Finish()
    {
        FileTurns.Finish();
        TryAgain();
    }

    public static void Delete(string name)
    {
        var path = DataFolder.PathOf(name);
        FileTurns.Take(path, () =>
        {
            lock (refused) refused.Remove(path);
            var folder = Path.GetDirectoryName(path)!;
            if (!Directory.Exists(folder) || DataFolder.LinkOnWayTo(folder) != null) return false;
            File.Delete(Unfinished(path));
            File.Delete(Meanwhile(path));
            File.Delete(Next(path));
            File.Delete(Backup(path)); // deleted before the file: a crash between the two would otherwise bring the old version back
            File.Delete(path);
            return true;
        });
    }

    public static bool Exists(string name) =>
        DataFolder.PathOf(name) is var path && (File.Exists(path) || File.Exists(Backup(path)) || File.Exists(Next(path)));

    /// <summary>The files of a folder in the order of their names, also those that the disk has not taken yet.</summary>
    public static IReadOnlyList<string> List(string folder, string ending)
    {
        var path = DataFolder.PathOf(folder);
        string[] files = [];
        DataFolder.Try(() => files = Directory.Exists(path) && DataFolder.LinkOnWayTo(path) == null ? Directory.GetFiles(path) : []);
        lock (refused) files = [.. files, .. refused.Keys.Where(file => Path.GetDirectoryName(file) == path)];
        return [.. files.Where(file => file.EndsWith(ending, StringComparison.Ordinal)).Distinct().Order(StringComparer.Ordinal)];
    }

    /// <summary>Copies the newest good version to <c>NAME.kept</c>, before much of its content is given up.</summary>
    public static void Keep(string name)
    {
        var path = DataFolder.PathOf(name);
        FileTurns.Take(path, () => DataFolder.Try(() =>
        {
            var newest = File.Exists(path) ? path : Backup(path);
            if (File.Exists(newest)) File.Copy(newest, FreeName(path, ".kept"));
        }));
    }

    static string Backup(string path) => path + ".backup";

    static string Unfinished(string path) => path + ".new";

    static string Meanwhile(string path) => path + ".meanwhile";

    static string Next(string path) => path + ".next";

    static Reading<T> ReadNow<T>(string path, Func<byte[], T?> parse)
    {
        if (Refused(path) is { } unwritten) return new(FileState.Newest, parse(unwritten));
        if (File.Exists(Next(path)) && Try(Next(path), parse) is { State: FileState.Newest } next)
        {
            // The file may have been unreadable then, so that the new content lacks what is in it.
            if (!File.Exists(path) || TrySetAside(path, ".kept")) DataFolder.Try(() => File.Move(Next(path), path));
            return next;
        }
        var newest = Try(path, parse);
        if (newest.State == FileState.Newest)
        {
            lock (unread) unread.Remove(Backup(path)); // the backup is older than what was read, so nobody needs it any more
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
    /// Reads a file, with several tries: a virus scanner or a backup program may hold a good file for a moment, and a disk or a network may
    /// not answer at once.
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
                lock (unread) unread.Remove(path);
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

    /// <summary>
    /// Whether a file can't be opened because another program has locked it. The systems have different numbers for this error: Linux,
    /// macOS, and Windows two.
    /// </summary>
    internal static bool IsHeldByOthers(Exception exception) =>
        exception is IOException && (exception.HResult & 0xFFFF) is 11 or 35 or 32 or 33;

    /// <summary>Whether a write has failed for want of room: on the disk, or in what the user may fill of it.</summary>
    static bool IsDiskFull(IOException exception) =>
        (exception.HResult & 0xFFFF) is var error && (OperatingSystem.IsWindows() ? error is 39 or 112 : error is 28 or 69 or 122);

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
            lock (refused)
            {
                refused[path] = content;
                if (exception is IOException error && IsDiskFull(error)) withoutRoom.Add(path);
                else withoutRoom.Remove(path);
            }
            retry.Change(RetryMilliseconds, Timeout.Infinite);
            throw;
        }
    }

    static void TryAgain()
    {
        string[] again;
        lock (refused) again = [.. refused.Keys];
        foreach (var path in again)
            try
            {
                FileTurns.Take(path, () => Refused(path) is { } content && WriteNow(path, content));
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                // The caller of the write has had this error, and the content stays in memory.
            }
    }

    static byte[]? Refused(string path)
    {
        lock (refused) return refused.GetValueOrDefault(path);
    }

    static void Replace(string path, byte[] content)
    {
        var folder = Path.GetDirectoryName(path)!;
        if (DataFolder.LinkOnWayTo(folder) is { } link) // what lies where it leads stays there
        {
            if (Directory.Exists(link)) Directory.Delete(link);
            else File.Delete(link); // it leads nowhere
        }
        Directory.CreateDirectory(folder);
        try
        {
            WriteUnfinished(path, content);
        }
        catch (IOException exception) when (IsDiskFull(exception) && File.Exists(path) && File.Exists(Backup(path))
            && !IsStuck(path) && !IsUnread(path))
        {
            File.Delete(Backup(path)); // the file itself is whole, and becomes the next backup
            WriteUnfinished(path, content);
        }
        if (IsUnread(Next(path))) SetAside(Next(path), ".kept");
        var wasHeld = File.Exists(Next(path));
        if (wasHeld) File.Move(Unfinished(path), Next(path), overwrite: true);
        try
        {
            foreach (var old in (string[])[path, Backup(path)])
                if (IsStuck(old)) SetAside(old, ".damaged");
            if (IsUnread(path)) SetAside(path, ".kept");
            if (File.Exists(path)) File.Move(path, Backup(path), overwrite: true);
            BetweenSteps?.Invoke();
            File.Move(wasHeld ? Next(path) : Unfinished(path), path);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            if (!wasHeld) File.Move(Unfinished(path), Next(path));
            throw;
        }
    }

    static void WriteUnfinished(string path, byte[] content)
    {
        var isMine = false;
        try
        {
            using (var file = DataFolder.Create(Unfinished(path)))
            {
                isMine = true;
                file.Write(content);
                file.Flush(flushToDisk: true);
            }
            BetweenSteps?.Invoke();
        }
        catch when (isMine)
        {
            File.Delete(Unfinished(path)); // half a file would only take room on a full disk
            throw;
        }
    }

    static bool IsStuck(string path)
    {
        lock (stuck) return stuck.Contains(path);
    }
}
