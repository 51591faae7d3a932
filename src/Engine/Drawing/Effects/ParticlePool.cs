/*
 * Reuses a Particles component that has finished the same effect, or adds a node with a new one,
 * then places and plays it.
 */
namespace Engine.Drawing.Effects;

/// <summary>A scene's spare nodes for effects that play once, wherever they are wanted.</summary>
sealed class ParticlePool : Component
{
    readonly List<Particles> all = [];

    public Particles Show(ParticleEffect effect, Vector2 at, int sortingLayer, int order)
    {
        // Records compare their arrays by reference, so separately built effects with equal values
        // don't share nodes.
        var one = all.Find(other => other.Effect == effect && !other.IsPlaying) ?? Make(effect);
        (one.SortingLayer, one.SortingOrder, one.Node.WorldPosition) = (sortingLayer, order, at);
        one.Play();
        return one;
    }

    Particles Make(ParticleEffect effect)
    {
        var one = Node.Add("Effect").Add(new Particles(effect) { StartsByItself = false });
        all.Add(one);
        return one;
    }
}
