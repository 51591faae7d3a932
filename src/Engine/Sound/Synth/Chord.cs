using System.Collections.Frozen;

namespace Engine.Sound.Synth;

/// <summary>A chord by its name, such as <c>Gm7</c> or <c>E/G#</c>: the tone of its bass and all its tones, 0 to 11.</summary>
sealed record Chord(int Bass, int[] Tones)
{
    static readonly FrozenDictionary<string, int[]> kinds = new Dictionary<string, int[]>
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["7"] = [0, 4, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["m7"] = [0, 3, 7, 10],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["sus4"] = [0, 5, 7],
        ["sus2"] = [0, 2, 7],
        ["add9"] = [0, 2, 4, 7],
        ["m9"] = [0, 2, 3, 7, 10],
        ["maj9"] = [0, 2, 4, 7, 11],
    }.ToFrozenDictionary();

    public static Chord Parse(string name)
    {
        var halves = name.Split('/');
        int root = Pitch.Tone(halves[0], out var kind);
        if (!kinds.TryGetValue(kind, out var steps)) throw new InvalidDataException($"'{name}' is no chord");
        int bass = halves.Length > 1 ? Pitch.Tone(halves[1], out _) : root;
        return new((bass + 12) % 12, [.. steps.Select(step => (root + step + 12) % 12)]);
    }

    /// <summary>The first note of the bass tone at or above a note.</summary>
    public int BassFrom(int low) => low + (Bass - low % 12 + 12) % 12;

    /// <summary>
    /// The way from the bass note to the one that takes turns with it: a fifth, or an octave if the chord lacks that tone.
    /// </summary>
    public int BassLeap => Tones.Contains((Bass + 7) % 12) ? 7 : 12;

    /// <summary>Tone number <paramref name="count"/> of the chord, counted upwards from a note.</summary>
    public int ToneFrom(int low, int count)
    {
        int note = low - 1;
        for (; count > 0; count--)
            do
                note++;
            while (!Tones.Contains(note % 12));
        return note;
    }
}
