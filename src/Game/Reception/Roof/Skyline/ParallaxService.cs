namespace Game.Reception.Roof.Skyline;

/// <param name="Speed">The speed to the left, in units a second.</param>
public sealed record ParallaxLayer(Sprite SpriteRenderer, float Speed);

/// <summary>Lets clouds drift. A cloud that leaves on the left comes back on the right.</summary>
/// <param name="leftBound">The left end of the space in which the clouds hang.</param>
public sealed class ParallaxService(float leftBound, float rightBound, params IReadOnlyList<ParallaxLayer> parallaxLayers) : Component
{
    protected override void OnUpdate()
    {
        foreach (var (sprite, speed) in parallaxLayers) Drift(sprite, speed, leftBound, rightBound);
    }

    internal static void Drift(Sprite sprite, float speed, float leftBound, float rightBound)
    {
        var node = sprite.Node;
        var half = sprite.Bounds.Width / 2 * node.Scale.X;
        node.X -= speed * Time.Delta;
        if (node.X + half < leftBound) node.X = rightBound + half;
    }
}
