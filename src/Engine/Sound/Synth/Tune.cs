using System.Text.Json;

namespace Engine.Sound.Synth;

/// <summary>
/// A piece of music as a loop: parts made of a line of chords and a line of steps for each track, see <see cref="Line"/>.
/// </summary>
sealed record Tune : Recipe
{
    public string About { get; init; } = "";

    public string Key { get; init; } = "C major";

    public float Tempo { get; init; } = 100;

    public int Beats { get; init; } = 4;

    /// <summary>Steps a bar, the grid of the lines.</summary>
    public int Steps { get; init; } = 8;

    public float Swing { get; init; }

    public float Reverb { get; init; } = 0.12f;

    /// <summary>The parts as they are played.</summary>
    public string Order { get; init; } = "A";

    public Dictionary<string, Track> Tracks { get; init; } = [];

    public Dictionary<string, Dictionary<string, JsonElement>> Parts { get; init; } = [];

    public override float LoopLength => (float)Length / Samples.Rate;

    int Length => (int)(Seconds(Order.Split(' ').Sum(name => Bars(Part(name)).Length) * Steps) * Samples.Rate);

    public override Samples Make(Instruments instruments)
    {
        var noise = new Noise();
        var chance = new Chance();
        var made = new Dictionary<(string, int Layer, int Note, int Length), float[]>();
        float[] left = new float[Length], right = new float[Length];
        foreach (var note in Notes())
        {
            var track = note.Track;
            float at = Seconds(note.Step), length = Seconds(note.Step + note.Steps) - at;
            at += 0.006f * chance.Next() + 0.012f * note.Finger;
            float gain = note.Gain * track.Gain * (0.88f + 0.12f * chance.Next());
            var (sin, cos) = MathF.SinCos((track.Pan + 1) * MathF.PI / 4);
            foreach (var (i, layer) in instruments[track.Play].Index())
            {
                bool ringsOn = layer.Decay > 0 && layer.Release is null;
                var key = (track.Play, i, note.Pitch, ringsOn ? 0 : (int)MathF.Round(length * 200));
                if (!made.TryGetValue(key, out var sound))
                    made[key] = sound = layer.Play(layer.Tuned(Pitch.Hertz(note.Pitch)), length, noise);
                int start = (int)((at + layer.At) * Samples.Rate);
                Samples.Add(left, sound, start, gain * cos);
                Samples.Add(right, sound, start, gain * sin);
            }
        }
        Room.Add(left, right, Reverb, loop: true);
        Level.Set(-20, whole: true, left, right);
        return new(left, right, loops: true);
    }

    /// <summary>Every note in the order of the parts and their tracks.</summary>
    public IEnumerable<Note> Notes()
    {
        int start = 0;
        foreach (var name in Order.Split(' '))
        {
            var part = Part(name);
            var bars = Bars(part);
            foreach (var (key, line) in part)
                if (Tracks.TryGetValue(key, out var track))
                    foreach (var note in new Line(this, track, Text(line) is ['=', .. var other] ? Text(part[other]) : Text(line))
                        .Read(bars))
                        yield return note with { Step = start + note.Step };
                else if (key is not ("chords" or "like"))
                    throw new InvalidDataException($"Part {name} has a line for '{key}', which is no track");
            start += bars.Length * Steps;
        }
    }

    /// <summary>When a step begins. With swing the second step of each pair comes late.</summary>
    float Seconds(float step)
    {
        float pair = 2 * MathF.Floor(step / 2), within = step - pair;
        within = within < 1 ? within * (1 + Swing) : 1 + Swing + (within - 1) * (1 - Swing);
        return (pair + within) * Beats / Steps * 60 / Tempo;
    }

    Dictionary<string, JsonElement> Part(string name)
    {
        var own = Parts[name];
        if (!own.TryGetValue("like", out var like)) return own;
        var all = new Dictionary<string, JsonElement>(Part(Text(like)));
        foreach (var (key, line) in own) all[key] = line;
        return all;
    }

    static Chord[][] Bars(Dictionary<string, JsonElement> part) =>
        [.. Text(part["chords"]).Split('|')
            .Select(bar => bar.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Chord.Parse).ToArray())];

    static string Text(JsonElement line) =>
        line.ValueKind == JsonValueKind.Array ? string.Join(' ', line.EnumerateArray().Select(x => x.GetString())) : line.GetString()!;

    /// <summary>
    /// One player: an instrument, its place between left (-1) and right (1), and the note from which chord tones are counted.
    /// </summary>
    internal sealed record Track
    {
        public required string Play { get; init; }

        public float Gain { get; init; } = 1;

        public float Pan { get; init; }

        public int Shift { get; init; }

        public string Low { get; init; } = "C3";
    }

    /// <summary>A note to play. <see cref="Finger"/> counts the tones of a chord, which follow each other closely.</summary>
    internal readonly record struct Note(Track Track, int Pitch, float Step, float Steps, float Gain, int Finger);

    /// <summary>People are never exactly in time nor equally loud.</summary>
    sealed class Chance
    {
        uint state = 1;

        public float Next()
        {
            state = state * 1664525 + 1013904223;
            return (state >> 8) / 16777216f;
        }
    }
}
