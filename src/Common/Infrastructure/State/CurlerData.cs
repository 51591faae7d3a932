namespace Common.Infrastructure;

/// <summary>A curler in the doll's hair.</summary>
public readonly record struct CurlerData(int ID, Color color);
