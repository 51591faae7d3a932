using System.Collections.Frozen;
using System.Runtime.CompilerServices;

namespace Engine.Sound.Synth;

/// <summary>
/// How a mouth stands for a sound of speech: three resonances in hertz, the strength of voice and breath, its seconds when it opens a
/// syllable, and the loudness and hertz of the air that hisses between the teeth.
/// </summary>
readonly record struct MouthShape(Vector3 Formants, float Voice, float Breath, float Seconds, float Hiss = 0, float Teeth = 0)
{
    static readonly FrozenDictionary<char, MouthShape> shapes = new Dictionary<char, MouthShape>
    {
        ['a'] = new(new(950, 1500, 3200), 1, 0, 0),
        ['e'] = new(new(620, 2450, 3400), 2.5f, 0, 0),
        ['i'] = new(new(400, 3050, 3800), 3, 0, 0),
        ['o'] = new(new(600, 1050, 3200), 2, 0, 0),
        ['u'] = new(new(430, 1000, 3000), 2.3f, 0, 0),
        ['m'] = new(new(300, 1100, 2700), 3.2f, 0, 0.07f),
        ['n'] = new(new(300, 1900, 3100), 3.8f, 0, 0.06f),
        ['l'] = new(new(420, 1500, 3400), 1.3f, 0, 0.06f),
        ['w'] = new(new(400, 800, 2900), 1.1f, 0, 0.06f),
        ['y'] = new(new(350, 3000, 3700), 1.8f, 0, 0.05f),
        ['b'] = new(new(320, 900, 2800), 0.04f, 0, 0.05f),
        ['d'] = new(new(320, 2300, 3600), 0.04f, 0.02f, 0.045f),
        ['p'] = new(new(500, 1000, 2900), 0, 0.12f, 0.05f),
        ['t'] = new(new(500, 3000, 4000), 0, 0.2f, 0.05f),
        ['k'] = new(new(500, 2400, 3300), 0, 0.15f, 0.05f),
        ['s'] = new(new(400, 2000, 3200), 0, 0, 0.08f, 0.55f, 6500),
        ['S'] = new(new(400, 2200, 3000), 0, 0, 0.07f, 0.7f, 3500), // as in "shoe"
        ['h'] = new(default, 0, 0.25f, 0.07f), // takes the formants of the following vowel
    }.ToFrozenDictionary();

    /// <summary>The shape for silence. The mouth keeps its present formants in it.</summary>
    public static MouthShape Silent => default;

    public static MouthShape Of(char sound) => shapes.TryGetValue(sound, out var shape)
        ? shape
        : throw new InvalidDataException($"No mouth for '{sound}'; there are {string.Concat(shapes.Keys.Order())}");

    public static MouthShape Between(MouthShape a, MouthShape b, float way) =>
        new(Vector3.Lerp(a.Formants, b.Formants, way), float.Lerp(a.Voice, b.Voice, way), float.Lerp(a.Breath, b.Breath, way), 0);
}

/// <summary>
/// A voice: vocal cords, four resonances in a row, which follow a wanted shape as slowly as a real mouth, and beside them the teeth. No two
/// periods of a throat are alike; without that, it would sound like a buzzer.
/// </summary>
sealed class Mouth(Noise noise)
{
    const float FourthFormant = 4700, OpenTeeth = 6500, TeethWidth = 1800;
    /// <summary>How much periods differ in length and in loudness.</summary>
    const float Unsteady = 0.025f, Uneven = 0.12f;
    /// <summary>The breath that goes with the voice, and the share of both that comes out between the teeth.</summary>
    const float Airy = 0.04f, Sharp = 0.08f;
    static readonly float[] widths = [130, 170, 240, 350];

    readonly float[] once = new float[4], twice = new float[4], gain = new float[4], back1 = new float[4], back2 = new float[4];
    Vector3 formants;
    float voice, breath, hiss, teeth = OpenTeeth, phase, periodLength = 1, periodLoudness = 1, flow, flowStep;
    float toTeethOnce, toTeethTwice, teethOnce, teethTwice;

    /// <summary>Speaks one block while moving towards the wanted shape.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Speak(Span<float> block, MouthShape wanted, float hertz)
    {
        if (formants == default) formants = wanted.Formants;
        else if (wanted != MouthShape.Silent) formants = Vector3.Lerp(formants, wanted.Formants, 0.05f);
        voice += (wanted.Voice > voice ? 0.09f : 0.05f) * (wanted.Voice - voice);
        breath += 0.09f * (wanted.Breath - breath);
        hiss += 0.06f * (wanted.Hiss - hiss);
        if (wanted.Teeth > 0) teeth = wanted.Teeth;
        else if (hiss < 0.01f) teeth = OpenTeeth;
        for (int i = 0; i < 4; i++) Tune(i, i < 3 ? formants[i] : FourthFormant);
        var (teethBack1, teethBack2) = Resonance(teeth, TeethWidth);
        float step = hertz / Samples.Rate;
        foreach (ref float sample in block)
        {
            phase += step * periodLength;
            if (phase >= 1)
            {
                phase--;
                periodLength = 1 + Unsteady * noise.Next();
                periodLoudness = 1 + Uneven * noise.Next();
            }
            float pulse = periodLoudness * Pulse(phase), change = 8 * (pulse - flow), air = noise.Next();
            float x = voice * 3 * (change - 0.85f * flowStep) + (breath + voice * Airy * (0.3f + pulse)) * air;
            (flow, flowStep) = (pulse, change);
            float toTeeth = Sharp * x + hiss * air;
            float throughTeeth = 0.5f * (1 + teethBack2) * (toTeeth - toTeethTwice) + teethBack1 * teethOnce + teethBack2 * teethTwice;
            (toTeethTwice, toTeethOnce, teethTwice, teethOnce) = (toTeethOnce, toTeeth, teethOnce, throughTeeth);
            for (int i = 0; i < 4; i++)
            {
                x = gain[i] * x + back1[i] * once[i] + back2[i] * twice[i];
                (twice[i], once[i]) = (once[i], x);
            }
            sample = x + throughTeeth;
        }
    }

    void Tune(int i, float formant)
    {
        (back1[i], back2[i]) = Resonance(formant, widths[i]);
        gain[i] = 1 - back1[i] - back2[i];
    }

    /// <summary>The feedback of the last two samples in a resonance.</summary>
    static (float Once, float Twice) Resonance(float hertz, float width)
    {
        float r = MathF.Exp(-MathF.PI * width / Samples.Rate);
        return (2 * r * MathF.Cos(MathF.Tau * hertz / Samples.Rate), -r * r);
    }

    /// <summary>Air through the vocal cords: they open slowly, close fast, and stay closed.</summary>
    static float Pulse(float phase) => phase switch
    {
        < 0.45f => 0.5f - 0.5f * MathF.Cos(MathF.PI * phase / 0.45f),
        < 0.6f => MathF.Cos(MathF.PI / 2 * (phase - 0.45f) / 0.15f),
        _ => 0,
    };
}
