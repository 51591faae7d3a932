namespace Spares.Kit.Values;

/// <summary>A fan of directions that turns with its node, for things that fly, spray or look within it.</summary>
/// <param name="angle">The angle of the whole fan, in degrees.</param>
public sealed class AngleDirectionProvider(float angle) : Component
{
    /// <summary>The middle direction of the fan, in the node's space.</summary>
    public Vector2 CenterDirection { get; init; } = Vector2.UnitY;

    /// <summary>The direction at the end that lies clockwise from the middle.</summary>
    public Vector2 startDirection => At(-0.5f);
    public Vector2 endDirection => At(0.5f);
    public Vector2 randomDirection => At(Chance.Value - 0.5f);
    public Vector2 position => Node.WorldPosition;

    /// <summary>A vector between both end directions. It lies on the straight line between them, and so is shorter than one unit.</summary>
    public Vector2 Lerp(float share) => Vector2.Lerp(startDirection, endDirection, Math.Clamp(share, 0, 1));

    /// <param name="share">The share of the angle, from the middle.</param>
    Vector2 At(float share)
    {
        var middle = Vector2.TransformNormal(CenterDirection, Node.ToWorld);
        return middle == default ? default : Vector2.Normalize(middle).Turned(share * angle);
    }
}
