using System.Text.Json;

namespace Engine.Sound.Synth;

/// <summary>
/// A piece of music as a loop: parts made of a line of chords and a line of steps for each track, see <see cref="TuneLine"/>.
/// </summary>
sealed record Tune : Recipe
{
    const float Loudness = -20, RoomAfter = 0.8f;

    public string About { get; init; } = "";

    public string Key { get; init; } = "C major";

    public float Tempo { get; init; } = 100;

    public int Beats { get; init; } = 4;

    /// <summary>The number of steps in a bar, which are the grid of the lines.</summary>
    public int Steps { get; init; } = 8;

    public float Swing { get; init; }

    public float Reverb { get; init; } = 0.12f;

    /// <summary>The order in which the parts are played.</summary>
    public string Order { get; init; } = "A";

    public Dictionary<string, Track> Tracks { get; init; } = [];

    public Dictionary<string, Dictionary<string, JsonElement>> Parts { get; init; } = [];

    public override float LoopLength => (float)Length / Samples.Rate;

    int Length => PlaceOf(Order.Split(' ').Sum(StepsOf));

    /// <summary>Makes the tune. Each part is made once, however often it is repeated.</summary>
    public override Samples Make(Instruments instruments)
    {
        var noise = new Noise();
        var chance = new Chance();
        var made = new Dictionary<(string, int Layer, int Note, int Length), float[]>();
        var order = Order.Split(' ');
        var parts = new Dictionary<string, (float[] Left, float[] Right)>();
        float onLeft = 0, onRight = 0;
        foreach (var (name, times) in order.CountBy(name => name))
        {
            var (left, right) = parts[name] = Play(name, instruments, made, noise, chance);
            onLeft += times * Energy(left);
            onRight += times * Energy(right);
        }
        float gain = Level.Factor(Loudness) / MathF.Sqrt(MathF.Max(onLeft, onRight) / Length);
        foreach (var side in parts.Values.SelectMany(part => (float[][])[part.Left, part.Right]))
        {
            Level.Scale(side, gain);
            Samples.FadeOut(side);
        }
        int steps = 0;
        var sequence = new List<(int, float[], float[])>();
        foreach (var name in order)
        {
            sequence.Add((PlaceOf(steps), parts[name].Left, parts[name].Right));
            steps += StepsOf(name);
        }
        return new(sequence, Length, loops: true);

        static float Energy(float[] side) => MathF.Pow(Level.Loudness(side, whole: true), 2) * side.Length;
    }

    /// <summary>Makes one part with its reverb, until nothing of it is heard any more.</summary>
    (float[] Left, float[] Right) Play(string part, Instruments instruments,
        Dictionary<(string, int Layer, int Note, int Length), float[]> made, Noise noise, Chance chance)
    {
        var sounds = new List<(float[] Sound, int Start, float Left, float Right)>();
        foreach (var note in Notes(part))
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
                sounds.Add((sound, (int)((at + layer.At) * Samples.Rate), gain * cos, gain * sin));
            }
        }
        int end = sounds.Max(s => s.Start + s.Sound.Length) + (int)(RoomAfter * Samples.Rate);
        float[] left = new float[end], right = new float[end];
        foreach (var (sound, start, ofLeft, ofRight) in sounds)
        {
            Samples.Add(left, sound, start, ofLeft);
            Samples.Add(right, sound, start, ofRight);
        }
        SmallRoom.Add(left, right, Reverb, loop: false);
        return (left, right);
    }

    /// <summary>Every note in the order of the parts and their tracks.</summary>
    public IEnumerable<Note> Notes()
    {
        int start = 0;
        foreach (var name in Order.Split(' '))
        {
            foreach (var note in Notes(name)) yield return note with { Step = start + note.Step };
            start += StepsOf(name);
        }
    }

    IEnumerable<Note> Notes(string name)
    {
        var part = Part(name);
        var bars = Bars(part);
        foreach (var (key, line) in part)
            if (Tracks.TryGetValue(key, out var track))
            {
                var text = Text(line) is ['=', .. var other] ? Text(part[other]) : Text(line);
                foreach (var note in new TuneLine(this, track, text).Read(bars)) yield return note;
            }
            else if (key is not ("chords" or "like"))
                throw new InvalidDataException($"Part {name} has a line for '{key}', which is no track");
    }

    int StepsOf(string part) => Bars(Part(part)).Length * Steps;

    int PlaceOf(int step) => (int)(Seconds(step) * Samples.Rate);

    /// <summary>The time at which a step begins. With swing the second step of each pair comes late.</summary>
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
    /// A player of the tune: an instrument, its place between left (-1) and right (1), and the note from which chord tones are counted.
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

    /// <summary>Small random shifts of time and loudness, because people never play exactly together.</summary>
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
