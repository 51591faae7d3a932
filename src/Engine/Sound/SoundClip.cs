using Engine.Sound.Synth;

namespace Engine.Sound;

/// <summary>
/// A sound by one of its names. It is made on a worker thread as soon as it has been found, and let go when no scene uses it any more.
/// </summary>
public sealed class SoundClip
{
    static readonly Dictionary<(string, string?), SoundClip?> found = [];

    readonly SoundName how;

    /// <summary>Heard next time instead of this one.</summary>
    SoundClip? turn;

    static SoundClip() => Assets.Changed += Reset;

    SoundClip(string name, SoundName how, SoundSource source) => (Name, this.how, Source) = (name, how, source);

    public string Name { get; }

    /// <summary>Seconds at normal speed; known without a sound device. A short sound is made for it if it has not been yet.</summary>
    public float Length => Source.Seconds / how.Speed;

    /// <summary>It goes round without a seam.</summary>
    public bool IsLoop => Source.Loops;

    /// <summary>Without anybody to hear it, a sound is always ready.</summary>
    public bool IsReady => WhenReady.IsCompleted;

    public Task WhenReady => Sound.IsHeard ? Source.Make() : Task.CompletedTask;

    /// <summary>It has another name, and sounds alike.</summary>
    public bool IsSame(SoundClip other) => Source == other.Source && how.Speed == other.how.Speed;

    internal SoundSource Source { get; }
    internal float Speed => how.Speed;
    internal float Vary => how.Vary;
    internal float Gain => Level.Factor(how.Level);

    /// <summary>Music steps back for it.</summary>
    internal bool Leads => how.Leads || Source.Kind == SoundKind.Voice;

    /// <summary>
    /// Null if nothing has that name; capitals do not matter. A recording <c>voices/LANGUAGE/NAME.wav</c> takes the place of what the game
    /// would make.
    /// </summary>
    public static SoundClip? Find(string name, string? language = null)
    {
        if (!found.TryGetValue((name, language), out var clip))
            clip = Create(name, language);
        found[(name, language)] = clip?.turn ?? clip;
        clip?.Use();
        return clip;
    }

    /// <summary>Sounds that take turns begin with the first again.</summary>
    internal static void Reset() => found.Clear();

    internal void Use()
    {
        Source.LastScene = Sound.SceneCount;
        _ = WhenReady;
    }

    static SoundClip? Create(string name, string? language)
    {
        if (language != null && SoundSource.Find($"{language}/{name}") is { } spoken) return new(name, new(name), spoken);
        var how = SoundName.Resolve(name);
        if (SoundSource.Find(how.Play) is not { } source) return null;
        var clip = new SoundClip(name, how, source);
        if (how.Or != null && SoundSource.Find(how.Or) is { } other) clip.turn = new(name, how, other) { turn = clip };
        return clip;
    }
}
