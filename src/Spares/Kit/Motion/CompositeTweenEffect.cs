namespace Spares.Kit.Motion;

public enum CompositeMode { Join = 1, Append = 2 }

/// <summary>Plays the effects of several nodes as one effect, at the same time or one after the other.</summary>
public sealed class CompositeTweenEffect(CompositeMode mode, params (Node Node, TweenEffect Effect)[] effects)
{
    Sequence? sequence;

    public Sequence Play()
    {
        Stop();
        sequence = new Sequence();
        foreach (var (node, effect) in effects)
        {
            var tween = effect.Apply(node);
            if (mode == CompositeMode.Append) sequence.Append(tween);
            else sequence.Insert(0, tween);
        }
        return sequence;
    }

    public void Stop() => sequence?.Kill();
}
