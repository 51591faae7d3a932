namespace Engine.Storage;

/// <summary>
/// One table out of several files: a shared one, and one in the folder of each game. An entry that stands twice is an error that names
/// both places.
/// </summary>
public sealed class JoinedTable<T>(StringComparer? names = null)
{
    readonly Dictionary<string, (T Value, string File)> entries = new(names);

    public IEnumerable<string> Names => entries.Keys;

    public void Add(string file, string name, T value)
    {
        if (entries.TryAdd(name, (value, file))) return;
        var first = entries[name].File;
        throw new InvalidDataException(first == file
            ? $"{file}: \"{name}\" stands there twice." : $"{file}: \"{name}\" stands in {first} already.");
    }

    public bool TryGetValue(string name, out T value)
    {
        var isKnown = entries.TryGetValue(name, out var entry);
        value = entry.Value;
        return isKnown;
    }
}
