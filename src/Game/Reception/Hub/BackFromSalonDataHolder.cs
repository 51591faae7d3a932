namespace Game.Reception.Hub;

/// <summary>
/// The places where dolls stand that come back from a cabinet. For a cabinet that isn't listed, that is before the place where dolls go in.
/// </summary>
public sealed class BackFromSalonDataHolder : Component
{
    public sealed record CabinetPosition(CabinetType type, params Node[] positions);

    public IReadOnlyList<CabinetPosition> positions { get; init; } = [];

    /// <summary>The places for a cabinet; null for one from which nobody comes back.</summary>
    public Node[]? GetPositions(CabinetType type) => positions.FirstOrDefault(entry => entry.type == type)?.positions
        ?? (ReceptionController.FindEntry(type)?.NearActivityPosition is { } place ? [place] : null);
}
