namespace Common.Kit.Motion;

/// <summary>
/// Marks the picture of a large thing on the stage. A <see cref="Spectator"/> of whose face only a part would look out behind it leaves.
/// </summary>
public sealed class LargeThing : Component
{
    /// <summary>The share of the picture that is more than shadow and air.</summary>
    const float Body = 0.95f;

    public bool Covers(Vector2 place)
    {
        var whole = Node.Require<Sprite>().WorldBounds;
        return Box.Around(whole.Center, whole.Size * Body).Contains(place);
    }
}
