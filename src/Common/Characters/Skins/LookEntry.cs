/*
 * Ties the kinds of things a doll wears to fixed positions in her array of skin names, which
 * DollsSkinController indexes by casting an entry to int.
 */
namespace Common.Characters.Skins;

/// <summary>The meaning of each index in <see cref="SkinVariant.Skins"/>.</summary>
public enum LookEntry
{
    /// <summary>
    /// Saved looks hold names by position, so reordering or inserting entries would misread
    /// existing records; loading stops after Masks, index 12.
    /// </summary>
    Body, Dress, Hair, Head, Iris, Mouth, Shoes, Brows, Earrings, Glasses, Hat, Beads, Masks,

    /// <summary>Saved, but never read back.</summary>
    DecanterJuice, DecanterGlassJuice,
}

public static class LookEntries
{
    /// <summary>
    /// Skin gives Head only, so Equip sets Body itself; Decanter fills two entries and would throw
    /// here, so Equip handles it first.
    /// </summary>
    public static LookEntry ToEntry(this ItemType type) => type switch
    {
        ItemType.Hair => LookEntry.Hair,
        ItemType.Eyes => LookEntry.Iris,
        ItemType.Skin => LookEntry.Head,
        ItemType.Dress => LookEntry.Dress,
        ItemType.Lips => LookEntry.Mouth,
        ItemType.Hat => LookEntry.Hat,
        ItemType.Earring => LookEntry.Earrings,
        ItemType.Shoes => LookEntry.Shoes,
        ItemType.Brows => LookEntry.Brows,
        ItemType.Glasses => LookEntry.Glasses,
        ItemType.Beads => LookEntry.Beads,
        ItemType.Masks => LookEntry.Masks,
        _ => throw new ArgumentOutOfRangeException("itemType", type, "This is no part of a saved look."),
    };
}
