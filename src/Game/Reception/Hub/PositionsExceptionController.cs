namespace Game.Reception.Hub;

/// <summary>Places where nobody should stop, such as right before a door.</summary>
public sealed class PositionsExceptionController : Component
{
    const float Reach = 2;

    public IReadOnlyList<Node> stopPositionsExceptions { get; init; } = [];

    /// <summary>True above such a place, and not far to its side.</summary>
    public bool IsInExceptionPosition(Node target)
    {
        var place = target.WorldPosition;
        return stopPositionsExceptions.Any(exception => place.Y > exception.WorldPosition.Y && MathF.Abs(place.X - exception.WorldPosition.X) < Reach);
    }
}
