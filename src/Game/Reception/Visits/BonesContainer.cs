namespace Game.Reception.Visits;

/// <summary>Where a doll's hands are now.</summary>
public sealed class BonesContainer(Skeleton doll)
{
    public Vector2 HandRtAttach => doll.BoneToWorld("hand_near");
    public Vector2 HandLfAttach => doll.BoneToWorld("hand_far");
}
