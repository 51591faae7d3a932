using Game.Economy;
using Game.Kit.Locks;

namespace Game.Kit.Panels;

/// <summary>One thing to choose from: its number, its picture, and what opens it.</summary>
/// <param name="Picture">Drawn 100 pixels wide.</param>
public sealed record ChoiceItem(int Id, string Picture)
{
    /// <summary>A smaller picture upon it.</summary>
    public string? Motif { get; init; }

    public LockType Lock { get; init; } = LockType.Free;

    /// <summary>Names a locked item in the player's data, so it never changes.</summary>
    public string UniqueID { get; init; } = "";

    public int SidekickID { get; init; } = -1;
    public Rarity Rarity { get; init; }

    /// <summary>0: as usual for its lock.</summary>
    public int Price { get; init; }

    /// <summary>Open after it was bought for the usual 30 diamonds.</summary>
    public static ChoiceItem Paid(int id, string picture, string uniqueID) => new(id, picture) { Lock = LockType.Paid, UniqueID = uniqueID };
}
