namespace Game.Reception.Hub.Cabinets;

/// <summary>Where a cabinet is on its floor.</summary>
public sealed record CabinetPosess(CabinetType type, Node position);
