namespace Game.Reception.Hub;

/// <summary>For each cabinet, where those stand who come back from it. If nothing is said, that is before the place where they went in.</summary>
public sealed class BackFromSalonDataHolder : Component
{
    public sealed record CabinetPosition(CabinetType type, params Node[] positions);

    public IReadOnlyList<CabinetPosition> positions { get; init; } = [];

    /// <summary>Null for a cabinet from which nobody comes back.</summary>
    public Node[]? GetPositions(CabinetType type) => positions.FirstOrDefault(entry => entry.type == type)?.positions
        ?? (ReceptionController.FindEntry(type)?.NearActivityPosition is { } place ? [place] : null);
}
