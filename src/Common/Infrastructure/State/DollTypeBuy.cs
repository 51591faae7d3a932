namespace Common.Infrastructure;

/// <summary>How rare a doll was when it was bought.</summary>
public enum DollTypeBuy { None = 0, Common = 1, Uncommon = 2, Rare = 3 }
