namespace Game.Reception.Hub.Cabinets;

/// <summary>The place of a cabinet on its floor.</summary>
public sealed record CabinetPosess(CabinetType type, Node position);
