namespace Common.Kit.Touching;

/// <summary>
/// Keeps a button by which a child would lose something from listening until it can have been seen. It may have come up right below a
/// finger that drums.
/// </summary>
public sealed class SeenFirst : Component
{
    /// <summary>A panel stands after a third of a second. A tap that comes sooner than this can't be an answer to it.</summary>
    const float Seconds = 0.5f;

    double listensAt;

    AlphaGroup Group => field ??= Node.Add<AlphaGroup>();

    protected override void OnEnable() => (Group.Interactable, listensAt) = (false, Time.RealNow + Seconds);

    protected override void OnUpdate() => Group.Interactable = Time.RealNow >= listensAt;
}
