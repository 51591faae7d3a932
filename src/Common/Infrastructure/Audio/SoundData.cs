namespace Common.Infrastructure;

/// <summary>A sound as a scene describes it.</summary>
public sealed record SoundData(string Name, float Volume = 1, bool AllowMultiple = true, bool IsLooped = false);
