namespace Engine.Sound.Synth;

/// <summary>The named sounds that effects and tunes play notes with.</summary>
sealed class Instruments(Dictionary<string, ToneLayer[]> layers)
{
    public ToneLayer[] this[string name] => layers.TryGetValue(name, out var found)
        ? found
        : throw new InvalidDataException($"No instrument '{name}'; there are {string.Join(", ", layers.Keys)}");
}
