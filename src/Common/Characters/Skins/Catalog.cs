namespace Common.Characters.Skins;

/// <summary>Clothes that lie apart from the dolls' own art.</summary>
/// <param name="SkinNames">The names that can be worn, such as "outfit/gala".</param>
/// <param name="Address">Where their <see cref="SkinData"/> lies.</param>
public sealed record CatalogData(int ID, string[] SkinNames, string Address);

/// <summary>What can be worn beside the dolls' own art.</summary>
public sealed record Catalog(params CatalogData[] Data)
{
    /// <summary>The first entry that has this name; null if there is none.</summary>
    public int? FindSkinID(string skinName) => Data.FirstOrDefault(entry => entry.SkinNames.Contains(skinName))?.ID;
}
