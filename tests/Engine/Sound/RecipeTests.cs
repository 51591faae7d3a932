using System.Text.RegularExpressions;
using Engine.Sound.Synth;

namespace Tests.Engine.Sound;

public partial class RecipeTests
{
    static readonly string project = Path.GetDirectoryName(Assets.Root)!;

    /// <summary>
    /// Compares sounds with measurements of the 71 that people have approved, so that a change of the synthesiser doesn't change them by
    /// accident.
    /// </summary>
    [Fact]
    public void Sounds_are_what_they_were_measured_to_be()
    {
        var lines = File.ReadLines(Path.Join(project, "tests/Engine/Sound/Measures.txt")).Where(line => line[0] != '#');
        var sounds = lines.Select(line => line.Split(' ')).Select(words => (words, SoundSource.Find(Path.GetFileName(words[0]))!)).ToList();
        var faults = sounds.AsParallel().Select(sound => Compare(sound.Item1, sound.Item2.Make().Result));
        Assert.Equal([], faults.OfType<string>());
    }

    static string? Compare(string[] words, Samples sound)
    {
        var numbers = words[1..].Select(word => float.Parse(word, System.Globalization.CultureInfo.InvariantCulture)).ToArray();
        float[] left = new float[sound.Length], right = new float[sound.Length];
        sound.Read(0, left, right);
        var loudness = Level.Decibels(MathF.Max(Level.Loudness(left, sound.Loops), Level.Loudness(right, sound.Loops)));
        if (MathF.Abs(sound.Length - numbers[0]) > 50) return $"{words[0]} has {sound.Length} samples instead of {numbers[0]}";
        if (MathF.Abs(loudness - numbers[1]) > 0.5f) return $"{words[0]} has {loudness} dB instead of {numbers[1]}";
        var measured = numbers[3..];
        var now = measured.Select((_, i) => left[(int)numbers[2] + 37 * i]).ToArray();
        var likeness = Product(now, measured) / MathF.Sqrt(Product(now, now) * Product(measured, measured));
        return likeness > 0.99f ? null : $"{words[0]} sounds different: {likeness}";
    }

    static float Product(float[] a, float[] b) => a.Zip(b).Sum(pair => pair.First * pair.Second);

    [Fact]
    public void Every_name_and_every_file_can_be_heard()
    {
        var files = Assets.List("sounds", "*.json").Concat(Assets.List("voices", "*.json")).Concat(Assets.List("music"))
            .Where(file => Path.GetFileName(file) is not ("names.json" or "instruments.json"));
        var names = SoundName.All.Concat(files.Select(file => Path.ChangeExtension(file[(file.IndexOf('/') + 1)..], null)))
            .Distinct().ToList();
        Assert.Equal([], names.Where(name => SoundClip.Find(name!) == null));
        var sources = names.Select(name => SoundSource.Find(SoundName.Resolve(name!).Play)!).Distinct().ToList();
        var errors = new List<string>();
        var before = Log.Output;
        Log.Output = text => { lock (errors) errors.Add(text); };
        sources.AsParallel().ForAll(source => source.Make().Wait());
        Log.Output = before;
        Assert.Empty(errors);
    }

    [Fact]
    public void Every_exclamation_and_narrator_line_exists()
    {
        (string Kind, int Count)[] kinds =
        [
            ("hello", 6), ("hi", 5), ("welcome", 5), ("you_win", 7), ("welldone", 5), ("delight", 5), ("slight_fright", 10),
            ("pleasure", 7), ("laught", 7), ("dissatisfied", 14), ("so_beautiful", 5), ("thoughtful", 6),
        ];
        var names = kinds.SelectMany(kind => Enumerable.Range(0, kind.Count).Select(i => $"ex_{kind.Kind}_{i}"))
            .Concat(Enumerable.Range(1, 25).Select(i => $"narrator-{i}"));
        Assert.Equal([], names.Where(name => SoundClip.Find(name.ToUpperInvariant()) == null));
    }

    /// <summary>Searches the source for names that look like a sound's, and for names in calls that play a sound.</summary>
    [Fact]
    public void Every_sound_that_the_game_names_exists()
    {
        var missing = from file in Directory.EnumerateFiles(Path.Join(project, "src"), "*.cs", SearchOption.AllDirectories)
                      where !file.Contains("/obj/") && !file.Contains("/Engine/")
                      from Match match in SoundNames().Matches(File.ReadAllText(file))
                      let name = match.Groups["name"].Value
                      where SoundClip.Find(name) == null && SoundClip.Find(name + "0") == null
                      select $"{Path.GetFileName(file)}: {name}";
        Assert.Equal([], missing.Distinct());
    }

    [GeneratedRegex("""
        "(?<name>(sfx_|SFX_|ex_|narrator-|Salon\ Music)[^"{]*)"
        | (Sound\.Play|Play(Sound|Music|Voice|Effect)|SoundData|SoundClip\.Find|GetSound)\(\s*"(?<name>[^"{]+)"
        | \w*[sS]ound\w*(\s*\{[^}]*\})?\s*=>?\s*"(?<name>[^"{]+)"
        """, RegexOptions.IgnorePatternWhitespace)]
    private static partial Regex SoundNames();
}
