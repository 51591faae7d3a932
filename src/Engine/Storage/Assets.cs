using System.Text.Json;

namespace Engine.Storage;

/// <summary>
/// Finds the game's own files: <c>art/…</c>, <c>sounds/…</c>, and what the build took out of packages as <c>icons/NAME.svg</c> and
/// <c>fonts/…</c>. They lie beside a published program; during development they are read from the project's folder.
/// </summary>
[Kept("It only holds what is on the disk.")]
public static class Assets
{
    static readonly Lazy<string> root = new(FindRoot);

    /// <summary>The folders that were mounted. The array is never changed but replaced, because worker threads read it, too.</summary>
    static volatile string[] packs = [];

    /// <summary>Raised when a folder was mounted or removed, so that caches can be cleared.</summary>
    internal static event Action? Changed;

    public static string Root => root.Value;

    /// <summary>The whole path of an asset, or null if there is none.</summary>
    public static string? Find(string path) => Places(path).FirstOrDefault(File.Exists);

    public static Stream Open(string path) => File.OpenRead(Need(path));

    public static byte[] ReadBytes(string path) => File.ReadAllBytes(Need(path));

    public static string ReadText(string path) => File.ReadAllText(Need(path));

    /// <summary>
    /// Reads an object from a JSON file. A missing or damaged file is reported, and <paramref name="otherwise"/> is returned.
    /// </summary>
    public static T ReadJson<T>(string path, T otherwise, JsonSerializerOptions? options = null)
    {
        try
        {
            return JsonSerializer.Deserialize<T>(ReadText(path), options) ?? throw new JsonException("It holds nothing.");
        }
        catch (Exception exception) when (exception is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Error(exception, path);
            return otherwise;
        }
    }

    /// <summary>Lists the files in a folder and below it in alphabetical order, as paths for the other calls.</summary>
    public static IEnumerable<string> List(string folder, string pattern = "*") =>
        from place in Places(folder)
        where Directory.Exists(place)
        from file in Directory.EnumerateFiles(place, pattern, SearchOption.AllDirectories)
        let path = Path.Join(folder, Path.GetRelativePath(place, file)).Replace('\\', '/')
        orderby path
        select path;

    /// <summary>
    /// Adds a folder laid out like the game's own assets, such as a content pack. Where both have a file, the game's own is found first.
    /// </summary>
    public static void Mount(string folder)
    {
        if (!packs.Contains(folder)) packs = [.. packs, folder];
        Changed?.Invoke();
    }

    public static void Unmount(string folder)
    {
        if (!packs.Contains(folder)) return;
        packs = [.. packs.Where(pack => pack != folder)];
        Changed?.Invoke();
    }

    internal static void UnmountAll()
    {
        foreach (var pack in packs) Unmount(pack);
    }

    static IEnumerable<string> Places(string path) =>
        [Path.Join(Root, path), Path.Join(Root, "unpacked", path), .. packs.Select(pack => Path.Join(pack, path))];

    static string Need(string path) => Find(path) ?? throw new FileNotFoundException($"No asset '{path}' in {Root}");

    /// <summary>
    /// The folder of assets. An application of macOS keeps it in its folder for resources. Where only the native libraries are left in it,
    /// it is found, too: without them, no message could tell the player what is missing.
    /// </summary>
    static string FindRoot()
    {
        // The players' program is a single file, in which an assembly has no place. A folder above it belongs to somebody else.
        var isForPlayers = typeof(Assets).Assembly.Location == "";
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = isForPlayers ? null : folder.Parent)
            foreach (var name in (string[])["assets", "../Resources/assets"])
                if (Path.GetFullPath(name, folder.FullName) is var found
                    && (Directory.Exists(Path.Join(found, "art")) || Directory.Exists(Path.Join(found, "libraries"))))
                    return found;
        throw new DirectoryNotFoundException($"No folder 'assets' beside {AppContext.BaseDirectory}");
    }
}
