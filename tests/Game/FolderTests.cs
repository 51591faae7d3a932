using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Tests.Game;

public partial class FolderTests
{
    /// <summary>
    /// From bottom to top: a folder knows those before it. A deeper folder that stands here by itself has a place of its own.
    /// </summary>
    static readonly string[] folders =
    [
        "Infrastructure", "Kit/Art", "Economy", "Services", "Kit", "Characters", "Kit/Characters", "Reception", "DevTools", "MainMenu",
        "Infrastructure/StartUp", "Infrastructure/Launch.cs",
    ];

    static readonly string root = Path.GetFullPath("../../src/Game", Path.GetDirectoryName(Here())!);

    [GeneratedRegex(@"(?<![\w.""/])(?:Game\.)?([A-Z]\w*(?:\.[A-Z]\w*)+)|^using (?:static )?Game\.([\w.]+);", RegexOptions.Multiline)]
    private static partial Regex Names();

    /// <summary>Mini-games and event games know the kit and what lies below it, and neither a floor nor each other.</summary>
    [Fact]
    public void Folders_know_only_what_lies_below_them()
    {
        var spaces = typeof(Launch).Assembly.GetTypes().Select(type => type.Namespace ?? "").Distinct()
            .Where(space => space.StartsWith("Game.")).Select(space => space["Game.".Length..]).ToHashSet();
        List<string> wrong = [];
        foreach (var file in Directory.EnumerateFiles(root, "*.cs", SearchOption.AllDirectories))
        {
            var path = Path.GetRelativePath(root, file).Replace('\\', '/');
            if (path.StartsWith("obj/") || path.StartsWith("bin/") || !path.Contains('/')) continue;
            var known = Names().Matches(WithoutComments(File.ReadAllText(file)))
                .Select(name => SpaceIn(name.Groups[1].Value + name.Groups[2].Value, spaces)).OfType<string>().Distinct();
            wrong.AddRange(known.Where(space => !MayKnow(path, space.Replace('.', '/'))).Select(space => $"{path} knows {space}"));
        }
        Assert.True(wrong.Count == 0, string.Join("\n", wrong));
    }

    static bool MayKnow(string file, string other)
    {
        var (game, otherGame) = (GameOf(file), GameOf(other));
        if (otherGame != null) return game == otherGame;
        // one scene with several games, such as the ice-cream parlour
        if (other.StartsWith("MiniGames/")) return file.StartsWith(other + "/");
        return game != null ? Height(other) < Array.IndexOf(folders, "Reception") : Height(other) <= Height(file);
    }

    /// <summary>
    /// "MiniGames/Kitchen/Soda" of everything in it. A game begins where the first code lies: the recipes of the ice-cream parlour are
    /// parts of one game.
    /// </summary>
    static string? GameOf(string path)
    {
        var folders = path.Split('/');
        if (folders[0] is not ("MiniGames" or "Events")) return null;
        var depth = 2;
        while (depth < folders.Length && !Directory.EnumerateFiles(Path.Join([root, .. folders[..depth]]), "*.cs").Any()) depth++;
        return string.Join('/', folders[..depth]);
    }

    static int Height(string path)
    {
        var folder = folders.Where(folder => path == folder || path.StartsWith(folder + "/")).MaxBy(folder => folder.Length);
        Assert.True(folder != null, $"{path} has no place in the order of folders.");
        return Array.IndexOf(folders, folder);
    }

    /// <summary>The longest beginning of a name that is a namespace of the game. Null: the name means something else.</summary>
    static string? SpaceIn(string name, HashSet<string> spaces)
    {
        for (; name != ""; name = name.Contains('.') ? name[..name.LastIndexOf('.')] : "")
            if (spaces.Contains(name)) return name;
        return null;
    }

    static string WithoutComments(string code) => Regex.Replace(code, "//.*", "");

    static string Here([CallerFilePath] string path = "") => path;
}
