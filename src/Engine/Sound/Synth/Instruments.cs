namespace Engine.Sound.Synth;

/// <summary>The named sounds that effects and tunes play notes with.</summary>
sealed class Instruments(Dictionary<string, Layer[]> layers)
{
    public Layer[] this[string name] => layers.TryGetValue(name, out var found)
        ? found
        : throw new InvalidDataException($"No instrument '{name}'; there are {string.Join(", ", layers.Keys)}");
}
