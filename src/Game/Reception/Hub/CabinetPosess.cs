namespace Game.Reception.Hub;

/// <summary>Where a cabinet is on its floor. The first one of a floor is where the camera starts for those who come from the menu.</summary>
public sealed record CabinetPosess(CabinetType type, Node position);
