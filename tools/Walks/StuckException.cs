namespace Walks;

/// <summary>Thrown when the child can't go on, or when the result isn't what it wanted.</summary>
public sealed class StuckException(string message) : Exception(message);
