namespace Spares.Kit.Values;

/// <summary>A fan of directions that turns with its node: where something may fly, spray or look.</summary>
/// <param name="angle">The whole fan, in degrees.</param>
public sealed class AngleDirectionProvider(float angle) : Component
{
    /// <summary>The middle of the fan, as its node sees it.</summary>
    public Vector2 CenterDirection { get; init; } = Vector2.UnitY;

    /// <summary>The end that lies clockwise from the middle.</summary>
    public Vector2 startDirection => At(-0.5f);
    public Vector2 endDirection => At(0.5f);
    public Vector2 randomDirection => At(Chance.Value - 0.5f);
    public Vector2 position => Node.WorldPosition;

    /// <summary>On the straight line between both ends, and so shorter than one unit.</summary>
    public Vector2 Lerp(float share) => Vector2.Lerp(startDirection, endDirection, Math.Clamp(share, 0, 1));

    /// <param name="share">Of the angle, from the middle.</param>
    Vector2 At(float share)
    {
        var middle = Vector2.TransformNormal(CenterDirection, Node.ToWorld);
        return middle == default ? default : Vector2.Normalize(middle).Turned(share * angle);
    }
}
