namespace Common.Characters;

/// <summary>What a doll can change about itself.</summary>
public enum ItemType
{
    Hair = 0,
    Eyes = 1,

    /// <summary>The tone of head and body.</summary>
    Skin = 2,
    Dress = 3,
    Lips = 4,
    Hat = 5,
    Earring = 6,
    Shoes = 7,
    Brows = 8,
    Glasses = 9,
    Beads = 10,
    Masks = 11,

    /// <summary>The juice in the jug that the doll holds.</summary>
    Decanter = 12,
}
