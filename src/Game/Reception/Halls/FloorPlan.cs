using Game.Reception.Hub.Cabinets;

namespace Game.Reception.Halls;

/// <summary>What is the same whether a floor is visited or furnished.</summary>
/// <param name="Elevator">Where its frame touches the floor.</param>
/// <param name="ElevatorArt">The folder with its pictures.</param>
/// <param name="Tune">The floor's own music; none: it is quiet.</param>
public sealed record FloorPlan(CabinetType Floor, HallLayout Hall, Vector2 Elevator, string ElevatorArt, string? Tune)
{
    /// <summary>Which part of the floor belongs to which cabinet.</summary>
    public IReadOnlyList<CabinetData> Zones { get; init; } = [];

    /// <summary>Where dolls stand when the floor starts.</summary>
    public required IReadOnlyList<Vector2> Arrivals { get; init; }
}
