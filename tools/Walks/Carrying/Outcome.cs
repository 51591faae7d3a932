namespace Walks.Carrying;

/// <summary>From where a child brings somebody or something.</summary>
public enum From { Floor, FarAway, Seat, Water, Row, Shelf }

/// <summary>How an errand ended.</summary>
/// <param name="Fault">What went wrong, in a child's eyes; null if all went as it wanted.</param>
/// <param name="Drift">How far the room moved by itself afterwards, in pixels.</param>
public sealed record Outcome(Scenes Floor, From From, string What, string To, string? Fault, float Drift)
{
    public override string ToString() => $"{Floor} {From}, {What} to {To}: {Fault ?? "well"}{(Drift > 1 ? $" (drift {Drift:0})" : "")}";
}
