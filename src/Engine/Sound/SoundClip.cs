using Engine.Sound.Synth;

namespace Engine.Sound;

/// <summary>
/// A sound, found by one of its names. It is made on a worker thread as soon as it has been found, and its samples are freed when no scene
/// uses it any more.
/// </summary>
public sealed class SoundClip
{
    static readonly Dictionary<(string, string?), SoundClip?> found = [];

    readonly SoundName how;

    /// <summary>The clip that takes turns with this one: it is found the next time.</summary>
    SoundClip? turn;

    static SoundClip() => Assets.Changed += Reset;

    SoundClip(string name, SoundName how, SoundSource source) => (Name, this.how, Source) = (name, how, source);

    public string Name { get; }

    /// <summary>The length in seconds at normal speed, known without a sound device, too. A short sound has to be made for it.</summary>
    public float Length => Source.Seconds / how.Speed;

    /// <summary>Whether the sound repeats without a seam.</summary>
    public bool IsLoop => Source.Loops;

    /// <summary>Whether the sound can start at once. Without a listener it always can.</summary>
    public bool IsReady => WhenReady.IsCompleted;

    public Task WhenReady => Sound.IsHeard ? Source.Make() : Task.CompletedTask;

    /// <summary>Whether both clips sound alike, although they may have different names.</summary>
    public bool IsSame(SoundClip other) => Source == other.Source && how.Speed == other.how.Speed;

    internal SoundSource Source { get; }
    internal float Speed => how.Speed;
    internal float Vary => how.Vary;
    internal float Gain => Level.Factor(how.Level);

    /// <summary>Whether music gets quieter while this clip plays.</summary>
    internal bool Leads => how.Leads || Source.Kind == SoundKind.Voice;

    /// <summary>
    /// Finds a sound by its name, whose capitals don't matter; null if there is none. A recording <c>voices/LANGUAGE/NAME.wav</c> replaces
    /// the sound that the game would make. It may have the name of the sound, or that of the file which the sound plays.
    /// </summary>
    public static SoundClip? Find(string name, string? language = null)
    {
        if (!found.TryGetValue((name, language), out var clip))
            clip = Create(name, language);
        found[(name, language)] = clip?.turn ?? clip;
        clip?.Use();
        return clip;
    }

    /// <summary>Forgets all clips. Sounds that take turns then begin with the first one again.</summary>
    internal static void Reset() => found.Clear();

    internal void Use()
    {
        Source.LastScene = Sound.SceneCount;
        _ = WhenReady;
    }

    static SoundClip? Create(string name, string? language)
    {
        if (Spoken(name) is { } recording) return new(name, new(name), recording);
        var how = SoundName.Resolve(name);
        if ((Spoken(how.Play) ?? SoundSource.Find(how.Play)) is not { } source) return null;
        var clip = new SoundClip(name, how, source);
        if (how.Or != null && (Spoken(how.Or) ?? SoundSource.Find(how.Or)) is { } other) clip.turn = new(name, how, other) { turn = clip };
        return clip;

        SoundSource? Spoken(string file) => language == null ? null : SoundSource.Find($"{language}/{file}");
    }
}
