namespace Spares.Framework;

/// <summary>Holds values that one part of the program leaves for another, under a key of any type, until the game ends.</summary>
public static class BufferManager
{
    static readonly Dictionary<object, object?> buffer = [];

    public static void SetVar(object key, object? value) => buffer[key] = value;

    /// <summary>Returns the value of a key, or <paramref name="defVar"/> if it is missing or of another type.</summary>
    public static T? GetVar<T>(object key, T? defVar = default) =>
        buffer.TryGetValue(key, out var value) && value is T found ? found : defVar;

    public static void RemoveVar(object key) => buffer.Remove(key);
}
