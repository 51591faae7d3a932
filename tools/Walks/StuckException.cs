namespace Walks;

/// <summary>The child doesn't get on, or what it made isn't what it wanted.</summary>
public sealed class StuckException(string message) : Exception(message);
