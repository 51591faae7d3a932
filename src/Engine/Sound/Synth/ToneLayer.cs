namespace Engine.Sound.Synth;

enum Wave { Sine, Triangle, Saw, Square, Noise, Pluck }

/// <summary>
/// The building block of effects and instruments: one wave with its pitch, loudness and filter over time.
/// Times in seconds, gains as factors; what a recipe leaves out has the value given here.
/// </summary>
sealed record ToneLayer
{
    public Wave Wave { get; init; }

    /// <summary>Hertz if it begins above 20 (a played note is then ignored), else a multiple of the note.</summary>
    public Curve Pitch { get; init; } = 1;

    public Curve Gain { get; init; } = 1;

    public float At { get; init; }

    public float Attack { get; init; } = 0.002f;

    public float Hold { get; init; }

    /// <summary>The time to fall by 60 dB after attack and hold; 0: the layer doesn't fall.</summary>
    public float Decay { get; init; }

    /// <summary>
    /// The time to fall by 60 dB after the end of the note. Without it, a layer with a decay rings on, and any other stops shortly after.
    /// </summary>
    public float? Release { get; init; }

    /// <summary>Vibrato: its rate, and its depth in semitones.</summary>
    public float[]? Vibrato { get; init; }

    /// <summary>Tremolo: its rate, and its depth as a share of the loudness.</summary>
    public float[]? Wobble { get; init; }

    /// <summary>
    /// A second wave that bends the phase (frequency modulation): its pitch as a factor, its strength, and the time in which it fades.
    /// </summary>
    public float[]? Fm { get; init; }

    /// <summary>Overtones of bells and bars: pitch, gain and decay of each as factors.</summary>
    public float[][]? Partials { get; init; }

    public FilterKind Filter { get; init; }

    /// <summary>The cutoff of the filter in hertz; 0 for no filter.</summary>
    public Curve Cut { get; init; } = 0;

    public float Q { get; init; } = 0.7f;

    /// <summary>The brightness of a plucked string, 0 to 1.</summary>
    public float Bright { get; init; } = 0.5f;

    /// <summary>Number of grains, spread over <see cref="Over"/> seconds, each up to <see cref="Vary"/> semitones off.</summary>
    public int Times { get; init; } = 1;

    public float Over { get; init; }

    public float Vary { get; init; }

    bool HasOwnPitch => Pitch.First > 20;

    /// <summary>The factor for <see cref="Pitch"/> when a note is played.</summary>
    public float Tuned(float hertz) => HasOwnPitch ? 1 : hertz;

    /// <summary>
    /// Plays the layer at a pitch, with all its partials. A length of 0 lets it end by itself; <paramref name="loop"/> is the length of the
    /// loop around it.
    /// </summary>
    public float[] Play(float pitch, float length, Noise noise, float loop = 0)
    {
        var tones = Tones(pitch, length, noise, loop);
        var sound = new float[Longest(tones)];
        foreach (var tone in tones) tone.AddTo(sound);
        return sound;
    }

    /// <summary>The same, in memory that is freed together with other notes.</summary>
    public Scratch.Sound Play(float pitch, float length, Noise noise, Scratch into)
    {
        var tones = Tones(pitch, length, noise, loop: 0);
        var sound = into.Take(Longest(tones));
        foreach (var tone in tones) tone.AddTo(sound.Span);
        return sound;
    }

    Tone[] Tones(float pitch, float length, Noise noise, float loop) => Partials is null
        ? [new Tone(this, pitch, 1, Decay, length, loop, noise)]
        : [.. from partial in Partials
              where pitch * Pitch.First * partial[0] <= 16000
              select new Tone(this, pitch * partial[0], partial[1], Decay * partial[2], length, loop, noise)];

    static int Longest(Tone[] tones) => tones.Max(tone => (int?)tone.Length) ?? 0;
}
