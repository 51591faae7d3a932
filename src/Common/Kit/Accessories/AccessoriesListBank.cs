namespace Common.Kit.Accessories;

/// <summary>A card on which a kind of accessory is offered.</summary>
/// <param name="back">The picture behind the accessory.</param>
public sealed class AccessoryTileData(string back, string accessory, AccessoryType type)
{
    public string SpriteBack { get; private set; } = back;
    public string AccessorySprite => accessory;
    public AccessoryType AccessoryType => type;

    public void SetBack(string picture) => SpriteBack = picture;
}

/// <summary>The kinds of accessories that are offered, in the order of their cards. Feasts add theirs, and change the backs.</summary>
public sealed class AccessoriesListBank(IEnumerable<AccessoryTileData> tiles) : Component
{
    readonly List<AccessoryTileData> tiles = [.. tiles];

    /// <summary>The cards have changed and must be drawn anew.</summary>
    public event Action? Changed;

    public int GetListLength() => tiles.Count;

    public AccessoryTileData GetListContent(int index) => tiles[index];

    /// <summary>Adds a card at the front, with the back of one of the others.</summary>
    public void SetNewItem(AccessoryTileData tile)
    {
        if (tiles.Count > 0) tile.SetBack(Chance.Pick(tiles).SpriteBack);
        tiles.Insert(0, tile);
        Changed?.Invoke();
    }

    /// <summary>Gives the cards these backs in turn.</summary>
    public void UpdateBacks(IReadOnlyList<string> backs)
    {
        for (var i = 0; i < tiles.Count; i++) tiles[i].SetBack(backs[i % backs.Count]);
        Changed?.Invoke();
    }
}
