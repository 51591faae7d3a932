using Engine.Sound.Synth;

namespace Engine.Sound;

enum SoundKind { Effect, Voice, Music }

/// <summary>
/// A sound file: a recipe, or a recording in its place. Its samples are made once on a worker thread and shared by every name that uses it.
/// </summary>
[Kept("It only holds what is on the disk.")]
sealed class SoundSource
{
    static readonly Dictionary<string, SoundSource> found = [];
    static readonly (string Folder, SoundKind Kind)[] folders =
        [("sounds", SoundKind.Effect), ("voices", SoundKind.Voice), ("music", SoundKind.Music), ("films", SoundKind.Music)];
    static readonly Lazy<Instruments> instruments = new(() =>
        new(Recipe.Read<Dictionary<string, ToneLayer[]>>(Assets.ReadText("sounds/instruments.json"), "sounds/instruments.json")));

    /// <summary>All sound files by name. Capitals don't matter, whatever the disk makes of them.</summary>
    static Dictionary<string, (string File, SoundKind Kind)>? files;

    readonly Lazy<Recipe> recipe;
    readonly Lazy<(float Loop, float? Known)> lengths;
    Lazy<Samples> samples;
    Task<Samples>? making;

    static SoundSource() => Assets.Changed += () => files = null;

    SoundSource(string file, SoundKind kind)
    {
        (File, Kind) = (file, kind);
        recipe = new(ReadRecipe);
        lengths = new(ReadLengths);
        samples = new(MakeSamples);
    }

    /// <summary>The file's path as <see cref="Assets"/> takes it.</summary>
    public string File { get; }

    public SoundKind Kind { get; }

    /// <summary>The number of the scene that last used the sound. Samples that two scenes in a row didn't use are freed.</summary>
    public int LastScene { get; set; }

    public bool Loops => lengths.Value.Loop > 0;

    /// <summary>
    /// The length in seconds. An effect has to be made before its length is known: that takes a few milliseconds, once, here if no worker
    /// thread has begun.
    /// </summary>
    public float Seconds => lengths.Value.Known ?? samples.Value.Seconds;

    public static SoundSource? Find(string name)
    {
        if (!(files ??= ListFiles()).TryGetValue(name, out var it)) return null;
        if (!found.TryGetValue(it.File, out var source)) found[it.File] = source = new(it.File, it.Kind);
        return source;
    }

    /// <summary>Lists all sound files by their names without the folder and the ending. A recording is preferred to a recipe.</summary>
    static Dictionary<string, (string File, SoundKind Kind)> ListFiles()
    {
        var all = new Dictionary<string, (string, SoundKind)>(StringComparer.OrdinalIgnoreCase);
        foreach (var (folder, kind) in folders)
        {
            var files = Assets.List(folder).Where(file => IsRecording(file) || file.EndsWith(".json"));
            foreach (var file in files.OrderByDescending(IsRecording))
                all.TryAdd(Path.ChangeExtension(file[(folder.Length + 1)..], null)!, (file, kind));
        }
        return all;
    }

    static bool IsRecording(string file) => file.EndsWith(".wav", StringComparison.OrdinalIgnoreCase);

    /// <summary>Frees the samples that neither this scene nor the one before has used.</summary>
    public static void ReleaseUnused(int scene)
    {
        foreach (var source in found.Values)
            if (source.LastScene < scene - 1 && source.samples.IsValueCreated)
                (source.samples, source.making) = (new(source.MakeSamples), null);
    }

    public Task<Samples> Make()
    {
        var wanted = samples;
        return making ??= Task.Run(() => wanted.Value);
    }

    /// <summary>Reads the lengths from the recipe. A broken file ends after a moment of silence, see <see cref="MakeSamples"/>.</summary>
    (float Loop, float? Known) ReadLengths()
    {
        try
        {
            return (recipe.Value.LoopLength, recipe.Value.KnownLength);
        }
        catch (Exception)
        {
            return (0, null);
        }
    }

    Samples MakeSamples()
    {
        try
        {
            return recipe.Value.Make(instruments.Value);
        }
        catch (Exception exception)
        {
            Log.Error(exception, $"sound {File}");
            return new(new float[Samples.Rate / 10], loops: false);
        }
    }

    Recipe ReadRecipe()
    {
        if (IsRecording(File)) return new Recording(File);
        var text = Assets.ReadText(File);
        return Kind switch
        {
            SoundKind.Effect => Recipe.Read<Effect>(text, File),
            SoundKind.Voice => Recipe.Read<Babble>(text, File),
            _ => Recipe.Read<Tune>(text, File),
        };
    }
}
