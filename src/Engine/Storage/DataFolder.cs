using System.Reflection;

namespace Engine.Storage;

/// <summary>The folder of the player's data. <c>GAME_DATA_DIR</c> moves it, also while the program runs.</summary>
[Kept("It only holds what is on the disk.")]
public static class DataFolder
{
    static readonly string home = Path.Join(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        Assembly.GetEntryAssembly()?.GetCustomAttribute<AssemblyProductAttribute>()?.Product ?? "Game");

    public static string Root =>
        Environment.GetEnvironmentVariable("GAME_DATA_DIR") is { Length: > 0 } moved ? Path.GetFullPath(moved) : home;

    static FileStream? claim;

    /// <summary>
    /// Locks the folder for this program until it ends. Returns false if another copy of the game has it: the two would overwrite each
    /// other's files.
    /// </summary>
    public static bool Claim()
    {
        try
        {
            Directory.CreateDirectory(Root);
            claim = Create(PathOf("running"));
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return !SafeFile.IsHeldByOthers(exception);
        }
    }

    /// <summary>Asks the copy that has locked the folder to show its window, which may be minimised or lie behind others.</summary>
    public static void Call() => Try(() => Create(PathOf("called")).Dispose());

    /// <summary>Whether another copy has called <see cref="Call"/> since the last check.</summary>
    public static bool TakeCall() => File.Exists(PathOf("called")) && Try(() => File.Delete(PathOf("called")));

    /// <summary>Whether a file as large as a saved game can be written here. Also forgets a call from before.</summary>
    public static bool IsWritable
    {
        get
        {
            var hasRoom = Try(() =>
            {
                using var file = Create(PathOf("called"));
                file.Write(new byte[1 << 16]);
            });
            return TakeCall() && hasRoom;
        }
    }

    /// <summary>
    /// Opens an empty file for this program alone. A link in its place is deleted and never followed: in a saved game that came from
    /// somebody else, it may lead to any file of the player's.
    /// </summary>
    public static FileStream Create(string path)
    {
        if (new FileInfo(path).LinkTarget != null) File.Delete(path);
        return new(path, FileMode.Create, FileAccess.Write, FileShare.None);
    }

    /// <summary>
    /// The first link on the way from this folder down to another one in it; null if there is none. Like a linked file, it is never
    /// followed: it may lead to the player's own pictures. The data folder itself may well be a link.
    /// </summary>
    internal static string? LinkOnWayTo(string folder)
    {
        var root = Path.TrimEndingDirectorySeparator(Root);
        string? link = null, at = folder;
        for (; at?.Length > root.Length; at = Path.GetDirectoryName(at))
            if (new DirectoryInfo(at).LinkTarget != null) link = at;
        return at == root ? link : null;
    }

    /// <summary>Changes files that the game can do without, and returns false if the disk refuses.</summary>
    internal static bool Try(Action change)
    {
        try
        {
            change();
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    internal static void Release() => claim?.Dispose();

    /// <summary>The whole path of a file in this folder. A path that is already whole stays as it is.</summary>
    public static string PathOf(string name) => Path.GetFullPath(name, Root);
}
