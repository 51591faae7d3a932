using System.IO.Compression;

namespace Ovra;

/// <summary>
/// A content pack: a folder or a ZIP file laid out like the game's own assets. While it is loaded, its pictures and sounds are found like
/// those.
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

    /// <summary>The whole path of one of its files, or nothing.</summary>
    public string? Find(string file) => Path.Join(folder, file) is var path && File.Exists(path) ? path : null;

    public void Unload() => Assets.Unmount(folder);

    /// <summary>Nothing if there is no such pack, or none that can be read.</summary>
    public static AssetBundle? Load(string path, string? name = null)
    {
        name ??= Path.GetFileName(path);
        if (Directory.Exists(path)) return new(name, path);
        if (!File.Exists(path)) return null;
        var folder = DataFolder.PathOf(Path.Join("Packs", Download.NameFor($"{path} {File.GetLastWriteTimeUtc(path):O}")));
        return Utils.Try(() => Unpack(path, folder), $"Pack {name}") ? new(name, folder) : null;
    }

    /// <summary>A folder that exists is whole.</summary>
    static void Unpack(string path, string folder)
    {
        if (Directory.Exists(folder)) return;
        var half = folder + ".part";
        if (Directory.Exists(half)) Directory.Delete(half, recursive: true);
        ZipFile.ExtractToDirectory(path, half);
        Directory.Move(half, folder);
    }
}
