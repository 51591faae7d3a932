using System.Text.Json.Serialization;
using static Ovra.Languages;

namespace Ovra;

/// <summary>
/// The place of a group of files: a root (a folder or an address, "main" for the settings' shared storage, or empty for the game's own
/// files) and the rest of the path.
/// </summary>
[method: JsonConstructor]
public sealed record PathInfo(string prefix, string postfix)
{
    const string Main = "main";

    public PathInfo(string postfix, bool unique) : this(unique ? "" : Main, postfix) { }

    public bool IsUnique => prefix != Main;

    /// <summary>The root for a language; null for languages that come with the game.</summary>
    public string? GetRoot(Language lang, bool allow_local_lang = true)
    {
        if (allow_local_lang && OvraSettings.settings.localized_local_storage.Contains(lang)) return null;
        return IsUnique ? prefix : OvraSettings.settings.global_bundle_storage_path;
    }

    public bool IsHttps(Language lang, bool allow_local_lang = true) =>
        GetRoot(lang, allow_local_lang)?.StartsWith("https://", StringComparison.Ordinal) == true;

    public bool IsLocal(Language lang, bool allow_local_lang = true) => !IsHttps(lang, allow_local_lang);

    public string Path(Language lang) =>
        Path(lang, Assets.Root, GetPlatformFolderName(), OvraSettings.settings.global_assets_version_folder);

    /// <summary>The path of a language's files. Roots end with "/". Local content has no folder for its version.</summary>
    public string Path(Language lang, string local_root, string platform, string version, bool allow_local_lang = true)
    {
        var root = GetRoot(lang, allow_local_lang);
        string[] folders = string.IsNullOrEmpty(root) ? [local_root, platform] : [platform, version];
        return root + string.Concat(folders.Where(folder => folder != "").Select(folder => folder + "/")) + Name(lang) + postfix;
    }

    /// <summary>
    /// The path of a language's file without folders for platform and version: an address, or the name of one of the game's own files.
    /// </summary>
    public string PathResource(Language lang) => (GetRoot(lang) ?? OwnFolder) + Name(lang) + postfix;

    /// <summary>The folder for languages that come with the game. It is named like the last folder of the others' path.</summary>
    string OwnFolder
    {
        get
        {
            var root = IsUnique ? prefix : OvraSettings.settings.global_bundle_storage_path;
            var folders = root.Split('/');
            return folders.Length > 2 ? string.Join('/', folders[^2..]) : root;
        }
    }

    static string Name(Language lang) => lang == Language.None ? "" : lang.ToString().ToLowerInvariant();

    public override string ToString() => Path(Language.None, "", "", "");

    public static string GetPlatformFolderName() =>
        (OperatingSystem.IsMacOS() ? "StandaloneOSX" : OperatingSystem.IsWindows() ? "StandaloneWindows" : "StandaloneLinux") + "Bundles";
}
