namespace Common.Characters.GiftBox;

/// <summary>The steps of packing a gift.</summary>
public enum BoxState { None = 0, Opened = 1, PackPaper = 2, Close = 3, ApplyStrip = 4, ApplyBow = 5, ChainedPacking = 6 }
