using System.Globalization;

namespace Engine.Sound.Synth;

/// <summary>
/// A voice without words. <see cref="Say"/> holds syllables: onset (<c>-</c> for none), vowels, seconds, and the melody in semitones;
/// or <c>.</c> and seconds for a pause.
/// </summary>
sealed record Babble : Recipe
{
    /// <summary>The loudness of all voices in decibels.</summary>
    public const float Loudness = -18;

    const int Block = 32;
    const float Closing = 0.1f;

    /// <summary>Seconds in which the voice fades within a phrase and at the end of one.</summary>
    const float QuickEnd = 0.06f, SlowEnd = 0.16f;

    /// <summary>The seconds after the last syllable until the room is silent.</summary>
    const float Fading = 0.6f;

    /// <summary>The pitch of semitone 0 in hertz.</summary>
    public float Pitch { get; init; } = 320;

    public float Breath { get; init; } = 0.02f;

    /// <summary>Semitones by which the voice rises and falls within each syllable, as in speech; without it, it sings.</summary>
    public float Arc { get; init; } = 3;

    public float Reverb { get; init; } = 0.05f;

    public string[] Say { get; init; } = [];

    public override float LoopLength => 0;

    /// <summary>
    /// The length, known before the voice is made: dolls wait for the end of what they say, and must not wait for the making, too.
    /// </summary>
    public override float? KnownLength => Say.Sum(text => Syllable.Parse(text).Seconds) + Fading;

    public override Samples Make(Instruments instruments)
    {
        var syllables = Say.Select(Syllable.Parse).Append(Syllable.Pause(Closing)).ToList();
        var sound = new float[(int)(KnownLength!.Value * Samples.Rate)];
        var mouth = new Mouth(new Noise());
        float tone = syllables.First(s => s.Melody.Length > 0).Melody[0], end = 0;
        int at = 0;
        foreach (var (i, syllable) in syllables.Index())
        {
            bool isLast = !syllable.IsPause && syllables[i + 1].IsPause;
            end += syllable.Seconds;
            for (; at < end * Samples.Rate - Block; at += Block)
            {
                float time = (float)at / Samples.Rate, left = end - time;
                var shape = syllable.IsPause ? MouthShape.Silent : syllable.Shape(left, Breath, isLast ? SlowEnd : QuickEnd);
                if (!syllable.IsPause) tone += 0.06f * (syllable.Tone(left, Arc) - tone);
                // The pitch drifts without a regular beat, which would sound like a singer's.
                float drift = 0.1f * (MathF.Sin(80 * time) + MathF.Sin(45 * time) + MathF.Sin(30 * time));
                mouth.Speak(sound.AsSpan(at, Block), shape, Pitch * MathF.Pow(2, (tone + drift) / 12));
            }
        }
        SmallRoom.Add(sound, sound, Reverb, loop: false);
        Level.Set(Loudness, whole: false, sound);
        Samples.FadeOut(sound);
        return new(sound, loops: false);
    }

    sealed record Syllable(MouthShape? Onset, MouthShape[] Vowels, float Seconds, float[] Melody)
    {
        public bool IsPause => Vowels.Length == 0;

        public static Syllable Pause(float seconds) => new(null, [], seconds, []);

        public static Syllable Parse(string text)
        {
            var words = text.Split(' ');
            float Number(int i) => float.Parse(words[i], CultureInfo.InvariantCulture);
            if (words is [".", _]) return Pause(Number(1));
            if (words.Length < 4 || words[0].Length != 1)
                throw new InvalidDataException($"'{text}' is no syllable: onset, vowels, seconds, melody");
            return new(words[0] == "-" ? null : MouthShape.Of(words[0][0]), [.. words[1].Select(MouthShape.Of)], Number(2),
                [.. Enumerable.Range(3, words.Length - 3).Select(Number)]);
        }

        /// <summary>The shape that the mouth moves towards when so many seconds of the syllable are left.</summary>
        public MouthShape Shape(float left, float breath, float fading)
        {
            var (from, to, way) = Along(Vowels, left);
            var vowel = MouthShape.Between(from, to, way);
            if (Onset is { } onset && Seconds - left < onset.Seconds)
                return onset.Formants == default ? onset with { Formants = vowel.Formants } : onset;
            return vowel with { Voice = vowel.Voice * MathF.Min(1, 0.25f + left / fading), Breath = breath };
        }

        /// <summary>The melody within a syllable. Short syllables have a flatter arc.</summary>
        public float Tone(float left, float arc)
        {
            var (from, to, way) = Along(Melody, left);
            float passed = MathF.Max(0, 1 - left / Seconds), rise = MathF.Sin(MathF.PI * MathF.Sqrt(passed)) - 0.5f;
            return float.Lerp(from, to, way) + arc * MathF.Min(1, Seconds / 0.2f) * rise;
        }

        (T From, T To, float Way) Along<T>(T[] points, float left)
        {
            float place = (1 - left / Seconds) * (points.Length - 1);
            int i = Math.Min((int)place, points.Length - 1);
            return (points[i], points[Math.Min(i + 1, points.Length - 1)], place - i);
        }
    }
}
