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
        using var memory = new Scratch();
        var order = Order.Split(' ');
        var parts = Play(order.Distinct(), instruments, memory);
        float onLeft = 0, onRight = 0;
        foreach (var (name, times) in order.CountBy(name => name))
        {
            onLeft += times * Energy(parts[name].Left.Span);
            onRight += times * Energy(parts[name].Right.Span);
        }
        float gain = Level.Factor(Loudness) / MathF.Sqrt(MathF.Max(onLeft, onRight) / Length);
        var finished = parts.ToDictionary(part => part.Key, part => (Left: Finish(part.Value.Left.Span), Right: Finish(part.Value.Right.Span)));
        int steps = 0;
        var sequence = new List<(int, short[], short[])>();
        foreach (var name in order)
        {
            sequence.Add((PlaceOf(steps), finished[name].Left, finished[name].Right));
            steps += StepsOf(name);
        }
        return new([.. sequence], Length, loops: true);

        static float Energy(ReadOnlySpan<float> side) => MathF.Pow(Level.Loudness(side, whole: true), 2) * side.Length;

        short[] Finish(Span<float> side)
        {
            Level.Scale(side, gain);
            Samples.FadeOut(side);
            return Samples.Pack(side);
        }
    }

    /// <summary>Makes parts with their reverb, each until nothing of it is heard any more.</summary>
    Dictionary<string, (Scratch.Sound Left, Scratch.Sound Right)> Play(IEnumerable<string> parts, Instruments instruments, Scratch memory)
    {
        using var notes = new NoteStore(instruments);
        var looseness = new Looseness();
        return parts.ToDictionary(part => part, part => Play(part, notes, looseness, memory));
    }

    (Scratch.Sound Left, Scratch.Sound Right) Play(string part, NoteStore notes, Looseness looseness, Scratch memory)
    {
        var sounds = new List<(Scratch.Sound Sound, int Start, float Left, float Right)>();
        foreach (var note in Notes(part))
        {
            var track = note.Track;
            float at = Seconds(note.Step), length = Seconds(note.Step + note.Steps) - at;
            at += 0.006f * looseness.Next() + 0.012f * note.Finger;
            float gain = note.Gain * track.Gain * (0.88f + 0.12f * looseness.Next());
            var (sin, cos) = MathF.SinCos((track.Pan + 1) * MathF.PI / 4);
            foreach (var (sound, after) in notes.Play(track.Play, note.Pitch, length))
                sounds.Add((sound, (int)((at + after) * Samples.Rate), gain * cos, gain * sin));
        }
        int end = sounds.Max(s => s.Start + s.Sound.Length) + (int)(RoomAfter * Samples.Rate);
        Scratch.Sound left = memory.Take(end), right = memory.Take(end);
        foreach (var (sound, start, ofLeft, ofRight) in sounds)
        {
            Samples.Add(left.Span, sound.Span, start, ofLeft);
            Samples.Add(right.Span, sound.Span, start, ofRight);
        }
        SmallRoom.Add(left.Span, right.Span, Reverb, loop: false);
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

    /// <summary>The notes of a tune, each of which is made once, however often it is played.</summary>
    sealed class NoteStore(Instruments instruments) : IDisposable
    {
        readonly Scratch memory = new();
        readonly Noise noise = new();
        readonly Dictionary<(string, int Layer, int Note, int Length), Scratch.Sound> made = [];

        /// <summary>Returns the sound of each layer of the instrument, with the seconds after which it begins.</summary>
        public IEnumerable<(Scratch.Sound Sound, float After)> Play(string instrument, int note, float length)
        {
            foreach (var (i, layer) in instruments[instrument].Index())
            {
                bool ringsOn = layer.Decay > 0 && layer.Release is null;
                var key = (instrument, i, note, ringsOn ? 0 : (int)MathF.Round(length * 200));
                if (!made.TryGetValue(key, out var sound))
                    made[key] = sound = layer.Play(layer.Tuned(Pitch.Hertz(note)), length, noise, memory);
                yield return (sound, layer.At);
            }
        }

        public void Dispose() => memory.Dispose();
    }

    /// <summary>Small random shifts of time and loudness, because people never play exactly together.</summary>
    sealed class Looseness
    {
        uint state = 1;

        public float Next()
        {
            state = state * 1664525 + 1013904223;
            return (state >> 8) / 16777216f;
        }
    }
}
