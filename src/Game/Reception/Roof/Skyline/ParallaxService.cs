namespace Game.Reception.Roof.Skyline;

/// <param name="Speed">To the left, in units a second.</param>
public sealed record ParallaxLayer(Sprite SpriteRenderer, float Speed);

/// <summary>Lets clouds drift; whoever leaves on the left comes back on the right.</summary>
/// <param name="leftBound">Of the space in which they all hang.</param>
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
