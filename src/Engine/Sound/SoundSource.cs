using Engine.Sound.Synth;

namespace Engine.Sound;

enum SoundKind { Effect, Voice, Music }

/// <summary>
/// A file that sounds: a recipe, or a recording in its place. Made once on a worker thread and shared by every name that uses it.
/// </summary>
sealed class SoundSource
{
    static readonly Dictionary<string, SoundSource?> found = [];
    static readonly (string Folder, SoundKind Kind)[] folders =
        [("sounds", SoundKind.Effect), ("voices", SoundKind.Voice), ("music", SoundKind.Music), ("films", SoundKind.Music)];
    static readonly Lazy<Instruments> instruments = new(() =>
        new(Recipe.Read<Dictionary<string, Layer[]>>(Assets.ReadText("sounds/instruments.json"), "sounds/instruments.json")));

    readonly string file;
    readonly Lazy<Recipe> recipe;
    readonly Lazy<(float Loop, float? Known)> lengths;
    Lazy<Samples> samples;
    Task<Samples>? making;

    /// <summary>What was missing may have come with new files.</summary>
    static SoundSource() => Assets.Changed += () =>
    {
        foreach (var name in found.Where(one => one.Value == null).Select(one => one.Key).ToList()) found.Remove(name);
    };

    SoundSource(string file, SoundKind kind)
    {
        (this.file, Kind) = (file, kind);
        recipe = new(ReadRecipe);
        lengths = new(ReadLengths);
        samples = new(MakeSamples);
    }

    public SoundKind Kind { get; }

    /// <summary>Counts the scenes, so that what two of them did not use is let go.</summary>
    public int LastScene { get; set; }

    public bool Loops => lengths.Value.Loop > 0;

    /// <summary>
    /// An effect has to be made before its length is known: that takes a few milliseconds, once, here if no worker thread has begun.
    /// </summary>
    public float Seconds => lengths.Value.Known ?? samples.Value.Seconds;

    public static SoundSource? Find(string name)
    {
        name = name.ToLowerInvariant();
        if (!found.TryGetValue(name, out var source))
            found[name] = source = (from place in folders
                                    from ending in (string[])[".wav", ".json"]
                                    let file = $"{place.Folder}/{name}{ending}"
                                    where Assets.Find(file) != null
                                    select new SoundSource(file, place.Kind)).FirstOrDefault();
        return source;
    }

    /// <summary>Lets go of what neither this scene nor the one before has used.</summary>
    public static void ReleaseUnused(int scene)
    {
        foreach (var source in found.Values)
            if (source?.LastScene < scene - 1 && source.samples.IsValueCreated)
                (source.samples, source.making) = (new(source.MakeSamples), null);
    }

    public Task<Samples> Make()
    {
        var wanted = samples;
        return making ??= Task.Run(() =>
        {
            var made = wanted.Value;
            // The notes of a tune take fifty megabytes, which would stay for long: the game itself needs little that is new.
            if (Kind == SoundKind.Music) GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
            return made;
        });
    }

    /// <summary>A broken file ends after a moment of silence, see <see cref="MakeSamples"/>.</summary>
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
            Log.Error(exception, $"sound {file}");
            return new(new float[Samples.Rate / 10], loops: false);
        }
    }

    Recipe ReadRecipe()
    {
        if (file.EndsWith(".wav")) return new Recording(file);
        var text = Assets.ReadText(file);
        return Kind switch
        {
            SoundKind.Effect => Recipe.Read<Effect>(text, file),
            SoundKind.Voice => Recipe.Read<Babble>(text, file),
            _ => Recipe.Read<Tune>(text, file),
        };
    }
}
