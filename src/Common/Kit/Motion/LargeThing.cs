namespace Common.Kit.Motion;

/// <summary>
/// Marks the picture of a large thing on the stage. A <see cref="Spectator"/> of whose face only a part would look out behind it leaves.
/// </summary>
public sealed class LargeThing : Component
{
    /// <summary>The share of the picture that is more than shadow and air.</summary>
    const float Body = 0.95f;

    static readonly List<LargeThing> live = [];

    /// <summary>Whether one of the large things on the stage covers a place.</summary>
    public static bool IsAt(Vector2 place)
    {
        foreach (var thing in live)
        {
            var whole = thing.Node.Require<Sprite>().WorldBounds;
            if (Box.Around(whole.Center, whole.Size * Body).Contains(place)) return true;
        }
        return false;
    }

    protected override void OnEnable() => live.Add(this);

    protected override void OnDisable() => live.Remove(this);
}
