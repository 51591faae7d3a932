using System.Runtime.InteropServices;

namespace Engine.Tweens;

/// <summary>Moves one value, made of one or more floats, to a target.</summary>
public sealed class Tween<T> : Tween where T : struct
{
    readonly Func<T> get;
    readonly Action<T> set;
    readonly Func<T, T> aim;
    readonly float seconds;
    T from, to;
    bool isFromGiven;
    double? length;

    /// <param name="aim">Returns the target for the value that the tween starts from.</param>
    internal Tween(Func<T> get, Action<T> set, Func<T, T> aim, float seconds) =>
        (this.get, this.set, this.aim, this.seconds) = (get, set, aim, seconds);

    internal bool IsBySpeed;

    private protected override double Length => !IsBySpeed ? seconds : length ?? Distance(Start, aim(Start)) / seconds;

    T Start => isFromGiven ? from : get();

    /// <summary>Starts the tween from this value, which is set at once.</summary>
    public Tween<T> From(T value)
    {
        (from, isFromGiven) = (value, true);
        set(value);
        return this;
    }

    /// <summary>Makes the number given as seconds count as units a second instead.</summary>
    public Tween<T> BySpeed()
    {
        IsBySpeed = true;
        return this;
    }

    private protected override void Begin()
    {
        from = Start;
        to = aim(from);
        if (IsBySpeed) length = Distance(from, to) / seconds;
    }

    private protected override void Play(double since, bool quiet)
    {
        var share = Length > 0 ? Curve((float)(since / Length)) : 1;
        share += AddedRuns;
        set(share == 1 ? to : Mix(share));
    }

    T Mix(float share)
    {
        T result = default;
        Span<float> a = Floats(ref from), b = Floats(ref to), mixed = Floats(ref result);
        for (var i = 0; i < mixed.Length; i++) mixed[i] = a[i] + (b[i] - a[i]) * share;
        return result;
    }

    static double Distance(T from, T to)
    {
        Span<float> a = Floats(ref from), b = Floats(ref to);
        var sum = 0.0;
        for (var i = 0; i < a.Length; i++) sum += (b[i] - a[i]) * (b[i] - a[i]);
        return Math.Sqrt(sum);
    }

    static Span<float> Floats(ref T value) => MemoryMarshal.Cast<T, float>(new Span<T>(ref value));
}
