using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Tests.Game;

public partial class FolderTests
{
    static readonly string root = Path.GetFullPath("../../src/Game", Path.GetDirectoryName(Here())!);

    [GeneratedRegex(@"(?<![\w.""/])(?:Game\.)?(?<other>(?:MiniGames|Reception|MainMenu|DevTools)(?:\.\w+)+)")]
    private static partial Regex Names();

    /// <summary>
    /// Code that two games share lies in the kit, so that a game can be changed or removed without looking at the others.
    /// </summary>
    [Fact]
    public void Games_know_neither_a_floor_nor_each_other()
    {
        var wrong = from file in Directory.EnumerateFiles(Path.Join(root, "MiniGames"), "*.cs", SearchOption.AllDirectories)
                    let path = Path.GetRelativePath(root, file).Replace('\\', '/')
                    from name in Names().Matches(Regex.Replace(File.ReadAllText(file), "//.*", ""))
                    let other = name.Groups["other"].Value.Replace('.', '/')
                    where !(other + "/").StartsWith(GameOf(path) + "/")
                        && !path.StartsWith(other + "/") // one scene with several games, such as the ice-cream parlour
                    select $"{path} knows {other}";
        Assert.Equal([], wrong.Distinct());
    }

    /// <summary>
    /// The folder of the game to which a file belongs, such as "MiniGames/Kitchen/Soda". A game begins at the first folder with code in it:
    /// the recipes of the ice-cream parlour are parts of one game.
    /// </summary>
    static string GameOf(string path)
    {
        var folders = path.Split('/');
        var depth = 2;
        while (depth < folders.Length - 1 && !Directory.EnumerateFiles(Path.Join([root, .. folders[..depth]]), "*.cs").Any()) depth++;
        return string.Join('/', folders[..depth]);
    }

    static string Here([CallerFilePath] string path = "") => path;
}
