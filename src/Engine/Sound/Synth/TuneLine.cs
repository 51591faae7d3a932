namespace Engine.Sound.Synth;

/// <summary>
/// The notes of a track in a part, one word a step; a short line repeats. <c>C#5</c> a note, <c>-</c> hold, <c>.</c> rest, <c>a,b</c> two
/// in one step, <c>x</c> a hit and <c>o</c> a soft one, <c>r</c> the chord's bass note and <c>f</c> the one above it, digits: tones of the
/// chord.
/// </summary>
sealed class TuneLine(Tune tune, Tune.Track track, string text)
{
    const int Hit = 60;
    const float OffBeat = 0.8f, Soft = 0.5f;

    readonly string[] words = text.Split([' ', '|'], StringSplitOptions.RemoveEmptyEntries);
    readonly int low = Pitch.Note(track.Low);

    public IEnumerable<Tune.Note> Read(Chord[][] bars)
    {
        int steps = bars.Length * tune.Steps;
        for (int step = 0; step < steps; step++)
        {
            var bar = bars[step / tune.Steps];
            var chord = bar[step % tune.Steps * bar.Length / tune.Steps];
            var bits = words[step % words.Length].Split(',');
            for (int i = 0; i < bits.Length; i++)
            {
                float at = step + (float)i / bits.Length, length = 1f / bits.Length;
                if (i == bits.Length - 1)
                    for (int next = step + 1; next < steps && words[next % words.Length] == "-"; next++) length++;
                float beat = at * tune.Beats / tune.Steps;
                float gain = (beat == MathF.Floor(beat) ? 1 : OffBeat) * (bits[i] == "o" ? Soft : 1);
                foreach (var (finger, pitch) in Pitches(bits[i], chord).Index())
                    yield return new(track, pitch + track.Shift, at, length, gain, finger);
            }
        }
    }

    IEnumerable<int> Pitches(string word, Chord chord) => word switch
    {
        "." or "-" => [],
        "x" or "o" => [Hit],
        "r" => [chord.BassFrom(low)],
        "f" => [chord.BassFrom(low) + chord.BassLeap],
        [>= '1' and <= '9', ..] => word.Select(digit => chord.ToneFrom(low, digit - '0')),
        _ => [Pitch.Note(word)],
    };
}
