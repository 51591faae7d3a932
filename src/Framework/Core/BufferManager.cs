namespace Ovra;

/// <summary>What one part of the program leaves for another under a key of any kind, until the game ends.</summary>
public static class BufferManager
{
    static readonly Dictionary<object, object?> buffer = [];

    static BufferManager() => World.RunEnded += buffer.Clear;

    public static void SetVar(object key, object? value) => buffer[key] = value;

    /// <summary><paramref name="defVar"/> also stands in for a value of another type.</summary>
    public static T? GetVar<T>(object key, T? defVar = default) =>
        buffer.TryGetValue(key, out var value) && value is T found ? found : defVar;

    public static void RemoveVar(object key) => buffer.Remove(key);
}
