/*
 * Renders a tone into a buffer that the caller owns. The constructor settles when the tone ends,
 * so that Length can size the buffer before AddTo runs. AddTo then goes block by block: noise, the
 * plucked string or Swing fills one reused buffer, an optional filter runs over it, and Add mixes
 * it in under a ramp between two results of LevelAt. Phases and the string's ring carry on from
 * block to block, so a second AddTo would not begin afresh.
 */
using System.Runtime.CompilerServices;

namespace Engine.Sound.Synth;

/// <summary>
/// Plays one <see cref="ToneLayer"/> at one pitch. Curves and filter are updated once a block; the level changes in a straight line across
/// it.
/// </summary>
sealed class Tone
{
    /// <summary>
    /// Has to be a multiple of Vector&lt;float&gt;.Count, because Swing and Turn write whole
    /// vectors with no loop for a remainder.
    /// </summary>
    const int Block = 32;
    /// <summary>Seconds in which an endless layer crosses over from its end into its start.</summary>
    const float Crossing = 0.4f;
    /// <summary>The multiple of the release time after which a tone that also fades by itself can't be heard any more.</summary>
    const float Inaudible = 1.2f;
    /// <summary>
    /// Holds 1, 2, 3 and so on, so a ramp reaches its target on the last sample of a block, where
    /// the next one takes over.
    /// </summary>
    static readonly Vector<float> Steps = Vector.CreateSequence(1f, 1f);

    readonly ToneLayer layer;
    readonly Noise noise;
    readonly float pitch, gain, decay, noteLength, release, seconds, loop;
    readonly bool endless;
    readonly float[] block = new float[Block];
    readonly PluckedString? plucked;
    Filter filter;
    float phase, bend;

    /// <summary>A length of 0 lets the layer end by itself.</summary>
    public Tone(ToneLayer layer, float pitch, float gain, float decay, float length, float loop, Noise noise)
    {
        (this.layer, this.pitch, this.gain, this.decay, this.loop, this.noise) = (layer, pitch, gain, decay, loop, noise);
        endless = loop > 0 && decay == 0;
        noteLength = length > 0 ? length : layer.Gain.Moves ? layer.Gain.End : float.PositiveInfinity;
        release = layer.Release ?? (decay > 0 ? float.PositiveInfinity : 0.05f);
        seconds = endless ? loop + Crossing : noteLength + release;
        // The earlier end wins. With attack 0.002, no hold, decay 2, a note of 0.5 and release
        // 0.3, that is 0.5 + 1.2 * 0.3 = 0.86 seconds; without a release it is 2.002.
        if (decay > 0) seconds = MathF.Min(noteLength + Inaudible * release, layer.Attack + layer.Hold + decay);
        if (float.IsInfinity(seconds))
            throw new InvalidDataException($"A {layer.Wave} layer never ends: it needs a decay or a gain that goes to 0");
        // The string gets its pitch once, so later movement of the pitch curve, vibrato and Fm
        // don't reach it.
        if (layer.Wave == Wave.Pluck) plucked = new(pitch * layer.Pitch.First, layer.Bright, decay, noise);
    }

    public int Length => (int)(seconds * Samples.Rate);

    /// <summary>
    /// Adds to what is there, so partials can share a buffer. It must hold at least Length samples,
    /// or Slice throws.
    /// </summary>
    public void AddTo(Span<float> sound)
    {
        bool filtered = layer.Cut.First > 0;
        float level = 0;
        for (int start = 0; start < Length; start += Block)
        {
            var part = sound.Slice(start, Math.Min(Block, Length - start));
            float time = (float)start / Samples.Rate;
            // Draws only as many numbers as are used, since the generator is handed in and may
            // serve other tones.
            if (layer.Wave == Wave.Noise) noise.Fill(block.AsSpan(0, part.Length));
            else if (plucked is not null) plucked.Fill(block);
            else Swing(time);
            if (filtered) filter.Run(block, layer.Filter, layer.Cut.Geometric(time), layer.Q);
            float next = gain * LevelAt((float)(start + part.Length) / Samples.Rate);
            Add(part, level, next);
            level = next;
        }
    }

    void Add(Span<float> part, float from, float to)
    {
        float step = (to - from) / part.Length;
        int i = 0;
        for (; i <= part.Length - Vector<float>.Count; i += Vector<float>.Count)
            (new Vector<float>(part[i..]) + new Vector<float>(block, i) * (new Vector<float>(from + step * i) + Steps * step))
                .CopyTo(part[i..]);
        for (; i < part.Length; i++) part[i] += block[i] * (from + step * (i + 1));
    }

