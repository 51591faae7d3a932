namespace Game.Kit;

/// <summary>Plays a sound by its name; one that does not exist is silence.</summary>
static class Sounds
{
    public static PlayingSound? Effect(string name, bool loop = false) => Play(name, StreamGroup.FX, loop);

    public static PlayingSound? Speak(string name) => Play(name, StreamGroup.VOICE);

    static PlayingSound? Play(string name, StreamGroup group, bool loop = false) =>
        name != "" && SoundClip.Find(name) is { } clip ? AudioController.PlaySound(clip, group, loop: loop) : null;
}
