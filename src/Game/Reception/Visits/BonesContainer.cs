namespace Game.Reception.Visits;

/// <summary>Finds the present place of a doll's hands.</summary>
public sealed class BonesContainer(Skeleton doll)
{
    public Vector2 HandRtAttach => doll.BoneToWorld("hand_near");
    public Vector2 HandLfAttach => doll.BoneToWorld("hand_far");
}
