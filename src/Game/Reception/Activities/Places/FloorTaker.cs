namespace Game.Reception.Activities.Places;

/// <summary>The floor itself, on which thrown things land.</summary>
public sealed class FloorTaker : ActivityTaker
{
    public FloorTaker() => (TakerType, IsForAvatarUsed, activitiesTypes) = (TakerType.FLOOR, false, []);

    Box Area => Node.Require<Collider>().Bounds;

    /// <summary>The height at which the wall begins.</summary>
    public float yUpper => Area.Max.Y;

    public float yLower => Area.Min.Y;
}
