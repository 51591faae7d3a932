namespace Common.Infrastructure;

/// <summary>
/// Plays sounds by name: <c>AudioController.PlaySound("splash")</c>. For pauses, pitch and callbacks, build a request with
/// <see cref="AudioControllerBase.Play(IReadOnlyList{string})"/>.
/// </summary>
public sealed class AudioController : AudioControllerBase
{
    static readonly Dictionary<string, double> heard = [];

    AudioController() { }

    /// <summary>
    /// Keeps what happens all the time from being heard all the time. False if it was heard less than <paramref name="after"/> seconds ago;
    /// otherwise it counts as heard.
    /// </summary>
    public static bool MayRepeat(string what, float after)
    {
        if (Time.Now < heard.GetValueOrDefault(what, double.NegativeInfinity) + after) return false;
        heard[what] = Time.Now;
        return true;
    }

    /// <summary>A group of sounds; that of the effects if the settings are damaged and lack it.</summary>
    public static AudioStreamContainer GetGroup(StreamGroup group) => GetGroup((int)group) ?? GetGroups()[(int)StreamGroup.FX];

    public static PlayingSound PlaySound(string name, StreamGroup group = StreamGroup.FX, float volume_override = 1, bool loop = false) =>
        Start(Play(name), group, volume_override, loop);

    public static PlayingSound PlaySound(SoundClip clip, StreamGroup group = StreamGroup.FX, float volume_override = 1,
        bool loop = false) =>
        Start(Play(clip), group, volume_override, loop);

    public static void PlayUnlessPlaying(string name, bool loop = false) =>
        Play(name).Group(StreamGroup.FX).AllowDuplicate(false).Loop(loop).Start();

    /// <summary>Plays the sounds one after another, with a pause of <paramref name="interval"/> seconds before each.</summary>
    public static PlayingSound PlaySound(IReadOnlyList<string> names, StreamGroup group = StreamGroup.FX, float interval = 0,
        float volume_override = 1, bool loop = false) =>
        Start(WithPauses(names, interval), group, volume_override, loop);

    public static PlayingSound PlaySound(IReadOnlyList<SoundClip> clips, StreamGroup group = StreamGroup.FX,
        IReadOnlyList<float>? intervals = null, float volume_override = 1, bool loop = false) =>
        Start(Play(clips).Intervals(intervals ?? []), group, volume_override, loop);

    static AudioHandler WithPauses(IReadOnlyList<string> names, float interval) =>
        interval > 0 ? Play(names).AddIntervals([.. names.Select(_ => interval)]) : Play(names);

    static PlayingSound Start(AudioHandler request, StreamGroup group, float volume, bool loop) =>
        request.Group(group).Volume(volume).Loop(loop).Start();

    /// <summary>Plays a sound from a thing of the scene; the sound ends with the thing. Returns its seconds.</summary>
    public static float PlaySound(AudioSource source, string name, StreamGroup group = StreamGroup.FX, float volume_override = 1,
        bool loop = false, float pitch = 1, Action? complete = null) =>
        Start(source, Play(name), group, volume_override, loop, pitch, complete);

    public static float PlaySound(AudioSource source, SoundClip clip, StreamGroup group = StreamGroup.FX, float volume_override = 1,
        bool loop = false, float pitch = 1, Action? complete = null) =>
        Start(source, Play(clip), group, volume_override, loop, pitch, complete);

    public static float PlaySound(AudioSource source, IReadOnlyList<string> names, StreamGroup group = StreamGroup.FX, float interval = 0,
        float volume_override = 1, bool loop = false, float pitch = 1, Action? complete = null) =>
        Start(source, WithPauses(names, interval), group, volume_override, loop, pitch, complete);

    public static float PlaySound(AudioSource source, IReadOnlyList<SoundClip> clips, StreamGroup group = StreamGroup.FX,
        IReadOnlyList<float>? intervals = null, float volume_override = 1, bool loop = false, float pitch = 1, Action? complete = null) =>
        Start(source, Play(clips).Intervals(intervals ?? []), group, volume_override, loop, pitch, complete);

    static float Start(AudioSource source, AudioHandler request, StreamGroup group, float volume, bool loop, float pitch, Action? complete)
    {
        if (complete != null) request.OnComplete(complete);
        return request.Group(group).Volume(volume).Loop(loop).Pitch(pitch).Start(source).TimeLeft;
    }

    public static int StopSound(string snd_name, StreamGroup group) => GetGroup(group).StopSound(snd_name);

    public static void Release(StreamGroup group) => GetGroup(group).Release();

    public static bool IsSoundPlaying(string snd_name, StreamGroup group) => GetGroup(group).IsSoundPlaying(snd_name);

    public static void SetStreamsVolume(StreamGroup group, float volume) => GetGroup(group).Volume = volume;

    /// <summary>Sets the volume of all music, or of everything else.</summary>
    public static void SetStreamsVolume(float volume, bool is_music)
    {
        if (is_music) SetMusicVolume(volume);
        else SetSoundsVolume(volume);
    }

    public static float GetGroupVolume(StreamGroup group) => GetGroup(group).Volume;

    public static void MuteStreams(StreamGroup group, bool param, bool save_settings = false) => GetGroup(group).Mute(param, save_settings);

    /// <summary>Switches the music on or off and saves the choice.</summary>
    public static void EnableMusic(bool param) => MuteStreams(StreamGroup.MUSIC, !param, save_settings: true);
}
