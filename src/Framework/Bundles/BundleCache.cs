namespace Ovra;

/// <summary>Downloaded packs on the disk, by address and version.</summary>
static class BundleCache
{
    public static string PathOf(string url, UInt128 version) => Path.Join(FolderOf(url), $"{version:x}");

    public static bool Has(string url, UInt128 version) => File.Exists(PathOf(url, version));

    /// <param name="except">The version to keep; 0 keeps none.</param>
    public static void Clear(string url, UInt128 except = default)
    {
        if (!Directory.Exists(FolderOf(url))) return;
        foreach (var file in Directory.GetFiles(FolderOf(url)))
            if (except == 0 || file != PathOf(url, except)) File.Delete(file);
    }

    static string FolderOf(string url) => DataFolder.PathOf(Path.Join("Bundles", Download.NameFor(url)));
}
