using Game.Reception.Hub.Cabinets;

namespace Game.Reception.Halls;

/// <summary>The data of a floor that are the same whether it is visited or furnished.</summary>
/// <param name="Zones">Which part of the floor belongs to which cabinet.</param>
/// <param name="Elevator">Where the elevator's frame touches the floor.</param>
/// <param name="ElevatorArt">The folder with the elevator's pictures.</param>
/// <param name="Arrivals">Where dolls stand when the floor starts.</param>
/// <param name="Tune">The floor's own music; null for a quiet floor.</param>
public sealed record FloorPlan(CabinetType Floor, HallLayout Hall, IReadOnlyList<CabinetData> Zones, Vector2 Elevator, string ElevatorArt,
    IReadOnlyList<Vector2> Arrivals, string? Tune = null)
{
    /// <summary>
    /// Returns the cabinet in whose part of the floor a place is. A game that has no part of its own is in that of the cabinet around it.
    /// </summary>
    /// <param name="x">The place's position in the world.</param>
    public CabinetType PartOf(CabinetType game, float x) => Zones.Any(zone => zone.cabinetType == game) ? game
        : Zones.FirstOrDefault(zone => zone.Contains(x))?.cabinetType ?? game;
}
