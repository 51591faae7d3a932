namespace Engine.Sound;

/// <summary>All sounds that play. It works the same with and without a sound device; only the game's own thread may call it.</summary>
public static class Sound
{
    const int MostVoices = 24;
    /// <summary>The least seconds between two starts of the same effect: closer together, they would only be louder.</summary>
    const double ShortestRepeat = 0.05;
    const float SteppedBack = 0.6f, StepBackSeconds = 0.15f, ReturnSeconds = 0.5f;

    static readonly List<Voice> voices = [];
    static readonly List<Voice> advancing = [];
    static readonly Dictionary<string, SoundGroup> groups = [];
    static readonly Dictionary<SoundSource, double> lastStart = [];
    static double now;
    static float musicVolume = 1;
    static (SoundSource? Source, Channel? Channel, double Time) lastLoop;

    /// <summary>All sounds that play or are paused, at most 24.</summary>
    public static IReadOnlyList<Voice> Voices => voices;

    /// <summary>The volume of all sounds together.</summary>
    public static float Volume { get => Mixer.Volume; set => Mixer.Volume = value; }

    [field: Kept("Reset replaces it, since a full mixer would go on playing.")]
    internal static Mixer Mixer { get; private set; } = new();
    [field: Kept("A tool may record several runs.")]
    internal static SoundRecorder? Recorder { get; set; }
    [field: Kept("Caches compare this number, so it must never repeat.")]
    internal static int SceneCount { get; private set; }

    /// <summary>True if somebody listens. Otherwise sounds are only made where their length has to be known.</summary>
    internal static bool IsHeard => Recorder != null || Speaker.IsOpen;

    public static SoundGroup Group(string name) => groups.TryGetValue(name, out var group) ? group : groups[name] = new(name);

    /// <summary>Starts a clip. One that is not ready yet starts as soon as it is.</summary>
    public static Voice Play(SoundClip clip, SoundGroup? group = null, float volume = 1, float pitch = 1,
        bool loop = false, float delay = 0)
    {
        clip.Use();
        var isEffect = clip.Source.Kind == SoundKind.Effect && !loop;
        var isRepeat = isEffect && delay <= 0 && now - lastStart.GetValueOrDefault(clip.Source, double.MinValue) < ShortestRepeat;
        if (isEffect && !isRepeat) lastStart[clip.Source] = now + Math.Max(0, delay);
        var voice = new Voice(clip, group ?? Group(""), delay) { Volume = volume, Pitch = pitch, Loop = loop, IsSilent = isRepeat };
        if (lastLoop.Source == clip.Source && now - lastLoop.Time < 0.1 && delay <= 0) voice.TakeOver(lastLoop.Channel!);
        var leaving = voices.Count < MostVoices ? null : voices.OrderBy(v => v.Importance).ThenBy(v => v.Loudness).First();
        if (leaving != null) voices.Remove(leaving);
        voices.Add(voice);
        leaving?.Stop();
        voice.Advance(0, musicVolume);
        return voice;
    }

    /// <summary>Pauses everything that plays now. Sounds that start later are heard, such as the buttons of a pause panel.</summary>
    public static void PauseAll(params Voice[] except)
    {
        foreach (var voice in voices) voice.IsHeld = !except.Contains(voice);
    }

    public static void ResumeAll()
    {
        foreach (var voice in voices) voice.IsHeld = false;
    }

    /// <summary>Moves all sounds on and ends those that are over; called once a frame.</summary>
    public static void Advance(double realSeconds)
    {
        now += realSeconds;
        var seconds = (float)realSeconds;
        var stepsBack = voices.Exists(voice => voice.Clip.Leads && voice.IsHeard);
        musicVolume = stepsBack
            ? MathF.Max(SteppedBack, musicVolume - (1 - SteppedBack) * seconds / StepBackSeconds)
            : MathF.Min(1, musicVolume + (1 - SteppedBack) * seconds / ReturnSeconds);
        advancing.AddRange(voices);
        foreach (var voice in advancing)
            if (voice.IsPlaying) voice.Advance(seconds, musicVolume);
        advancing.Clear();
        voices.RemoveAll(voice => !voice.IsPlaying);
        Recorder?.Take(realSeconds);
    }

    /// <summary>Ends all sounds and sets all groups to full volume. Sounds that have been made are kept.</summary>
    public static void Reset()
    {
        voices.Clear();
        groups.Clear();
        lastStart.Clear();
        SoundClip.Reset();
        (now, musicVolume, lastLoop, Mixer) = (0, 1, default, new());
    }

    internal static void BeginScene()
    {
        SceneCount++;
        foreach (var voice in voices) voice.Clip.Use();
        SoundSource.ReleaseUnused(SceneCount);
    }

    /// <summary>
    /// Waits until a clip is made, but only for a recorder, so that recordings don't depend on the computer's speed. Players never wait.
    /// </summary>
    internal static bool WaitFor(SoundClip clip)
    {
        if (Recorder != null) clip.WhenReady.Wait();
        return Recorder != null;
    }

    internal static void HasEnded(SoundClip clip, Channel channel)
    {
        if (clip.IsLoop) lastLoop = (clip.Source, channel, now);
    }
}
