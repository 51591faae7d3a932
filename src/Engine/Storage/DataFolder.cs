using System.Reflection;

namespace Engine.Storage;

/// <summary>Where a player's data lies. <c>GAME_DATA_DIR</c> moves it, also while the program runs.</summary>
public static class DataFolder
{
    static readonly string home = Path.Join(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        Assembly.GetEntryAssembly()?.GetCustomAttribute<AssemblyProductAttribute>()?.Product ?? "Game");

    public static string Root => Environment.GetEnvironmentVariable("GAME_DATA_DIR") is { Length: > 0 } moved ? Path.GetFullPath(moved) : home;

    /// <summary>The whole path of a file in this folder; a whole path stays as it is.</summary>
    public static string PathOf(string name) => Path.GetFullPath(name, Root);
}
