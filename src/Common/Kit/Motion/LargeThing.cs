namespace Common.Kit.Motion;

/// <summary>Marks the picture of a large thing on the stage. A <see cref="Spectator"/> whose face it would hide leaves.</summary>
public sealed class LargeThing : Component
{
    /// <summary>The share of the picture's width and height that the thing fills in most places.</summary>
    const float Filled = 0.9f;

    public bool Covers(Vector2 place)
    {
        var whole = Node.Require<Sprite>().WorldBounds;
        return Box.Around(whole.Center, whole.Size * Filled).Contains(place);
    }
}
