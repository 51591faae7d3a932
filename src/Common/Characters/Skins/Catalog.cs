namespace Common.Characters.Skins;

/// <summary>Clothes that are stored apart from the dolls' own art.</summary>
/// <param name="SkinNames">The names that can be worn, such as "outfit/gala".</param>
/// <param name="Address">The path of the clothes' <see cref="SkinData"/>.</param>
public sealed record CatalogData(int ID, string[] SkinNames, string Address);

/// <summary>All clothes that can be worn beside the dolls' own art.</summary>
public sealed record Catalog(params CatalogData[] Data)
{
    /// <summary>Returns the ID of the first entry with this name; null if there is none.</summary>
    public int? FindSkinID(string skinName) => Data.FirstOrDefault(entry => entry.SkinNames.Contains(skinName))?.ID;
}
