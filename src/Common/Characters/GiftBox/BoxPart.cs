namespace Common.Characters.GiftBox;

/// <summary>What is chosen for a gift box, in this order.</summary>
public enum BoxPart { Top, Strips, Bow }
