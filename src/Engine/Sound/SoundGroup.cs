namespace Engine.Sound;

/// <summary>
/// Sounds that a player or a scene turns down, mutes or pauses together. <see cref="Sound.Group"/> creates groups by name.
/// </summary>
public sealed class SoundGroup
{
    internal SoundGroup(string name) => Name = name;

    public string Name { get; }
    public float Volume { get; set; } = 1;
    public bool Muted { get; set; }
    public bool Paused { get; set; }
}
