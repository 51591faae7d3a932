namespace Common.Kit.Painting;

/// <summary>
/// Keeps its node on the picture that a doll shows in one of its slots, however the doll moves: foam on a cheek, a cucumber on an eye.
/// Children of the node are placed from the middle of that picture.
/// </summary>
public sealed class BoneFollower(Skeleton doll, string slot) : Component
{
    protected override void OnCreate() => Follow();

    protected override void OnLateUpdate() => Follow();

    /// <summary>Moves the node to the slot's picture. If the slot is empty, the node stays where it is.</summary>
    public void Follow()
    {
        if (doll.Shown(slot) is not var (_, place)) return;
        var across = new Vector2(place.M11, place.M12);
        Node.WorldPosition = place.Translation;
        Node.WorldRotation = MathF.Atan2(across.Y, across.X) * (180 / MathF.PI);
        Node.WorldScale = new(across.Length(), place.GetDeterminant() / across.Length());
    }
}
