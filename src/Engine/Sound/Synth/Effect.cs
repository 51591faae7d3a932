/*
 * Builds the samples of an effect from layers of tones and notes of instruments. Make collects
 * both as parts, each a sound with its start in samples and its gain, and adds them into one
 * buffer. Reverb, level and trimming then work on that sum, so they treat the effect as a whole.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Engine.Sound.Synth;

/// <summary>A short sound, or with <see cref="Loop"/> one that goes on and on.</summary>
sealed record Effect : Recipe
{
    const float RoomAfter = 0.8f;

    /// <summary>Length of the loop in seconds; 0 for a sound that ends.</summary>
    public float Loop { get; init; }

    public float Reverb { get; init; }

    /// <summary>The loudness in decibels; null: the usual one.</summary>
    public float? Level { get; init; }

    public ToneLayer[] Layers { get; init; } = [];

    public Strike[] Notes { get; init; } = [];

    public override float LoopLength => Loop;

    public override Samples Make(Instruments instruments)
    {
        var noise = new Noise();
        // ToList runs the lazy iterators once; the length and the mixing below both need the
        // parts, and a second pass would synthesise them again with other noise.
        var parts = Layers.SelectMany(layer => Grains(layer, noise))
            .Concat(Notes.SelectMany(note => note.Play(instruments, noise))).ToList();
        bool loops = Loop > 0;
        float room = Reverb > 0 ? RoomAfter : 0;
        // A loop is exactly Loop seconds long. Otherwise the part that ends last decides: one
        // ending at 0.8 s with reverb gives 1.6 s. Without any parts Max throws, and SoundSource
        // logs that and plays brief silence.
        var sum = new float[loops ? (int)(Loop * Samples.Rate) : parts.Max(p => p.Start + p.Sound.Length) + (int)(room * Samples.Rate)];
        foreach (var (sound, start, gain) in parts) Samples.Add(sum, sound, start, gain);
        SmallRoom.Add(sum, sum, Reverb, loops);
        Synth.Level.Set(Level ?? (loops ? -28 : -20), loops, sum);
        // A loop isn't trimmed, as that would change its period.
        return new(loops ? sum : Samples.Trim(sum), loops);
    }

    IEnumerable<(float[] Sound, int Start, float Gain)> Grains(ToneLayer layer, Noise noise)
    {
        if (layer.Times == 1) yield return (layer.Play(1, 0, noise, Loop), (int)(layer.At * Samples.Rate), 1);
        else
            for (int i = 0; i < layer.Times; i++)
            {
                // Each grain has its own slot: 4 over 2 s centre on 0.25, 0.75, 1.25 and 1.75 s
                // after At, and noise of ±1 moves one to the edge of its slot.
                float at = layer.At + layer.Over * (i + 0.5f + 0.5f * noise.Next()) / layer.Times;
                float pitch = MathF.Pow(2, layer.Vary * noise.Next() / 12);
                float gain = 0.65f + 0.35f * noise.Next();
                yield return (layer.Play(pitch, 0, noise, Loop), (int)(at * Samples.Rate), gain);
            }
    }

    /// <summary>One note of an instrument, written as <c>[instrument, time, note, gain = 1, length = 0.2]</c>.</summary>
    [JsonConverter(typeof(StrikeReader))]
    internal sealed record Strike(string Instrument, float Time, int Note, float Gain, float Length)
    {
        /// <summary>
        /// Each layer sounds once per note; its Times, Over and Vary are not used here.
        /// </summary>
        public IEnumerable<(float[] Sound, int Start, float Gain)> Play(Instruments instruments, Noise noise) =>
            from layer in instruments[Instrument]
            let sound = layer.Play(layer.Tuned(Pitch.Hertz(Note)), Length, noise)
            select (sound, (int)((Time + layer.At) * Samples.Rate), Gain);
    }

    sealed class StrikeReader : JsonConverter<Strike>
    {
        public override Strike Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            var parts = JsonSerializer.Deserialize<JsonElement[]>(ref reader)!;
            if (parts.Length is < 3 or > 5)
                throw new JsonException("A note is [instrument, time, note, gain, length], the last two if needed");
            // Missing trailing parts take their usual value, so three parts give gain 1 and 0.2 s.
            float Number(int i, float usual) => i < parts.Length ? parts[i].GetSingle() : usual;
            return new(parts[0].GetString()!, Number(1, 0), Pitch.Note(parts[2].GetString()!), Number(3, 1), Number(4, 0.2f));
        }

        public override void Write(Utf8JsonWriter writer, Strike value, JsonSerializerOptions options) => throw new NotSupportedException();
    }
}
