using System.IO.Compression;

namespace Ovra;

/// <summary>
/// A content pack: a folder or a ZIP file laid out like the game's own assets. While it is loaded, its pictures and sounds are found as if
/// they were the game's own.
/// </summary>
public sealed class AssetBundle
{
    readonly string folder;

    AssetBundle(string name, string folder)
    {
        (this.name, this.folder) = (name, folder);
        Assets.Mount(folder);
    }

    public string name { get; }

    /// <summary>The whole path of a file in the pack, or null.</summary>
    public string? Find(string file) => Path.Join(folder, file) is var path && File.Exists(path) ? path : null;

    public void Unload() => Assets.Unmount(folder);

    /// <summary>Loads a pack; null if there is none or it can't be read.</summary>
    public static AssetBundle? Load(string path, string? name = null)
    {
        name ??= Path.GetFileName(path);
        if (Directory.Exists(path)) return new(name, path);
        if (!File.Exists(path)) return null;
        var folder = DataFolder.PathOf(Path.Join("Packs", Download.NameFor($"{path} {File.GetLastWriteTimeUtc(path):O}")));
        return Utils.Try(() => Unpack(path, folder), $"Pack {name}") ? new(name, folder) : null;
    }

    /// <summary>Unpacks a ZIP file. The folder appears only when it is complete.</summary>
    static void Unpack(string path, string folder)
    {
        if (Directory.Exists(folder)) return;
        var half = folder + ".part";
        if (Directory.Exists(half)) Directory.Delete(half, recursive: true);
        ZipFile.ExtractToDirectory(path, half);
        Directory.Move(half, folder);
    }
}
