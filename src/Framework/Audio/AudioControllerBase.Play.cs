/*
 * Turns sound names or clips into an AudioHandler, which the music and voice methods also set up
 * and start at once. Names are looked up with GetSound; two or more go through Queue, which
 * separates the pauses from the clips. When no name leads to a sound, the result is a handler
 * without clips, not null, so callers can go on chaining.
 */
using System.Globalization;

namespace Ovra;

public abstract partial class AudioControllerBase
{
    /// <summary>
    /// Prepares sounds that play one after another; an entry such as "||0.5" is a pause. Nothing is heard before
    /// <see cref="AudioHandler.Start"/>.
    /// </summary>
    public static AudioHandler Play(params IReadOnlyList<string> names)
    {
        if (names.Count == 0) OvraDebug.Audio.Error("ArgumentNull - Audio clip names can not be empty!");
        return names.Count switch
        {
            0 => new([]),
            1 => new(GetSound(names[0]) is { } clip ? [clip] : []),
            _ => Queue(names),
        };
    }

    /// <summary>
    /// Only the first clip is checked for null; later ones are passed on as they are.
    /// </summary>
    public static AudioHandler Play(params IReadOnlyList<SoundClip?> clips)
    {
        if (clips.Count == 0) OvraDebug.Audio.Error("ArgumentNull - AudioClips can not be empty!");
        else if (clips[0] == null) OvraDebug.Audio.Error("You're trying to play a NULL AudioClip! Check it.");
        else return new(clips);
        return new([]);
    }

    /// <summary>
    /// An empty list goes to Play unchanged, which reports it, so Chance.Pick gets at least one
    /// name.
    /// </summary>
    public static AudioHandler PlayRandom(params IReadOnlyList<string> names) => Play(names.Count == 0 ? names : [Chance.Pick(names)]);

    public static AudioHandler PlayRandom(params IReadOnlyList<SoundClip?> clips) => Play(clips.Count == 0 ? clips : [Chance.Pick(clips)]);

    /// <summary>Plays music. If the same track plays already, it goes on.</summary>
    public static PlayingSound PlayMusic(string name, float volume = 1, bool loop = true) => StartMusic(Play(name), volume, loop);

    public static PlayingSound PlayMusic(SoundClip clip, float volume = 1, bool loop = true) => StartMusic(Play(clip), volume, loop);

    public static PlayingSound PlayVoice(string name, float volume_override = 1, bool loop = false) =>
        Play(name).LikeVoice().Volume(volume_override).Loop(loop).AllowDuplicate(false).Start();

    static PlayingSound StartMusic(AudioHandler music, float volume, bool loop) =>
        music.LikeMusic().Volume(volume).Loop(loop).AllowDuplicate(false).Start();

    /// <summary>Finds the clips and their pauses. The pause before a missing sound is kept for the next one.</summary>
    static AudioHandler Queue(IReadOnlyList<string> names)
    {
        List<SoundClip?> clips = [];
        List<float> intervals = [];
        var pause = 0f;
        foreach (var name in names)
        {
            if (name.StartsWith(PAUSE, StringComparison.Ordinal))
            {
                // Pauses in a row add up, and one that can't be read as a number counts as
                // nothing.
                if (float.TryParse(name.AsSpan(PAUSE.Length), CultureInfo.InvariantCulture, out var seconds)) pause += seconds;
            }
            else if (GetSound(name) is { } clip)
            {
                clips.Add(clip);
                intervals.Add(pause);
                pause = 0;
            }
        }
        if (clips.Count == 0)
        {
            OvraDebug.Audio.Error("No sound was found for a queue! Sound Names: " + string.Join(", ", names));
            return new([]);
        }
        // A pause after the last clip makes one interval more than there are clips: "a", "||0.5",
        // "b", "||1" gives the intervals 0, 0.5 and 1.
        if (pause > 0) intervals.Add(pause);
        return new AudioHandler(clips).Intervals(intervals);
    }
}