    float LevelAt(float time)
    {
        float level = layer.Gain.Straight(time);
        if (layer.Wobble is [var rate, var depth]) level *= 1 - depth * (0.5f + 0.5f * MathF.Sin(MathF.Tau * WholeTurns(rate) * time));
        float left = MathF.Max(0, seconds - time);
        if (endless)
        {
            float edge = MathF.Min(1, MathF.Min(time, left) / Crossing);
            // The end fades out while the start fades in. Waves in step add up to 1 with straight
            // lines (0.25 + 0.75); unrelated noise needs sine curves, whose squares add up to 1.
            return level * (layer.Wave == Wave.Noise ? MathF.Sin(MathF.PI / 2 * edge) : edge);
        }
        if (time < layer.Attack) level *= time / layer.Attack;
        float falling = time - layer.Attack - layer.Hold;
        if (decay > 0 && falling > 0 && plucked is null) // a plucked string fades by itself
            level *= Level.Fall(falling, decay);
        if (time > noteLength) level *= Level.Fall(time - noteLength, release);
        // The last 5 ms go down to 0, so that a tone cut short doesn't click.
        return level * MathF.Min(1, left / 0.005f);
    }

    /// <summary>
    /// Fits a whole number of swings, at least one, into an endless loop, so that the seam meets
    /// the same phase: rate 0.7 in 4 seconds gives 3 / 4 = 0.75.
    /// </summary>
    float WholeTurns(float rate) => endless ? MathF.Max(1, MathF.Round(rate * loop)) / loop : rate;

    /// <summary>Fills the block with sine, triangle, saw or square.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void Swing(float time)
    {
        float hertz = pitch * layer.Pitch.Geometric(time);
        if (endless && !layer.Pitch.Moves) hertz = MathF.Round(hertz * loop) / loop;
        if (layer.Vibrato is [var rate, var depth])
            hertz *= MathF.Pow(2, depth / 12 * MathF.Sin(MathF.Tau * WholeTurns(rate) * time) * MathF.Min(1, time / 0.3f));
        float step = hertz / Samples.Rate;
        // Leaves phases in the block, which the code below replaces by the wave in place.
        Turn(step, time);
        if (layer.Wave == Wave.Sine)
            for (int i = 0; i < Block; i += Vector<float>.Count) Sine(new(block, i)).CopyTo(block, i);
        else
            foreach (ref float x in block.AsSpan())
                x = layer.Wave switch
                {
                    Wave.Triangle => 1 - 4 * MathF.Abs(x - 0.5f),
                    Wave.Saw => 2 * x - 1 - Corner(x, step),
                    _ => (x < 0.5f ? 1 : -1) + Corner(x, step) - Corner(x < 0.5f ? x + 0.5f : x - 0.5f, step),
                };
    }

    /// <summary>Fills the block with the phases, 0 to 1, that the wave passes.</summary>
    void Turn(float step, float time)
    {
        float ratio = 0, depth = 0;
        // Division by tau turns the strength from radians into turns, the unit of the phases. The
        // pattern matches only exactly three numbers.
        if (layer.Fm is [var r, var index, var fade]) (ratio, depth) = (r, index / MathF.Tau * (fade > 0 ? Level.Fall(time, fade) : 1));
        for (int i = 0; i < Block; i += Vector<float>.Count)
        {
            var turns = new Vector<float>(phase + step * i) + Steps * step;
            if (depth > 0) turns += depth * Sine(Part(new Vector<float>(bend + step * ratio * i) + Steps * (step * ratio)));
            Part(turns).CopyTo(block, i);
        }
        // Only the fraction is kept, as a growing float would lose precision.
        phase += step * Block;
        phase -= MathF.Floor(phase);
        bend += step * ratio * Block;
        bend -= MathF.Floor(bend);
    }

    static Vector<float> Part(Vector<float> turns) => turns - Vector.Floor(turns);

    /// <summary>Sine of phases from 0 to 1, within a thousandth.</summary>
    static Vector<float> Sine(Vector<float> phase)
    {
        // A parabola through the zeros and peaks of the sine, then a correction: phase 1/12 gives
        // 0.556, corrected to 0.5.
        var u = Vector<float>.One - phase - phase;
        var y = 4 * u * (Vector<float>.One - Vector.Abs(u));
        return y + 0.225f * y * (Vector.Abs(y) - Vector<float>.One);
    }

    /// <summary>Smooths the jump of a saw or a square wave, which would otherwise sound harsh.</summary>
    static float Corner(float phase, float step)
    {
        // Within one sample of the jump, a curve bends the wave so that a saw passes through 0
        // there: at phase 0 this returns -1, and -1 - (-1) = 0.
        if (phase < step)
        {
            float x = phase / step;
            return 2 * x - x * x - 1;
        }
        if (phase > 1 - step)
        {
            float x = (phase - 1) / step;
            return x * x + 2 * x + 1;
        }
        return 0;
    }
}
