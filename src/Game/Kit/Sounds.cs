namespace Game.Kit;

/// <summary>Plays a sound by its name; one that does not exist is silence.</summary>
static class Sounds
{
    public static Voice? Effect(string name, bool loop = false) => Play(name, "EFFECTS", loop);

    public static Voice? Speak(string name) => Play(name, "VOICES");

    static Voice? Play(string name, string group, bool loop = false) =>
        name != "" && SoundClip.Find(name) is { } clip ? Sound.Play(clip, Sound.Group(group), loop: loop) : null;
}
