namespace Engine.Sound.Synth;

/// <summary>Reads notes by name, such as <c>C#5</c>, and numbers them, 60 for the middle C.</summary>
static class Pitch
{
    public static float Hertz(int note) => 440 * MathF.Pow(2, (note - 69) / 12f);

    public static int Note(string name)
    {
        int tone = Tone(name, out var octave);
        return int.TryParse(octave, out int o) ? tone + 12 * (o + 1) : throw new InvalidDataException($"'{name}' is no note");
    }

    /// <summary>The tone within an octave, -1 (Cb) to 12 (B#), and the rest of the text.</summary>
    public static int Tone(string name, out string rest)
    {
        int tone = name is "" ? -1 : "C D EF G A B".IndexOf(name[0]);
        if (tone < 0 || name[0] == ' ') throw new InvalidDataException($"'{name}' is no note");
        int sign = name.Length < 2 ? 0 : name[1] switch { '#' => 1, 'b' => -1, _ => 0 };
        rest = name[(sign == 0 ? 1 : 2)..];
        return tone + sign;
    }
}
