using System.Text.Json;

namespace Common.Characters.Skins;

/// <summary>Reads clothes from files. Without a catalogue, there are no such clothes.</summary>
/// <param name="folder">The folder below the assets; it holds the catalogue "Catalog.json".</param>
public abstract class SkinDataProvider(string folder) : ISkinProvider
{
    static readonly Dictionary<string, Catalog> catalogs = [];

    readonly List<SkinData> loaded = [];

    /// <summary>The catalogue, which is read once for all providers of the same folder.</summary>
    public Catalog Catalog
    {
        get
        {
            if (!catalogs.TryGetValue(folder, out var catalog)) catalogs[folder] = catalog = new(Read<CatalogData[]>("Catalog") ?? []);
            return catalog;
        }
    }

    public SkinData GetSkin(int id)
    {
        var address = Catalog.Data.FirstOrDefault(entry => entry.ID == id)?.Address
            ?? throw new ArgumentException($"The catalogue of {folder} has no clothes {id}.");
        var data = Read<SkinData>(address) ?? throw new FileNotFoundException($"There are no clothes \"{folder}/{address}\".");
        loaded.Add(data);
        return data;
    }

    public void ReleaseSkin(int id)
    {
        if (loaded.Find(data => data.ID == id) is { } data) loaded.Remove(data);
    }

    T? Read<T>(string name) where T : class =>
        Assets.Find($"{folder}/{name}.json") is { } file ? JsonSerializer.Deserialize<T>(File.ReadAllBytes(file)) : null;
}

/// <summary>Clothes that came with the game.</summary>
public sealed class ResourcesSkinDataProvider() : SkinDataProvider("data/skins");

/// <summary>Clothes that came later, with a pack of content.</summary>
public sealed class AddressablesSkinDataProvider() : SkinDataProvider("content/skins");
