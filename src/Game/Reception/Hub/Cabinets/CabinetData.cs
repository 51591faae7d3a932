namespace Game.Reception.Hub.Cabinets;

/// <summary>The part of a floor that belongs to a cabinet, from left to right.</summary>
public sealed record CabinetData(CabinetType cabinetType, float posxMin, float posxMax);
