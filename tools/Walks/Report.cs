namespace Walks;

/// <summary>The result of a walk-through.</summary>
/// <param name="Seconds">The game seconds from the floor back to the floor.</param>
/// <param name="Back">The scene in which it ended.</param>
/// <param name="Fault">Where and why the child got stuck; null for a game that was played to its end.</param>
/// <param name="Errors">Errors that were logged meanwhile, and texts that can't be read.</param>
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
