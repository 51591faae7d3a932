namespace Common.Infrastructure;

/// <summary>The currencies. The names are part of the keys under which they are stored.</summary>
public enum ResourceType { None = 0, Diamonds = 1, Eggs = 2, Sun = 3, Pumpkin = 4, Snowflake = 5 }
