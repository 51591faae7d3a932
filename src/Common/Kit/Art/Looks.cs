namespace Common.Kit.Art;

/// <summary>
/// Other looks of the same things. Each look is a folder in <c>assets/art/looks</c> with pictures of the usual names, sizes and points, so
/// that whatever hangs on those stays right: "looks/2/floor1/chair" is the second look of "floor1/chair".
/// </summary>
public static class Looks
{
    const string Folder = "looks/";

    /// <summary>The sets of furniture: sweets, a meadow, and the night sky. Each has a picture of everything that can be chosen.</summary>
    public static readonly IReadOnlyList<int> All = [1, 2, 3];

    /// <summary>The picture's name in another look. A picture that this look doesn't have keeps its usual one, which is look 0.</summary>
    public static string In(string picture, int look) =>
        look > 0 && $"{Folder}{look}/{Usual(picture)}" is var name && Picture.Exists(name) ? name : Usual(picture);

    public static string Usual(string picture) =>
        picture.StartsWith(Folder, StringComparison.Ordinal) ? picture[(picture.IndexOf('/', Folder.Length) + 1)..] : picture;
}
