namespace Common.Kit.Water;

/// <summary>Shows a splash for something that falls into the water: a crown that rises around it, and drops.</summary>
public static class WaterSplash
{
    static readonly ParticleEffect drops = Effects.Splash with { Speed = (2.5f, 6), Fan = 110 };

    /// <param name="at">The place in the space of <paramref name="parent"/>, whose scale the splash takes.</param>
    /// <param name="size">The size of the splash; 1 is for a doll that jumps in.</param>
    public static void Show(Node parent, Vector2 at, int order, float size = 1)
    {
        var node = parent.Add("Splash", at);
        node.Scale = new(size);
        node.Add("Drops").Add(new Particles(drops, order + 1));
        var crown = node.Add(new Sprite("floor3/splash-1", order));
        var sequence = new Sequence();
        for (var i = 1; i <= 3; i++)
        {
            var name = $"floor3/splash-{i}";
            sequence.Call((i - 1) * 0.1f, () => (crown.Picture, crown.Pivot) = (Picture.Load(name), ArtPoints.Anchor(name)));
        }
        sequence.Insert(0.3f, crown.FadeTo(0, 0.25f)).Insert(1, node.ScaleTo(size, 0.01f)).OnDone(node.Destroy).BoundTo(node);
    }
}
