namespace Walks.Carrying;

/// <summary>The place from which a child brings a doll or a thing, or what else it wants.</summary>
public enum From
{
    Floor, FarAway, Seat, Water, Row, Shelf,

    /// <summary>A busy doll is lifted from what it enjoys.</summary>
    Pastime,

    /// <summary>A doll is put onto the floor beside a place.</summary>
    Beside,

    /// <summary>The room is pulled along, from beside a thing.</summary>
    Swipe,
}

/// <summary>The result of an errand.</summary>
/// <param name="Fault">What went wrong for the child; null if everything went as it wanted.</param>
/// <param name="Drift">How far the view moved by itself afterwards, in pixels.</param>
public sealed record Outcome(Scenes Floor, From From, string What, string To, string? Fault, float Drift)
{
    public override string ToString() => $"{Floor} {From}, {What} to {To}: {Fault ?? "well"}{(Drift > 1 ? $" (drift {Drift:0})" : "")}";
}
