using Engine.Sound.Synth;

namespace Engine.Sound;

/// <summary>
/// One sound in the mix. The game sets what it wants, and the mixing thread follows within a few milliseconds, so that nothing clicks.
/// </summary>
sealed class Channel(Samples samples, float start, float gain)
{
    const float Silence = 0.0005f;

    // The place in the samples. Only the mixing thread reads and moves it, except for one look in GoOn.
    double place = (double)start * Samples.Rate % samples.Length;
    // Loops fade in; other sounds keep their own beginning.
    float level = samples.Loops || start > 0 ? 0 : gain;
    volatile float wantedGain = gain, speed = 1;
    volatile bool isPaused, goesRound, goesRoundOnce, isStopping, isOver;

    public float Gain { set => wantedGain = value; }
    public float Speed { set => speed = Math.Clamp(value, 0, 8); }
    public bool IsPaused { set => isPaused = value; }
    public bool Loops { set => goesRound = value; }
    public bool IsOver => isOver;

    /// <summary>Fades the sound out in a moment, and ends it.</summary>
    public void Stop() => isStopping = true;

    /// <summary>Keeps a loop playing that is just coming to its end, or has just passed it. Returns false if it is already over.</summary>
    public bool GoOn()
    {
        goesRoundOnce = place > samples.Length / 2;
        isStopping = false;
        return !isOver;
    }

    /// <summary>Adds the sound to both sides of the mix.</summary>
    public void Mix(Span<float> left, Span<float> right)
    {
        if (isOver) return; // the mixer may still have blocks to fill before it drops this channel
        var target = isPaused || isStopping ? 0 : wantedGain;
        var next = level + (target - level) * (samples.Loops ? 0.14f : 0.5f);
        if (target == 0 && next < Silence)
        {
            isOver = isStopping;
            if (isPaused || isOver) level = 0;
            if (isPaused || isOver) return;
        }
        var (step, rate) = ((next - level) / left.Length, speed);
        while (left.Length > 0 && !isOver)
        {
            var count = Math.Min(left.Length, (int)Math.Ceiling((samples.Length - place) / rate));
            if (rate == 1) Copy(left[..count], right[..count], step);
            else Stretch(left[..count], right[..count], step, rate);
            level += step * count;
            place += (double)rate * count;
            if (place >= samples.Length) ComeRound();
            left = left[count..];
            right = right[count..];
        }
        level = next;
    }

    void Copy(Span<float> left, Span<float> right, float step)
    {
        Span<float> fromLeft = stackalloc float[left.Length], fromRight = stackalloc float[left.Length];
        samples.Read((int)place, fromLeft, fromRight);
        var gain = level;
        for (var i = 0; i < left.Length; i++)
        {
            gain += step;
            left[i] += fromLeft[i] * gain;
            right[i] += fromRight[i] * gain;
        }
    }

    void Stretch(Span<float> left, Span<float> right, float step, float rate)
    {
        // The curve needs one sample before the first place, and two after the last.
        var first = (int)place - 1;
        var length = (int)(place + (double)rate * (left.Length - 1)) - first + 3;
        Span<float> fromLeft = stackalloc float[length], fromRight = stackalloc float[length];
        samples.Read(first, fromLeft, fromRight);
        var (gain, at, isMono) = (level, place - first, samples.IsMono);
        for (var i = 0; i < left.Length; i++)
        {
            gain += step;
            var x = Between(fromLeft, at);
            left[i] += x * gain;
            right[i] += (isMono ? x : Between(fromRight, at)) * gain;
            at += rate;
        }
    }

    void ComeRound()
    {
        place %= samples.Length;
        if (goesRound || goesRoundOnce) goesRoundOnce = false;
        else if (samples.Loops) isStopping = true; // a loop rings on into its start while it fades
        else isOver = true;
    }

    /// <summary>A smooth curve through the four samples around a place.</summary>
    static float Between(ReadOnlySpan<float> sound, double place)
    {
        var at = (int)place;
        float a = sound[at - 1], b = sound[at], c = sound[at + 1], d = sound[at + 2], t = (float)(place - at);
        return b + 0.5f * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
    }
}
