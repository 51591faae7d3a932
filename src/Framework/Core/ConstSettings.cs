using System.Reflection;

namespace Ovra;

public static class ConstSettings
{
    /// <summary>The program's version as one number: 2.14.3 is 2143.</summary>
    public static uint GetVersionNumber() => GetVersionNumber(Assembly.GetEntryAssembly()?.GetName().Version?.ToString(3));

    public static uint GetVersionNumber(string? version) =>
        uint.TryParse(string.Concat((version ?? "").Where(char.IsAsciiDigit)), out var number) ? number : 1;

    /// <summary>Where the picture of another game of ours is kept. The alias comes from outside, so that only harmless letters of it count.</summary>
    public static string? GetStorageIconPath(string? alias)
    {
        var name = string.Concat((alias ?? "").TakeWhile(c => c != '/').Where(c => char.IsAsciiLetterOrDigit(c) || c is '.' or '-')).Trim('.');
        return name == "" ? null : DataFolder.PathOf($"OvraPromo/{name}.png");
    }
}
