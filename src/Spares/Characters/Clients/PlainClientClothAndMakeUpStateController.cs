namespace Spares.Characters.Clients;

/// <summary>The pictures for one part of a client. In the path, "*" stands for the item's number.</summary>
/// <param name="Show">Gets the picture, or null if there is none, and shows it on a sprite or a painted surface.</param>
public sealed record ClientPart(string Path, Action<Picture?> Show)
{
    /// <summary>Names that replace the "*" instead of a number, by the item's number.</summary>
    public IReadOnlyList<string>? Names { get; init; }

    internal string PathOf(int itemId) => Path.Replace("*", Names == null ? itemId.ToString() : Names.ElementAtOrDefault(itemId) ?? "none");
}

/// <summary>
/// A client made of plain pictures. One kind of item may change several of them, such as the lids that are open, half closed and closed.
/// </summary>
public class PlainClientClothAndMakeUpStateController : Component
{
    readonly Dictionary<TypeSetOnPersItems, int> ids = new() { [TypeSetOnPersItems.Skin] = 0 };

    public required IReadOnlyDictionary<TypeSetOnPersItems, ClientPart[]> Parts { get; init; }

    protected override void OnCreate() => LoadItems();

    /// <summary>The number of the item that is worn; -1 before the first one.</summary>
    public int GetId(TypeSetOnPersItems itemType) => ids.GetValueOrDefault(itemType, -1);

    public virtual void PutOn(TypeSetOnPersItems itemType, int itemId)
    {
        if (itemId < 0 || !Parts.TryGetValue(itemType, out var parts)) return;
        ids[itemType] = itemId;
        foreach (var part in parts)
        {
            var path = part.PathOf(itemId);
            part.Show(Picture.Exists(path) ? Picture.Load(path) : null);
        }
    }

    public void Save() => SaveItems();

    public virtual void SaveItems() { }

    public virtual void LoadItems() { }
}
