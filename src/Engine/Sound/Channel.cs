using Engine.Sound.Synth;

namespace Engine.Sound;

/// <summary>
/// One sound in the mix. The game says what it wants, the mixing thread follows within a few milliseconds, so that nothing clicks.
/// </summary>
sealed class Channel(Samples samples, float start, float gain)
{
    const float Silence = 0.0005f;

    // Read and moved by the mixing thread only, except for one look in GoOn.
    double place = (double)start * Samples.Rate % samples.Length;
    // Loops come and go softly; other sounds keep their own beginning.
    float level = samples.Loops || start > 0 ? 0 : gain;
    volatile float wantedGain = gain, speed = 1;
    volatile bool isPaused, goesRound, goesRoundOnce, isStopping, isOver;

    public float Gain { set => wantedGain = value; }
    public float Speed { set => speed = Math.Clamp(value, 0, 8); }
    public bool IsPaused { set => isPaused = value; }
    public bool Loops { set => goesRound = value; }
    public bool IsOver => isOver;

    /// <summary>Fades out in a moment and is gone.</summary>
    public void Stop() => isStopping = true;

    /// <summary>Keeps a loop that is just coming to its end, or has just passed it. False if it is too late.</summary>
    public bool GoOn()
    {
        goesRoundOnce = place > samples.Length / 2;
        isStopping = false;
        return !isOver;
    }

    /// <summary>Adds itself to both sides.</summary>
    public void Mix(Span<float> left, Span<float> right)
    {
        var target = isPaused || isStopping ? 0 : wantedGain;
        var next = level + (target - level) * (samples.Loops ? 0.14f : 0.5f);
        if (target == 0 && next < Silence)
        {
            isOver = isStopping;
            if (isPaused || isOver) level = 0;
            if (isPaused || isOver) return;
        }
        var step = (next - level) / left.Length;
        if (speed == 1 && place + left.Length < samples.Length) Copy(left, right, step);
        else Stretch(left, right, step);
        level = next;
    }

    void Copy(Span<float> left, Span<float> right, float step)
    {
        ReadOnlySpan<short> fromLeft = samples.Left.AsSpan((int)place, left.Length),
            fromRight = samples.Right.AsSpan((int)place, left.Length);
        var gain = level * Samples.Step;
        step *= Samples.Step;
        for (var i = 0; i < left.Length; i++)
        {
            gain += step;
            left[i] += fromLeft[i] * gain;
            right[i] += fromRight[i] * gain;
        }
        place += left.Length;
    }

    void Stretch(Span<float> left, Span<float> right, float step)
    {
        var (gain, rate) = (level * Samples.Step, speed);
        step *= Samples.Step;
        for (var i = 0; i < left.Length && !isOver; i++)
        {
            gain += step;
            var x = Between(samples.Left, place);
            left[i] += x * gain;
            right[i] += (samples.Right == samples.Left ? x : Between(samples.Right, place)) * gain;
            place += rate;
            if (place >= samples.Length) ComeRound();
        }
    }

    void ComeRound()
    {
        place %= samples.Length;
        if (goesRound || goesRoundOnce) goesRoundOnce = false;
        else if (samples.Loops) isStopping = true; // rings on into its start while it fades
        else isOver = true;
    }

    /// <summary>A smooth curve through the four samples around a place.</summary>
    float Between(short[] sound, double place)
    {
        var at = (int)place;
        float a = At(sound, at - 1), b = sound[at], c = At(sound, at + 1), d = At(sound, at + 2), t = (float)(place - at);
        return b + 0.5f * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
    }

    float At(short[] sound, int i) =>
        (uint)i < (uint)sound.Length ? sound[i] : samples.Loops ? sound[(i + sound.Length) % sound.Length] : 0;
}
