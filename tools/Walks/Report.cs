namespace Walks;

/// <summary>How a walk-through went.</summary>
/// <param name="Seconds">Of game time, from the floor to the floor.</param>
/// <param name="Back">The scene in which it ended.</param>
/// <param name="Fault">Where and why it didn't go on; null for a game that was played to its end.</param>
/// <param name="Errors">What was logged as an error meanwhile, and words that can't be read.</param>
public sealed record Report(
    string Game, float Seconds, int Paid, ResourceType Currency, string Back, string? Fault, IReadOnlyList<string> Errors)
{
    public bool IsGood => Fault == null && Errors.Count == 0;

    public override string ToString()
    {
        var end = Fault == null
            ? $"{Game} finished in {Seconds:0} s, paid {(Paid == 0 ? "nothing" : $"{Paid} {Currency}")}, back in {Back}"
            : $"{Game} failed after {Seconds:0} s in {Back}: {Fault}";
        return string.Join('\n', [.. Errors.Select(error => "error: " + error), end]);
    }
}
