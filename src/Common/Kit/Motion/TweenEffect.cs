namespace Common.Kit.Motion;

/// <summary>
/// A small animation that ends where it began. It is added to the node's own pose, so that it can play during any movement, or be cut
/// short, and the node still returns exactly to its place and size.
/// </summary>
public abstract record TweenEffect
{
    public virtual float Duration { get; init; }

    /// <summary>Seconds of rest after the animation.</summary>
    public float Delay { get; init; }

    public bool Loop { get; init; }

    public bool IgnoreTimescale { get; init; }

    /// <summary>Returns what is added to the node's pose, for the seconds since the start.</summary>
    protected abstract Func<float, Sway> Pose(Node node);

    public virtual Tween Apply(Node node)
    {
        var pose = Pose(node);
        var whole = Duration + Delay;
        var tween = node.SwayAlong(whole, share => share * whole < Duration ? pose(share * whole) : default);
        if (Loop) tween.Loop();
        return IgnoreTimescale ? tween.InRealTime() : tween;
    }

    /// <summary>Returns a movement through several poses, each of which takes the same time.</summary>
    protected static Func<float, Sway> Through(float step, Ease ease, params Sway[] stops)
    {
        var curve = Easing.Of(ease);
        return time =>
        {
            var number = Math.Min((int)(time / step), stops.Length - 1);
            return Sway.Between(number == 0 ? default : stops[number - 1], stops[number], curve(Math.Min(1, time / step - number)));
        };
    }
}
